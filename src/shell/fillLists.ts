/** Phones fill their lists by themselves. */
export const fillLists = () => undefined;
