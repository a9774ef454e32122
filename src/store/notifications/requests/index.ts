export { initNotificationMessage } from './initNotificationMessage';
