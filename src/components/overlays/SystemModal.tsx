/** Android and browsers show one modal above another. */
export { Modal as SystemModal, Modal as TopModal } from 'react-native';
