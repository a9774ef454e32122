/**
 * Fixed answers to permission questions; even the refusal allows asking again.
 */
export const granted = async () => ({ status: 'granted', granted: true, canAskAgain: true });
export const refused = async () => ({ status: 'denied', granted: false, canAskAgain: true });
