/** 1 home, 2 work, 3 cell. */
export interface PreferredPhone {
  PreferredPhoneCode: number;
  Description?: string;
}

/** The client record. */
export interface UserProfile {
  ClientID: string;
  AccountNumber?: string;
  FirstName?: string;
  MiddleName?: string | null;
  LastName?: string;
  Email?: string;
  HomePhoneNumber?: string | null;
  WorkPhoneNumber?: string | null;
  CellPhoneNumber?: string | null;
  PreferredPhone?: PreferredPhone | null;
  /** Chosen by the app among the three numbers. */
  PreferredPhoneNumber?: string;
  Address?: string | null;
  AddressLine2?: string | null;
  City?: string | null;
  /** Two letters. */
  State?: string | null;
  ZipCode?: string | null;
  OwningHospitalId?: number | null;
}

export interface ContactPreferences {
  ConsentEmail?: boolean;
  ConsentPhone?: boolean;
  ConsentEmailToAutomated?: boolean;
  ConsentSmsToAutomated?: boolean;
  ConsentPhoneToAutomated?: boolean;
  ConsentAutoDialToAutomated?: boolean;
  ConsentToAutomated?: boolean;
}

export interface PostalAddress {
  AddressLine1: string;
  AddressLine2?: string | null;
  City: string;
  State: string;
  ZipCode: string;
}

/** What the address service makes of a shipping address. */
export interface AddressValidationReply {
  IsValidAddress: boolean;
  EnteredAddress: PostalAddress;
  /** Null when there is nothing to suggest. */
  CorrectedAddress: PostalAddress | null;
}
