/*
 * Shows a notice in two paragraphs with a close button and a button that goes on to look for
 * another location. It holds no state: `status` decides whether it is visible, and the two
 * callbacks tell the parent what was tapped.
 */
import { IconAssets } from '@/components/assets';
import { LRVButton } from '@/components/core/LRVButton';
import { NoticeCard } from '@/components/overlays/NoticeCard';
import { TextView } from '@/foundation/primitives';
import { HomeTexts } from '@/foundation/tables/texts/HomeTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

interface LRVMeridorAlertProps {
  /** Whether the sheet is open. */
  status: boolean;
  /**
   * Runs for the close button and for the card's own request to close. The notice stays open until
   * the parent sets `status` to false.
   */
  onClose: () => void;
  /** Looks for another hospital. */
  onContinue: () => void;
}

/**
 * Begins the test ids of the notice. The card gets them as they are, while the text and the button
 * inside pass theirs through tID.
 */
const ID = 'meridor-alert/modal';

/** Tells that visits can't be booked in the app right now. */
export const LRVMeridorAlert = ({ status, onClose, onContinue }: LRVMeridorAlertProps) => (
  <NoticeCard
    visible={status}
    testID={ID}
    message={HomeTexts.MERIDOR_ALERT_TEXT_1}
    messageTestID={`${ID}/desc_1`}
    onRequestClose={onClose}
    closeButton={{
      hint: 'Tap here to close the Popup',
      testID: `${ID}/close`,
      iconTestID: `${ID}/close-icon`,
      onPress: onClose,
    }}
  >
    <TextView
      size={13}
      align="center"
      color={Theme.colors.text.secondary}
      testID={tID(`${ID}/desc_2`)}
    >
      {HomeTexts.MERIDOR_ALERT_TEXT_2}
    </TextView>
    <LRVButton
      type="borderedWithLeftIcon"
      title="Find a nearby location"
      iconSrc={IconAssets.searchIcon}
      iconPosition="left"
      testID={tID(`${ID}/findalorvanelocation-btn`)}
      onPress={onContinue}
    />
  </NoticeCard>
);
