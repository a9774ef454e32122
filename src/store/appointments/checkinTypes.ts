/** One page of the check-in before a visit. */
export interface PrecheckinQuestion<Answer = never> {
  questionID: number | string;
  /** The first page's is HTML. */
  question: string;
  data?: {
    datatype?: {
      /** "acknowledgement" marks the anesthesia instructions. */
      type?: string;
      answers?: Answer[];
      placeHolder?: string;
    };
  };
}

export interface PrecheckinOption {
  id: number;
  answer: string;
  sortOrder: number;
  isSelected: boolean;
  /** Only on options that take a typed text. */
  clientTypedText?: string;
  placeHolder?: string;
}

/** Whom the hospital may call when the pet can go home. */
export interface PickUpContacts {
  clientWorkPhoneNumber?: string | null;
  clientCellPhoneNumber?: string | null;
  clientHomePhoneNumber?: string | null;
  authorized?: { authorizedContact: { name: string; phoneNumber: string; sortOrder: number } }[];
  others: { name: string; namePlaceHolder: string; phoneNumber: string; phonePlaceHolder: string };
}

/** A vaccine or a parasite control that is due. */
export interface DueItem {
  category: string;
  /** 1 is a vaccine, 2 a parasite control. */
  categoryID: number;
  vaccinationName?: string | null;
  parasiteControlName?: string | null;
  dosage?: string | null;
  status?: string | null;
  dueDate?: string | null;
}

/** The pages in the order in which they are sent and read. */
export type PrecheckinQuestions = [
  authorization: PrecheckinQuestion,
  first: PrecheckinQuestion<PrecheckinOption>,
  second: PrecheckinQuestion<PrecheckinOption>,
  freeText: PrecheckinQuestion,
  pickUp: PrecheckinQuestion<PickUpContacts>,
  dueItems: PrecheckinQuestion<DueItem>,
  last: PrecheckinQuestion<PrecheckinOption>,
  anesthesia: PrecheckinQuestion,
];

/** An answer as it was saved; which fields it has depends on the question. */
export interface SummaryAnswer
  extends Partial<PrecheckinOption>, Partial<Omit<DueItem, 'category'>> {
  category?: string | null;
  phoneNumberType?: string | null;
  name?: string | null;
  phoneNumber?: string | null;
}

/** A chosen option, with the client's text where it takes one. */
export interface ChosenOption {
  optionID: number;
  customText?: string;
}

/** Whom the client has chosen to be called. */
export interface PickUpContact {
  /** "Work", "Cell" or "Home" for the client's own numbers, else empty. */
  phoneNumberType: string;
  /** "ClientContact", "OtherContact" or "authorizedcontact 1". */
  category: string;
  name: string;
  phoneNumber: string;
}

/** The due items that the client wants; a list without any is left out. */
export interface ChosenCare {
  vaccinations?: Pick<DueItem, 'vaccinationName' | 'status' | 'dueDate'>[];
  /** `parasiteControlName` is the item's category, `medicationName` its product. */
  parasiteControl?: (Pick<DueItem, 'parasiteControlName' | 'dosage' | 'status' | 'dueDate'> & {
    medicationName?: string | null;
  })[];
}

/** The answer to one question: chosen options, a free text, a contact or due items. */
export interface PrecheckinAnswer {
  questionID: number | string;
  answers: ChosenOption[] | ChosenOption | { contactInfo: PickUpContact } | ChosenCare;
}

/** The answers so far, by the place of their question; who answers nothing leaves it out. */
export type PrecheckinAnswers = { [position in 1 | 2 | 3 | 4 | 5 | 6]?: PrecheckinAnswer };

/** The client's answers, as they are saved. */
export interface PrecheckinSaveRequest {
  appointmentID?: string;
  hospitalID?: number;
  clientId?: string;
  hasATPCConsented: boolean;
  hasSurgeryAcknowledgementConsented: boolean;
  questions: PrecheckinAnswer[];
}
