/*
 * Shows tips for finding the right e-mail address, with the support number below them as a link.
 * The sheet has no state: the caller opens it through status and must set that back in the two
 * callbacks, or it stays open.
 */
import { BulletList } from '@/components/core/BulletList';
import { PhoneLink } from '@/components/core/PhoneLink';
import { NoticeCard } from '@/components/overlays/NoticeCard';
import { TextView } from '@/foundation/primitives';
import { LoginTexts } from '@/foundation/tables/texts/LoginTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

interface NeedHelpModalProps {
  /** Whether the sheet is open. */
  status: boolean;
  /**
   * Called by the cross and by a request to close the card, so both ways out behave alike. The
   * "Okay" button has its own callback.
   */
  onClose: () => void;
  /** "Okay". */
  onClickable: () => void;
}

/**
 * The results go to NoticeCard as they are, while the texts, list items and link inside the card
 * get theirs through tID.
 */
const id = (name: string) => `createaccount/signuplorvane/needhelpmodal/${name}`;
/**
 * Shared by the paragraphs in the card; the heading of the tips adds only a bolder font.
 */
const text = { size: 15, color: Theme.colors.text.secondary };

/** For a client who doesn't know which e-mail address the hospitals have. */
export const NeedHelpModal = ({ status, onClose, onClickable }: NeedHelpModalProps) => (
  <NoticeCard
    visible={status}
    title={LoginTexts.NEED_HELP_FINDING_EMAIL}
    titleTestID={id('header')}
    button={{ title: LoginTexts.OKAY, testID: id('okay'), onPress: onClickable }}
    onRequestClose={onClose}
    closeButton={{
      hint: 'Tap here to close the Popup',
      testID: id('close'),
      iconTestID: id('close1'),
      onPress: onClose,
    }}
  >
    <TextView {...text} font={Theme.fonts.PoppinsSemiBold} testID={tID(id('desc1'))}>
      {LoginTexts.QUICK_TIPS}
    </TextView>
    <BulletList
      items={[
        { text: LoginTexts.TRY_EMAIL_GET_ALL_EMAILS, testID: tID(id('desc')) },
        { text: LoginTexts.TRY_ASSOCIATED_EMAIL_ACCOUNTS, testID: tID(id('desc')) },
      ]}
    />
    <TextView {...text} testID={tID(id('descone'))}>
      {LoginTexts.IF_YOU_STILL_NEED_HELP}
    </TextView>
    <TextView {...text} testID={tID(id('support-hotline'))}>
      {`${LoginTexts.SUPPORT_HOTLINE} `}
      <PhoneLink number={LoginTexts.SUPPORT_NUMBER} testID={tID(id('support-tel'))} />
    </TextView>
  </NoticeCard>
);
