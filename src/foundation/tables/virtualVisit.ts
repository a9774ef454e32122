export const CHAT_PLACEHOLDER_TEXT = 'Write your message.';

/** Begins every test id of the chat in a video visit. */
export const VIRTUALVISIT_CHAT_TESTID_SUFFIX = 'virtualVisitChat';

/** The type of the request for the video room's token. */
export const CONTENT_TYPE = 'application/json';

/** Follow the pet's name in the name of a visit. */
export const VIRTUAL_VISIT_SUFFIX = 'virtual visit';
export const HOSPITAL_VISIT_SUFFIX = 'visit';
