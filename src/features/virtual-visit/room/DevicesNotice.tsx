/*
 * Shows a notice that leads to the app's settings; whether it is visible is up to the caller, who
 * must hide it when told to close.
 */
import { NoticeCard } from '@/components/overlays/NoticeCard';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { VISIT_ROOM_TEXTS } from '@/foundation/tables/texts/VISIT_ROOM_TEXTS';
import { openAppSettings } from '@/platform/systemSettings';

const ID = 'VIRTUAL_VISIT_LANDING_CAM_PERMISSION_TEST_ID';
/**
 * Builds the test IDs of the parts: "close" gives the path that ends in the ID above and "/close".
 */
const idOf = (element: string) => `myschedule/cancelappointment/${ID}/${element}`;

interface DevicesNoticeProps {
  visible: boolean;
  onClose: () => void;
}

/** A visit needs the camera and the microphone, which the client has refused. */
export const DevicesNotice = ({ visible, onClose }: DevicesNoticeProps) => (
  <NoticeCard
    visible={visible}
    testID={ID}
    title={VISIT_ROOM_TEXTS.CAMERA_PERMISSION_ERROR}
    titleTestID={idOf('title')}
    message={VISIT_ROOM_TEXTS.BODY_PERMISSION_CAMERA}
    messageTestID={idOf('body')}
    onRequestClose={onClose}
    closeButton={{
      hint: 'Tap to close this notice',
      testID: idOf('close'),
      iconTestID: idOf('close-icon'),
      onPress: onClose,
    }}
    button={{
      title: VISIT_ROOM_TEXTS.GO_TO_SETTINGS,
      testID: idOf('left-btn'),
      // Closes before the settings open, so that the notice no longer stands there when the client
      // comes back.
      onPress: () => {
        fireAnalyticEvent('VirtualVisit_LandingPage_Settings');
        onClose();
        openAppSettings();
      },
    }}
  />
);
