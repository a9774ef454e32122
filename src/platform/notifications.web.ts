/** For the browser's own permission; a page shows no notices. */
export const loadNotifications = () => import('expo-notifications');

export const showNotice = async () => undefined;
