import { LRVButton } from '@/components/core/LRVButton';
import { FailureMessage } from './FailureMessage';
import { NoticePage } from './NoticePage';

interface CrashedScreenProps {
  isTrying?: boolean;
  onTryAgain: () => void;
}

/** In place of a screen that can't be loaded or drawn, and of an app that can't start. */
export const CrashedScreen = ({ isTrying, onTryAgain }: CrashedScreenProps) => (
  <NoticePage>
    <FailureMessage />
    <LRVButton
      type="noBorderOrange"
      title="Try again"
      showLoader={isTrying}
      accessibilityHint="Tap to try again"
      onPress={onTryAgain}
      testID="crashed/try-again-btn"
    />
  </NoticePage>
);
