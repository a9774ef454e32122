/*
 * Makes the pets' past visits together with what each left behind: vaccines, medications, lab
 * results and fees. `visit` expands a short story into a full record, deriving the ids from the
 * visit's number and the doctor from the hospital. `createVisits` holds the handwritten history
 * with numbers from 1, while `createLongHistory` generates as many as asked with numbers from
 * 1000, which keeps their ids apart. Both build new records at each call.
 */
import { type WallClock, workday } from '../dates';
import { doctorsOf } from './doctors';
import { petIds } from './pets';

export interface Visit {
  /**
   * The three ids come from one visit number, each with its own prefix and base: visit 1 has
   * INV-70401, ENC-51201 and PAST-1.
   */
  invoiceId: string;
  encounterId: string;
  appointmentId: string;
  patientId: string;
  hospitalId: number;
  /**
   * The full name as text, not the id of a `Doctor`.
   */
  doctor: string;
  /**
   * Date and time joined by a T, without a time zone.
   */
  start: WallClock;
  /** "Preventive Care", "Illness" and so on. */
  type: string;
  reason: string;
  comments: string;
  vaccines: string[];
  medications: Medication[];
  labs: LabTest[];
  fees: Fee[];
  /** The medical summary report: its number, and when it was ordered. */
  report?: { id: number; requestedAt: number } | 'failed';
  /** Papers that the hospital never filed. */
  missingPapers: Paper[];
  /** Pets that were seen together get one invoice. */
  isInvoiceShared: boolean;
}

/**
 * A visit may lack either paper or both, as Kiwi's does; an empty `missingPapers` means that
 * neither is missing.
 */
export type Paper = 'exam report' | 'invoice';

export interface Medication {
  name: string;
  /**
   * The visit's number, a 0 and the place from 1: the second medication of visit 1 is '102'.
   */
  lineId: string;
  /** A therapeutic diet comes with a card for shops, valid for so many days. */
  dietPassDays?: number;
}

/**
 * Texts for display, units included. `evaluation` is written by hand and not worked out from the
 * other two, so keep them consistent: '58 %' against '37 - 55 %' is 'Above normal'. A range can
 * also be words.
 */
export interface LabTest {
  name: string;
  evaluation: string;
  result: string;
  range: string;
}

/**
 * Both amounts are plain numbers with decimals. A `yours` of 0 means that the client pays nothing
 * for the item, not that the price is unknown.
 */
export interface Fee {
  name: string;
  regular: number;
  /** The price after the wellness plan's discount. */
  yours: number;
}

/**
 * The part of a visit that varies from one to the next. Only `fees` must be given; `visit` fills
 * in the rest.
 */
type Story = Partial<
  Pick<Visit, 'vaccines' | 'labs' | 'comments' | 'report' | 'missingPapers' | 'isInvoiceShared'>
> & {
  /**
   * A plain name will do for most; the object form is for diets that come with a card. `visit`
   * turns both into a `Medication` and adds the `lineId`.
   */
  medications?: (string | { name: string; dietPassDays: number })[];
  fees: Fee[];
};

/**
 * The third argument is the number of days ago. Biscuit's 16 and 190 and Mochi's 40 and 385 also
 * occur in their weights in `createPets`, so change them in both places.
 */
