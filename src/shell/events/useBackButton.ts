/** A phone's navigation listens to it by itself. */
export const useBackButton = () => undefined;
