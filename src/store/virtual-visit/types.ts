/** The other side of a visit. */
export interface Associate {
  FirstName: string;
  LastName: string;
  /** "DR" for a veterinarian. */
  Type: string;
}

/** The visit being joined. Its fields are null until the consent is signed. */
export interface MeetingDetails {
  /** The appointment that the consent was signed for. */
  AppointmentID: string | null;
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
  /** When the token arrived. */
  iat: Date;
  AppointmentID: string | null;
  /** The state and initials that the token was asked for with: they decide what care is allowed. */
  State: string | null;
  ConsentInitials: string | null;
}

/** A visit that the client has joined. Until the call is ended it keeps what was switched on. */
export interface JoinedVisit {
  AppointmentID: string | null;
  /** Opens the room that the client is in; none once the connection is lost. */
  token: string | null;
  isMicOn: boolean;
  isCameraOn: boolean;
}

export interface ChatHistoryItem {
  userType: 'client' | 'provider';
  message: string;
  /** The client's own stand on the right. */
  direction: 'flex-end' | 'flex-start';
  /** "9:05 AM". */
  messageTime: string;
}
