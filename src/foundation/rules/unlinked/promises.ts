/** Waits until the callbacks of all promises settled so far have run. */
export const runAllPromises = () =>
  new Promise<true>((resolve) => setTimeout(() => resolve(true), 0));
