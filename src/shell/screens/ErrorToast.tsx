import { LRVBottomSheet } from '@/components/overlays/LRVBottomSheet';
import { UNSURE } from '@/foundation/tables/messages';
import { useAppSelector } from '@/store';
import { FAILURE, FailureMessage } from './FailureMessage';

interface ErrorToastProps {
  visible: boolean;
  onHide: () => void;
}

/** The app-wide error sheet. */
export default function ErrorToast({ visible, onHide }: ErrorToastProps) {
  const message = useAppSelector((state) => state.APP_REDUCER.TOAST_MESSAGE);
  const advice = Object.values<string>(UNSURE).find((words) => words === message);
  return (
    <LRVBottomSheet
      visible={visible}
      title={FAILURE}
      isUrgent
      backDrop={onHide}
      isShowHomeIndicator
    >
      <FailureMessage advice={advice} />
    </LRVBottomSheet>
  );
}
