import { ask } from '@/platform/alert';

/** Tells that the free times are too old to book from, and has them looked for anew. */
export const tellSlotsAreOld = (refresh: () => void) =>
  ask({
    title: '',
    message: 'Refreshing available time slots.',
    buttons: [{ text: 'Okay', onPress: refresh }],
    cancelable: false,
  });
