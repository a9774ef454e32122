/** A page cannot open a mail app's inbox. */
export const openMailInbox = async () => false;
