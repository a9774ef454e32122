/*
 * Shows a notice with a single button for as long as the caller's flag is true. The button and the
 * card's own close request run the same callback, which has to lower that flag, or the notice
 * stays.
 */
import { NoticeCard } from '@/components/overlays/NoticeCard';
import { LoginTexts } from '@/foundation/tables/texts/LoginTexts';

interface ValidationErrorModalProps {
  status: boolean;
  onClose: () => void;
}

/** The form was sent before it was complete. */
export const ValidationErrorModal = ({ status, onClose }: ValidationErrorModalProps) => (
  <NoticeCard
    visible={status}
    title={LoginTexts.WHOOPS}
    titleTestID="login/failedresponsemodal/header"
    message={LoginTexts.FORM_INCOMPLETE}
    messageTestID="login/validationerrormodal/desc"
    button={{
      title: LoginTexts.OKAY,
      testID: 'login/validationerrormodal/okaybtn',
      onPress: onClose,
    }}
    onRequestClose={onClose}
  />
);
