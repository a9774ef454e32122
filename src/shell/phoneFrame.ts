/** On a device the app has the whole window. */
export const drawPhoneFrame = () => false;
