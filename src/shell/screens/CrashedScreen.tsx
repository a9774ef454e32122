import { LRVButton } from '@/components/core/LRVButton';
import { FailureMessage } from './FailureMessage';
import { NoticePage } from './NoticePage';

interface CrashedScreenProps {
  onTryAgain: () => void;
}

/** In place of a screen that can't be loaded or drawn. */
export const CrashedScreen = ({ onTryAgain }: CrashedScreenProps) => (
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
