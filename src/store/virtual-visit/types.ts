/** The other side of a visit. */
export interface Associate {
  FirstName: string;
  LastName: string;
  /** "DR" for a veterinarian. */
  Type: string;
}

/** The visit being joined. Its fields are null until the consent is signed. */
export interface MeetingDetails {
  /** Also the name of the visit's conversation. */
  MeetingID: string | null;
  PassCode: string | null;
  /** As signed: two letters at most. */
  ConsentInitials: string | null;
  /** Where the client joins from: two letters. */
  State: string | null;
  /** The author of the client's own chat messages. */
  EmailID: string | null;
  /** When the record was stored. */
  Time?: Date;
  PetName: string | null;
  Associate: Associate;
}

/** Opens room and conversation of one appointment. */
export interface VisitRoomToken {
  TwilioToken: string;
  /** When it arrived. */
  iat: Date;
  AppointmentID: string | undefined;
}

export interface ChatHistoryItem {
  userType: 'client' | 'provider';
  message: string;
  /** The client's own stand on the right. */
  direction: 'flex-end' | 'flex-start';
  /** "9:05 AM". */
  messageTime: string;
}
