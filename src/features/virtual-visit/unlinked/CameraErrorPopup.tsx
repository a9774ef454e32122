/*
 * Shows a notice with two choices and keeps no state of its own: the parent opens and closes it
 * through status and decides what each button does. Neither button closes the card by itself, so
 * the parent's handlers must set status to false.
 */
import { ButtonRow } from '@/components/core/ButtonRow';
import { LRVButton } from '@/components/core/LRVButton';
import { NoticeCard } from '@/components/overlays/NoticeCard';
import { VISIT_ROOM_TEXTS as texts } from '@/foundation/tables/texts/VISIT_ROOM_TEXTS';
import { tID } from '@/foundation/theme/scaling';

interface CameraErrorPopupProps {
  status: boolean;
  /**
   * Called when the card itself asks to be closed, apart from the two buttons.
   */
  onClose: () => void;
  /** "Cancel" */
  onLeftButtonClick: () => void;
  /** "Retry" */
  onRightButtonClick: () => void;
}

/** The camera has stopped in the middle of a visit. */
export const CameraErrorPopup = ({
  status,
  onClose,
  onLeftButtonClick,
  onRightButtonClick,
}: CameraErrorPopupProps) => (
  <NoticeCard
    visible={status}
    testID="CAMERA_POPUP_TESTID"
    title={texts.CAMERA_ERROR}
    titleTestID={`${ID}/title`}
    message={texts.BODY_CAMERA}
    messageTestID={`${ID}/body`}
    onRequestClose={onClose}
  >
    <ButtonRow>
      <LRVButton
        type="borderOnlyShadowBlue"
        title={texts.CANCEL}
        height={42}
        accessibilityHint="Tap to go on without the camera"
        testID={tID(`${ID}/left-btn`)}
        onPress={onLeftButtonClick}
      />
      <LRVButton
        type="borderedFilledOrange"
        title={texts.RETRY}
        height={48}
        accessibilityHint="Tap to start the camera again"
        testID={tID(`${ID}/right-btn`)}
        onPress={onRightButtonClick}
      />
    </ButtonRow>
  </NoticeCard>
);

/**
 * May stand below the component that uses it, because it is read only on render, after the module
 * has been evaluated.
 */
const ID = 'myschedule/cancelappointment/CAMERA_POPUP_TESTID';
