/** The reply to a sign-in, kept whole while the user is signed in. */
export interface UserInfo {
  Token?: string;
  Key?: string;
  /** Portal user name, without domain. */
  UserName?: string;
  UserEmail?: string;
  ClientGuid?: string;
  UserMembershipId?: string;
  access_token?: string;
  id_token?: string;
  expires_in?: string | number;
  scope?: string;
  token_type?: string;
  accountId?: string;
  ValidUser?: boolean;
  /** First sign-in of an account that came from the earlier portal. */
  LoggedinFirstTime?: boolean;
  IsUserLockedOut?: boolean;
}

export interface Credentials {
  emailaddress: string;
  password: string;
}
