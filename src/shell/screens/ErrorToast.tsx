import { LRVBottomSheet } from '@/components/overlays/LRVBottomSheet';
import { adviceOf } from '@/foundation/tables/messages';
import { useAppSelector } from '@/store';
import { FAILURE, FailureMessage } from './FailureMessage';

interface ErrorToastProps {
  visible: boolean;
  onHide: () => void;
}

/** The app-wide error sheet. */
export default function ErrorToast({ visible, onHide }: ErrorToastProps) {
  const message = useAppSelector((state) => state.APP_REDUCER.TOAST_MESSAGE);
  return (
    <LRVBottomSheet
      visible={visible}
      title={FAILURE}
      isUrgent
      backDrop={onHide}
      isShowHomeIndicator
    >
      <FailureMessage advice={adviceOf(message)} />
    </LRVBottomSheet>
  );
}
