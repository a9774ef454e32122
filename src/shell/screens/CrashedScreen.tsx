import { LRVButton } from '@/components/core/LRVButton';
import { FailureMessage } from './FailureMessage';
import { NoticePage } from './NoticePage';

interface CrashedScreenProps {
  onTryAgain: () => void;
}

/** In place of a screen that can't be drawn. */
export default function CrashedScreen({ onTryAgain }: CrashedScreenProps) {
  return (
    <NoticePage>
      <FailureMessage />
      <LRVButton
        type="noBorderOrange"
        title="Try again"
        accessibilityHint="Tap to try again"
        onPress={onTryAgain}
        testID="crashed/try-again-btn"
      />
    </NoticePage>
  );
}
