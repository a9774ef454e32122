/** What a new online account is made of. */
export interface NewUser {
  /** "extranet\" and the e-mail address. */
  userName: string;
  password: string;
  clientGUID: string;
  /** The client number as typed. */
  accountNumber: string;
  emailOptIn: boolean;
}

/** The reply to the creation of an account. */
export interface CreatedUser {
  IsUserCreated: boolean;
  errorMessage: string | null;
  facebookId: string | null;
  token: string | null;
  key: string | null;
  mailSent: boolean;
  access_token: string | null;
  scope: string | null;
  id_token: string | null;
  token_type: string | number | null;
  expires_in: string | number | null;
  accountId: string | null;
}

/** A choice of "Which pet is yours?". */
export interface PetNameOption {
  label: string;
  value: string;
  testID: string;
}

/** What proves that the client is who they say. */
export interface ClientIdentity {
  petName: string;
  /** As "555-555-0123". */
  phoneNumber: string;
  /** Five digits. */
  zipCode: string;
}

/** How the new user may be reached. */
export interface ReachPreferences {
  ClientId: string;
  Email: string;
  /** As "555-555-0123". */
  PhoneNumber: string;
  ConsentOffers: boolean;
  SMSOptIn: boolean;
  PhoneOptIn: boolean;
}
