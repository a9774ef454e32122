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
  Value?: string | null;
  Duration?: number | null;
  active?: boolean;
  Disabled?: boolean;
  Description?: string | null;
}
