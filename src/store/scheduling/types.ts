/** A species as the services list it; dogs have the identity 3, cats 5. */
export interface SpeciesRecord {
  Identity: number;
  SpeciesKey: string;
  Name: string;
  Description: string;
  StartDate?: string | null;
  EndDate?: string | null;
  IsActive?: boolean;
}

export interface BreedRecord {
  Identity: number;
  Name: string;
  Description?: string;
  SpeciesId: number;
  /** Copies of `Identity` and `Name` for the pickers. */
  id?: number;
  name?: string;
}

export interface VisitTypeRecord {
  AppointmentTypeId: number;
  Text: string;
  icon?: string | null;
  /** 1 preventive, 2 new patient, 3 illness, 4 injury. */
  Key: number;
  active?: boolean;
  Description?: string | null;
  ShowDescription?: boolean;
  MultipleReasons?: boolean;
  SchedulerReasons?: VisitReason[] | null;
}

export interface VisitReason {
  AppointmentReasonId: number;
  PetTypeKey?: string | null;
  TypeKey?: string | number | null;
  ApptTypeId: number;
  Text: string;
  Value?: string | number | null;
  Duration?: number | null;
  active?: boolean;
  Disabled?: boolean;
  Description?: string | null;
  /** In the place of a missing `Text`. */
  value?: string;
  highlight?: boolean;
  disabled?: boolean;
}

/** What a guest tells about themselves. */
export interface ContactInfo {
  firstName: string;
  lastName: string;
  phone: string;
  email: string;
  optUpdatesToEmail: boolean;
  optConsent: boolean;
}

/** A guest's pet has the fields of a client's pet where the same screens show both. */
export interface GuestSpecies extends SpeciesRecord {
  ProfileImageUrl?: string | null;
  LastVisit?: string | null;
  PatientGuid?: string | null;
}

/** What a guest tells about their pet. */
export interface GuestPet {
  name: string;
  /** "Male", "Female" or "Unsure". */
  gender: string;
  /** "Yes", "No" or "Unsure". */
  isSpayed: string;
  /** Pounds. */
  weight: string;
  age?: string;
  /** "MM/DD/YYYY". */
  petBirthday?: string;
  color?: string;
  breed?: string;
}

/** Why the pet comes, with the client's notes for the vet. */
export interface SelectedReason {
  reasonsForVisit?: VisitReason[];
  notes?: string;
}

/** The calendar entry of an appointment that is being moved. */
export interface CalendarAppointment {
  /** Milliseconds. */
  startDate: number;
  endDate: number;
  petName: string;
  AppointmentDisplayTime: string;
  HospitalName: string;
}

/** How a guest may be contacted after a booking. */
export interface OptinInfo {
  emailOptin: boolean;
  phoneCallOptin: boolean;
  smsOptin: boolean;
}
