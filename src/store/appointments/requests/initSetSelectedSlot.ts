import { put } from 'typed-redux-saga';
import type { SelectedSlot } from '../../hospitals/types';
import { request } from '../../request';
import { setSelectedSlot } from '../../scheduling/slice';

interface ChosenSlot {
  selectedSlot: SelectedSlot;
  onSuccess: () => void;
}

/** Keeps the chosen time, then goes on. */
export const initSetSelectedSlot = request(
  'SCHEDULE_REDUCER/initSetSelectedSlot',
  function* initSetSelectedSlotWorker({ selectedSlot, onSuccess }: ChosenSlot) {
    yield* put(setSelectedSlot(selectedSlot));
    onSuccess();
  },
);
