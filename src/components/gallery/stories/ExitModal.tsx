/*
 * Plays through a cancellation with a timer in place of a request. The button opens the question,
 * "Yes" shows the waiting state for a second, then success follows.
 */
import { useState } from 'react';
import { LRVButton } from '@/components/core/LRVButton';
import { ExitModal } from '@/components/overlays/ExitModal';

/**
 * No state at all means closed; any of the three keeps the modal open.
 */
type State = 'asking' | 'loading' | 'done';

export function Opened() {
  const [state, setState] = useState<State>();
  const cancel = () => {
    setState('loading');
    setTimeout(() => setState('done'), 1000);
  };
  return (
    <>
      <LRVButton type="bordered" title="Cancel" testID="open" onPress={() => setState('asking')} />
      <ExitModal
        status={!!state}
        title="Are you sure you’d like to cancel this appointment?"
        description="You can book another one at any time."
        rightBtnTitle="Yes"
        isWaiting={state === 'loading'}
        successStatus={state === 'done'}
        onClose={() => setState(undefined)}
        onClickable={cancel}
      />
    </>
  );
}
