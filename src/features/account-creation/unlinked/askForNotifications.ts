/** Only iPhones ask at this step. */
export const askForNotifications = async () => {};
