/** The sheet that shows a document offers to save it. */
export const offerCopy = () => {};
