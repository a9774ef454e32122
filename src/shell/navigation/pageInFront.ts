import { navigationRef } from '@/navigation';

/** Tells one opened page from another, also of the same route. */
export const pageInFront = () =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined;
