/** The browser has already shown where it saved the file. */
export const openPdf = async () => true;
