import { LRVButton } from '@/components/core/LRVButton';
import { TextView } from '@/foundation/primitives';
import { FailureMessage } from './FailureMessage';
import { NoticePage } from './NoticePage';

interface CrashedScreenProps {
  isTrying?: boolean;
  /** What may help. */
  advice?: string;
  onTryAgain: () => void;
}

/** In place of a screen that can't be loaded or drawn, and of an app that can't start. */
export const CrashedScreen = ({ isTrying, advice, onTryAgain }: CrashedScreenProps) => (
  <NoticePage>
    <FailureMessage />
    {advice && (
      <TextView size={15} align="center">
        {advice}
      </TextView>
    )}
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
