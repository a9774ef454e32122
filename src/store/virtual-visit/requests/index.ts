export { initGetTwilioRoomDetails } from './initGetTwilioRoomDetails';
export { initMeetingDetailByID } from './initMeetingDetailByID';
export { initVVMeetingLinkByID } from './initVVMeetingLinkByID';
