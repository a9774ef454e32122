/** The browser has already saved the document where the user finds it. */
export const offerCopy = () => {};
