/** No earlier version ran in a browser. */
export const readRememberMeFile = async () => null;
export const removeRememberMeFile = () => undefined;
