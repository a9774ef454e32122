import { LRVButton } from '@/components/core/LRVButton';
import { TextView } from '@/foundation/primitives';
import { LoginTexts } from '@/foundation/tables/texts/LoginTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { NoticeCard } from '@/components/containers/NoticeCard';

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
    onRequestClose={onClose}
  >
    <TextView
      size={15}
      align="center"
      color={Theme.colors.text.secondary}
      testID={tID('login/validationerrormodal/desc')}
    >
      {LoginTexts.FORM_INCOMPLETE}
    </TextView>
    <LRVButton
      type="bordered"
      title={LoginTexts.OKAY}
      testID={tID('login/validationerrormodal/okaybtn')}
      onPress={onClose}
    />
  </NoticeCard>
);
