import { LRVBottomSheet } from '@/components/overlays/LRVBottomSheet';
import { FAILURE, FailureMessage } from './FailureMessage';

interface ErrorToastProps {
  visible: boolean;
  onHide: () => void;
}

/** The app-wide error sheet. */
export default function ErrorToast({ visible, onHide }: ErrorToastProps) {
  return (
    <LRVBottomSheet
      visible={visible}
      title={FAILURE}
      isUrgent
      backDrop={onHide}
      isShowHomeIndicator
    >
      <FailureMessage />
    </LRVBottomSheet>
  );
}
