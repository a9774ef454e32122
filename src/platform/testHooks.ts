type Offer = (go: (route: string, parameters?: object) => void) => void;

/** Phones have no test hooks. */
export const offerTestHooks: Offer = () => undefined;
