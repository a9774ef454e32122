import { useEffect, useEffectEvent } from 'react';
import { LRVButton } from '@/components/core/LRVButton';
import { TextView } from '@/foundation/primitives';
import { goBack, navigationRef } from '@/navigation';
import { onReconnect } from '@/platform/reconnect';
import { FailureMessage } from './FailureMessage';
import { NoticePage } from './NoticePage';

interface CrashedScreenProps {
  isTrying?: boolean;
  /** What the user may do about it. */
  advice?: string;
  onTryAgain: () => void;
}

/** In place of a screen that can't be loaded or drawn, and of an app that can't start. */
export function CrashedScreen({ isTrying, advice, onTryAgain }: CrashedScreenProps) {
  // A browser loads a screen when it is first shown: once the connection is back, that is tried again.
  const retry = useEffectEvent(onTryAgain);
  useEffect(() => onReconnect(() => retry()), []);

  return (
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
      {/* The screen would have put its own way back into the header. */}
      {navigationRef.isReady() && navigationRef.canGoBack() && (
        <LRVButton
          type="noBorderOrange"
          title="Go back"
          accessibilityHint="Tap to leave this page"
          onPress={goBack}
          testID="crashed/go-back-btn"
        />
      )}
    </NoticePage>
  );
}
