/** A browser saves the document and goes on showing the page. */
export const offerToOpen = (_name: string, open: () => void) => open();
