import type { HospitalRecord } from '../hospitals/types';

export interface PetInformation {
  /** "Canine", "Feline" or another text. */
  Species?: string | null;
  SpeciesDescription?: string | null;
  Breed?: string | null;
  /** "Neutered Male", "Spayed Female", "Male", "Female" or "Unsure". */
  Gender?: string | null;
  /** "MM/DD/YYYY". */
  Birthday?: string | null;
  /** Empty when the pet has never been seen. */
  LastVisit?: string | null;
  HidePet?: boolean;
  DeceasedPet?: boolean;
  Color?: string | null;
  MedicalAllergies?: boolean;
  VaccineAllergies?: boolean;
  MicrochipTag1?: string | null;
  MicrochipTag2?: string | null;
  LorvaneNationalPetId?: string | null;
  OwningHospital?: Partial<HospitalRecord> | null;
  HomeHospital?: Partial<HospitalRecord> | null;
}

interface PlanService {
  /** 1 is the comprehensive exam. */
  ServiceID: number;
  NextAvailableDate?: string | null;
  LastProvidedDate?: string | null;
}

export interface PatientSchedulerService {
  VWPExpirationDate?: string | null;
  IsAutoRenewal?: boolean;
  IsOnHold?: boolean;
  Services?: PlanService[] | null;
}

/** An order of the pay-per-use chat; only the first pet of the list carries them. */
export interface CareTalkOrder {
  /** "single" or "family". */
  CareTalkType?: string | null;
  StartDate?: string | null;
  EndDate?: string | null;
  Patients?: { PatientName: string }[] | null;
  Price?: string | number | null;
}

/** A pet as the services send it, with the fields that the app copies up or adds. */
export interface PetItem {
  PatientGuid: string;
  Name: string;
  ProfileImageUrl?: string | null;
  /** 0 is active. */
  StatusCode?: number;
  IsVWP?: boolean;
  IsLorvaneAccessPlan?: boolean;
  IsCareTalkAvailable?: boolean;
  PlanName?: string | null;
  PlanImageUrl?: string | null;
  AppointmentPatientID?: string | number | null;
  AppointmentClientID?: string | number | null;
  PetInformation?: PetInformation | null;
  PatientSchedulerService?: PatientSchedulerService | null;
  Orders?: CareTalkOrder[] | null;

  SpeciesKey?: string | null;
  Birthday?: string | null;
  LastVisit?: string | null;
  HidePet?: boolean;
  DeceasedPet?: boolean;
  Description?: string;
  Identity?: null;
  IsActive?: boolean;

  // Added by the birthday order.
  nameForSort?: string;
  /** The anniversary that counts for the order. */
  BirthDate?: Date;
  /** The pet gets a birthday wish now. */
  eligibleBirthdayWish?: boolean;
  /** Birthday: 1 today, 2 in the coming week, 3 in the past week. */
  order?: number;
}

/** A plan of the pay-per-use chat, as the home screen lists it. */
export interface CareTalkPurchase {
  Type: string;
  /** "MMM D, YYYY". */
  StartDate: string;
  Expiration: string;
  /** Names, joined by commas. */
  Pets: string;
  TotalAmount?: string | number | null;
}

/** A care suggestion for one pet. */
export interface RecommendedAppointment {
  PatientId: string;
  Name: string;
  PetImageUrl?: string | null;
  PetGender?: string | null;
  /** Ends in " for "; the pet's name follows. */
  RecommendationsCTA?: string | null;
  Status?: string;
  StatusColor?: string;
  /** "MMMM D, YYYY". */
  DueDate?: string | null;
  AppointmentType?: string;
}
