/** A phone's navigation listens to the back button by itself. */
export const useBackButton = () => undefined;
