/** The page that shows a document hands it on, also to be saved. */
export const offerCopy = () => {};
