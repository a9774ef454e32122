import { CommonTexts } from './CommonTexts';

/** What each kind of visit means for the owner. */
export const AppointmentsConstants = {
  VISIT: {
    IN_ROOM: {
      TITLE: CommonTexts.IN_ROOM_DROPSHEET_HEADER,
      MESSAGE: CommonTexts.IN_ROOM_DROPSHEET_CONTENT,
    },
    DROP_OFF: {
      TITLE: CommonTexts.DROP_OFF_DROPSHEET_HEADER,
      MESSAGE: CommonTexts.DROP_OFF_DROPSHEET_CONTENT,
    },
    VIRTUAL: {
      TITLE: 'Virtual visit',
      MESSAGE: 'You can access the room 15 minutes before your appointment time.',
      /** In place of the message once the room has closed. */
      OVER: 'The time to join has passed. Please call the hospital.',
    },
  },
} as const;
