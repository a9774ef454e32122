import { NoticeCard } from '@/components/overlays/NoticeCard';
import { AppointmentTexts } from '@/foundation/tables/texts/AppointmentTexts';

interface AppointmentExpiredPopupProps {
  /** Whether the sheet is open. */
  status: boolean;
  /** The cross, and the system's back button. */
  onClose: () => void;
  /** "Ok, thanks". */
  onClickable: () => void;
}

/** The link to a virtual visit came too late. */
export const AppointmentExpiredPopup = ({
  status,
  onClose,
  onClickable,
}: AppointmentExpiredPopupProps) => (
  <NoticeCard
    visible={status}
    testID="myschedule/appointmentexpired/modal"
    title={AppointmentTexts.APPOINTMENT_EXPIRED_POPUP_TITLE}
    titleTestID="myschedule/appointmentexpired/modal/title"
    message={AppointmentTexts.APPOINTMENT_EXPIRED_POPUP_DESCRIPTION}
    messageTestID="myschedule/appointmentexpired/modal/body"
    button={{
      title: AppointmentTexts.APPOINTMENT_EXPIRED_POPUP_BTN_TITLE,
      testID: 'myschedule/appointmentexpired/modal/okbutton',
      onPress: onClickable,
    }}
    onRequestClose={onClose}
    closeButton={{
      hint: 'Tap here to close the Popup',
      testID: 'myschedule/appointmentexpired/modal/touchable/close',
      iconTestID: 'myschedule/appointmentexpired/modal/close-icon',
      onPress: onClose,
    }}
  />
);