export const createVisits = (): Visit[] => [
  visit(1, petIds.biscuit, 16, '11:30', 1204, 'Illness', 'Vomiting or diarrhea', {
    comments: 'Has been eating grass since Monday.',
    labs: [
      lab('Fecal flotation', 'Negative', 'No parasites seen', 'Negative'),
      lab('Packed cell volume', 'Above normal', '58 %', '37 - 55 %'),
    ],
    medications: ['Metronidazole 250 mg', { name: 'Gastro Gentle Diet, 8 lb', dietPassDays: 200 }],
    fees: [
      fee('Office visit', 64.95, 0),
      fee('Fecal flotation', 41.5, 33.2),
      fee('Metronidazole 250 mg', 27.8, 25.02),
      fee('Gastro Gentle Diet, 8 lb', 44.99, 42.74),
    ],
  }),
  visit(2, petIds.biscuit, 190, '09:00', 1201, 'Preventive Care', 'Comprehensive Exam', {
    vaccines: ['Rabies', 'Leptospirosis'],
    labs: [
      lab('Heartworm antigen', 'Negative', 'Negative', 'Negative'),
      lab('Alanine aminotransferase', 'Normal', '48 U/L', '10 - 125 U/L'),
      lab('Glucose', 'Normal', '97 mg/dL', '74 - 143 mg/dL'),
    ],
    medications: ['Heartworm chewable, 12 months'],
    report: 'failed',
    fees: [
      fee('Comprehensive exam', 72.95, 0),
      fee('Rabies vaccination', 34.95, 0),
      fee('Leptospirosis vaccination', 38.95, 0),
      fee('Early care screening', 129, 0),
      fee('Heartworm chewable, 12 months', 148, 133.2),
    ],
  }),
  visit(3, petIds.biscuit, 352, '16:30', 1201, 'Preventive Care', 'Vaccination/Deworming', {
    vaccines: ['Distemper/Parvo combination', 'Bordetella'],
    medications: ['Flea and tick chewable, 12 months'],
    missingPapers: ['exam report'],
    fees: [
      fee('Distemper/Parvo vaccination', 44.95, 0),
      fee('Bordetella vaccination', 36.95, 0),
      fee('Flea and tick chewable, 12 months', 289, 260.1),
    ],
  }),
  visit(4, petIds.biscuit, 430, '08:00', 1201, 'Preventive Care', 'Dental Cleaning', {
    comments: 'Please call me when he wakes up.',
    labs: [lab('Pre-anesthetic panel', 'Normal', 'All values in range', 'See report')],
    medications: ['Carprofen 75 mg', { name: 'Weight Care Diet, 17 lb', dietPassDays: 180 }],
    fees: [
      fee('Dental cleaning', 412, 0),
      fee('Anesthesia', 185, 0),
      fee('Carprofen 75 mg', 32.4, 29.16),
    ],
  }),
  visit(5, petIds.mochi, 40, '10:30', 1201, 'Injury', 'Limping', {
    comments: 'Jumped off the bookshelf and now limps on the left front leg.',
    medications: ['Meloxicam oral suspension'],
    fees: [
      fee('Office visit', 64.95),
      fee('Radiographs, two views', 214),
      fee('Meloxicam oral suspension', 38.6),
    ],
  }),
  visit(6, petIds.mochi, 385, '14:00', 1202, 'Preventive Care', 'Examination/Consultation', {
    vaccines: ['Rabies', 'Feline distemper combination'],
    labs: [lab('Feline leukemia antigen', 'Negative', 'Negative', 'Negative')],
    medications: ['Flea and worm topical, 3 months'],
    isInvoiceShared: true,
    fees: [
      fee('Office visit', 64.95),
      fee('Rabies vaccination', 34.95),
      fee('Feline distemper vaccination', 39.95),
      fee('Flea and worm topical, 3 months', 71.2),
    ],
  }),
  visit(7, petIds.kiwi, 95, '15:00', 1202, 'Preventive Care', 'Examination/Consultation', {
    fees: [fee('Avian exam', 89), fee('Nail and beak trim', 24)],
    missingPapers: ['exam report', 'invoice'],
  }),
  visit(8, petIds.juniper, 500, '09:30', 1201, 'Preventive Care', 'Examination/Consultation', {
    vaccines: ['Rabies'],
    fees: [fee('Office visit', 64.95), fee('Rabies vaccination', 34.95)],
  }),
  visit(9, petIds.oliver, 760, '11:00', 1201, 'Illness', 'Low energy', {
    labs: [lab('Creatinine', 'Abnormal', '4.1 mg/dL', '0.8 - 2.4 mg/dL')],
    fees: [fee('Office visit', 64.95), fee('Kidney panel', 96)],
  }),
];

/** Makes `count` more visits of the last ten years, each with one record of every kind. */
export const createLongHistory = (patientId: string, count: number) =>
  Array.from({ length: count }, (_, index) =>
    visit(
      1000 + index,
      patientId,
      Math.floor((index * 3650) / count) + 1,
      `${String(8 + (index % 10)).padStart(2, '0')}:00`,
      1201 + (index % 4),
      'Illness',
      `Check-up ${count - index}`,
      {
        vaccines: ['Bordetella'],
        labs: [lab('Glucose', 'Normal', '97 mg/dL', '74 - 143 mg/dL')],
        medications: ['Metronidazole 250 mg'],
        fees: [fee('Office visit', 64.95)],
      },
    ),
  );

/**
 * `more` gathers the report, the missing papers and the shared-invoice flag. It is spread last, so
 * the 'failed' of visit 2 replaces the default report, and the papers named for visit 3 replace
 * the empty list.
 */
function visit(
  number: number,
  patientId: string,
  daysAgo: number,
  time: string,
  hospitalId: number,
  type: string,
  reason: string,
  { vaccines = [], labs = [], medications = [], comments = '', fees, ...more }: Story,
): Visit {
  const doctors = doctorsOf(hospitalId);
  // Depends just on the visit's number and the hospital, so a visit keeps its doctor at every
  // start. With seven doctors, visit 9 gets the one at place 9 % 7 = 2.
  const { firstName, lastName } = doctors[number % doctors.length];
  // The default report depends on age: visit 4, 430 days back, gets report 904, while a visit of
  // exactly 300 days gets none, as the comparison is strict.
  return {
    invoiceId: `INV-${70400 + number}`,
    encounterId: `ENC-${51200 + number}`,
    appointmentId: `PAST-${number}`,
    patientId,
    hospitalId,
    doctor: `${firstName} ${lastName}`,
    start: `${workday(-daysAgo)}T${time}:00`,
    type,
    reason,
    comments,
    vaccines,
    labs,
    medications: medications.map((medication, place) => ({
      ...(typeof medication === 'string' ? { name: medication } : medication),
      lineId: `${number}0${place + 1}`,
    })),
    fees,
    // The oldest visits have their report already.
    report: daysAgo > 300 ? { id: 900 + number, requestedAt: 0 } : undefined,
    missingPapers: [],
    isInvoiceShared: false,
    ...more,
  };
}

/**
 * All four parameters are strings, so the compiler won't notice two that are swapped. The
 * evaluation comes before the result.
 */
function lab(name: string, evaluation: string, result: string, range: string): LabTest {
  return { name, evaluation, result, range };
}

/**
 * Without a third argument the client pays the regular price: 64.95 gives 64.95 twice. An explicit
 * 0 stays 0, because the default applies to undefined alone.
 */
function fee(name: string, regular: number, yours = regular): Fee {
  return { name, regular, yours };
}
