/*
 * Turns stored visits into the shapes that the app shows: the summary of one visit, the record
 * center of a pet, the history of one treatment and past appointments by year. Handlers find the
 * pet or visit, and builders do the rest, taking dates from the start of the visit and hospital
 * details through hospitalOf. The builders write nothing back to the visits. Two of them,
 * visitSummary and recordCenter, are exported so that the PDF documents carry the same amounts and
 * dates.
 */
import type { PastAppointment } from '@/store/appointments/types';
import type {
  HistoryTransaction,
  HistoryYear,
  InvoiceLine,
  LabResult,
  MedicationRecord,
  RecordCenter,
  VaccineRecord,
  VisitDetail,
} from '@/store/records/types';
import type { RecentVisit } from '@/store/visits/types';
import { dueStatus, parasiteControlOf, vaccinesOf } from '../care';
import type { Pet } from '../data/pets';
import type { Medication, Paper, Visit } from '../data/visits';
import { addDays, now, write } from '../dates';
import { type Endpoints, origin, refuse, same, signedIn } from '../endpoint';
import { hospitalOf, petAsked, petsOf, visitsOf } from '../lookups';
import type { State } from '../state';

/** Past visits, seen from every side: visits, tests, vaccines, medications, invoices. */
export function historyApi(state: State): Endpoints {
  return {
    'GET MyMedicalHistoryApi/GetAllVisits': signedIn(state, (c, { client }) =>
      visitsOf(state, petAsked(state, client, c))
        .slice(0, Number(c.req.query('limit')))
        .map((visit) => ({
          ...visitSummary(state, visit),
          VisitDate: write(visit.start, 'MM/DD/YYYY'),
          VisitDateIso: visit.start,
          PatientLastName: client.LastName,
        })),
    ),

    'GET MyMedicalHistoryApi/GetSummaryDetailsByInvoiceID': signedIn(state, (c, { client }) => {
      // The invoice is looked for among the visits of the asked pet, so a number that belongs to
      // another pet ends in the 404.
      const visits = visitsOf(state, petAsked(state, client, c));
      const visit = visits.find(({ invoiceId }) => same(invoiceId, c.req.query('invoiceId')));
      return visit ? visitSummary(state, visit) : refuse(404, 'There is no such invoice.');
    }),

    'GET MyMedicalHistoryApi/GetPetRecordCenterDetails': signedIn(state, (c, { client }) =>
      recordCenter(state, visitsOf(state, petAsked(state, client, c))),
    ),

    'GET MyMedicalHistoryApi/GetRecordPetHistoryDetailsByDescription': signedIn(
      state,
      (c, { client }) => {
        const { description, type } = c.req.query();
        return historyOf(state, petAsked(state, client, c), description, type);
      },
    ),

    'GET MyMedicalHistoryApi/GetPaperLiteDocumentsRecordCenter': signedIn(state, (c) => {
      const visit = state.visits.find(({ encounterId }) =>
        same(encounterId, c.req.query('encounterId')),
      );
      // Says no for an unknown visit, so an encounter that is not found gives the empty list below
      // and not a 404. A visit that misses only its invoice gets a medical address and null as the
      // financial one.
      const has = (paper: Paper) => visit !== undefined && !visit.missingPapers.includes(paper);
      const HasMedical = has('exam report');
      const HasFinancial = has('invoice');
      if (!HasMedical && !HasFinancial) return [];
      // The handler in webDocuments takes these names apart again: it matches the encounter id at
      // the beginning and "invoice.pdf" at the end. Change the form in both places together.
      const address = `${origin(c)}/documents/${visit?.encounterId}`;
      return [
        {
          HasMedical,
          MedicalUrl: HasMedical ? `${address}-exam.pdf` : null,
          HasFinancial,
          FinancialUrl: HasFinancial ? `${address}-invoice.pdf` : null,
        },
      ];
    }),

    'GET AppointmentsApi/GetAppointmentHistory': signedIn(state, (c, { client }) =>
      byYear(
        petsOf(state, client).flatMap((pet) =>
          visitsOf(state, pet).map((visit) => ({
            visit,
            record: past(state, visit, pet, origin(c)),
          })),
        ),
      ).map(([Year, Appointments]) => ({ Year, Appointments })),
    ),
  };
}

/** Newest first. */
function byYear<T>(entries: { visit: Visit; record: T }[]): [year: string, records: T[]][] {
  // A Map hands its keys back in the order in which they were added, so sorting the entries first
  // also puts the years newest first. A plain object would list year keys in ascending order.
  const years = new Map<string, T[]>();
  // Starts are compared as text, which works as long as they all share one form that begins with
  // the year. Starts in 2023-05, 2024-01 and 2023-11 give 2024 first, then 2023 with November
  // before May. The sort changes the given array, which is harmless here because both callers pass
  // a new one from flatMap.
  for (const { visit, record } of entries.sort((a, b) =>
    b.visit.start.localeCompare(a.visit.start),
  )) {
    const year = visit.start.slice(0, 4);
    years.set(year, [...(years.get(year) ?? []), record]);
  }
  return [...years];
}

export const money = (amount: number) => `$${amount.toFixed(2)}`;

/**
 * Rounds to whole cents but stays a number, where money gives text.
 */
const cents = (amount: number) => Math.round(amount * 100) / 100;

const TAX = 0.0775;

/**
 * Tax is taken on the sum of what the client pays, not on the regular fees, and rounding happens
 * only when the text is made. With regular fees of 60 and 40 and own fees of 40 and 40, the totals
 * are $100.00 and $80.00, the tax $6.20, the amount due $86.20 and the saving $20.00. IsVwpInvoice
 * is set here because the two sums differ.
 */
export function visitSummary(state: State, visit: Visit): RecentVisit {
  const { record } = hospitalOf(state, visit.hospitalId);
  const total = (amount: (fee: Visit['fees'][number]) => number) =>
    visit.fees.reduce((sum, fee) => sum + amount(fee), 0);
  const regular = total((fee) => fee.regular);
  const yours = total((fee) => fee.yours);
  return {
    InvoiceId: visit.invoiceId,
    EncounterId: visit.encounterId,
    VisitDate: write(visit.start, 'MMMM D, YYYY'),
    VisitTime: write(visit.start, 'h:mm A'),
    DoctorName: `Dr. ${visit.doctor}`,
    AppointmentTypeText: visit.type,
    AppointmentReasonText: visit.reason,
    Location: record,
    LabList: visit.labs.map((lab) => labResult(state, visit, lab)),
    MedicationInvoiceList: visit.medications.map(({ name, dietPassDays }) => ({
      Description: name,
      IsDPxeligible: dietPassDays !== undefined,
    })),
    VaccineList: visit.vaccines.map((Description) => ({ Description })),
    InvoiceLineItems: visit.fees.map(invoiceLine),
    IsVwpInvoice: regular !== yours,
    IsMultiplePatientInvoice: visit.isInvoiceShared,
    InvoiceTotalRegularFeeAmount: money(regular),
    InvoiceTotalYourFeeAmount: money(yours),
    InvoiceTotalTaxAmount: money(yours * TAX),
    InvoiceTotalAmount: money(yours * (1 + TAX)),
    InvoiceTotalSaved: money(regular - yours),
  };
}

/**
 * The fees stay numbers, unlike the totals of the summary, so whoever prints them has to format
 * them. Tax is rounded for the line by itself: a fee of 19.99 gives 1.549225 and so 1.55.
 */
function invoiceLine({ name, regular, yours }: Visit['fees'][number]): InvoiceLine {
  return {
    Description: name,
    RegularFee: regular,
    YourFee: yours,
    TaxAmount: cents(yours * TAX),
  };
}

/**
 * Status, visit mode and drop-off are fixed, the same for each past visit. Mind the names: the
 * type of the visit goes out as ParentReason here, but as AppointmentTypeText in visitSummary.
 */
function past(state: State, visit: Visit, pet: Pet, webRoot: string): PastAppointment {
  return {
    AppointmentId: visit.appointmentId,
    PatientId: pet.PatientGuid,
    PatientName: pet.Name,
    PetImageUrl: `${webRoot}/${pet.ProfileImageUrl}`,
    AppointmentTime: visit.start,
    AppointmentDateFormatedString: write(visit.start, 'dddd, MMMM D, YYYY'),
    AppointmentTimeFormatedString: write(visit.start, 'h:mm A'),
    AppointmentReasonText: visit.reason,
    ParentReason: visit.type,
    HospitalShortName: hospitalOf(state, visit.hospitalId).record.HospitalName,
    AppointmentStatusCode: 3,
    VisitModeID: 1,
    IsDropOff: false,
    ClientComments: visit.comments,
    InvoiceId: visit.invoiceId,
  };
}

/**
 * Gives each kind of record twice, as one flat list and grouped by day. Nothing is sorted, so the
 * order is that of the visits passed in. A single visit will do as well, which historyOf uses.
 */
export function recordCenter(state: State, visits: Visit[]): RecordCenter {
  const list = <T>(read: (visit: Visit) => T[]) => visits.flatMap(read);
  // Days without items get no key, and visits on the same day share one: two tests in one visit
  // and one in another make a single list of three. The form should match the date text inside the
  // records, which is why labs use a two-digit day and the others do not.
  const byDay = <T>(read: (visit: Visit) => T[], form: string) => {
    const days: Record<string, T[]> = {};
    for (const visit of visits) {
      const items = read(visit);
      if (items.length > 0) (days[write(visit.start, form)] ??= []).push(...items);
    }
    return days;
  };
  const labs = (visit: Visit) => visit.labs.map((lab) => labResult(state, visit, lab));
  const vaccines = (visit: Visit) =>
    visit.vaccines.map((name) => vaccineRecord(state, visit, name));
  const medications = (visit: Visit) =>
    visit.medications.map((each) => medicationRecord(state, visit, each));
  return {
    VisitDetails: visits.map((visit) => visitDetail(state, visit)),
    ListLabResults: byDay(labs, 'MMM DD, YYYY'),
    LabResults: list(labs),
    Vaccines: byDay(vaccines, 'MMM D, YYYY'),
    VaccinesList: list(vaccines),
    Medications: byDay(medications, 'MMM D, YYYY'),
    MedicationsList: list(medications),
  };
}

/** How long the hospital needs for a medical summary report. */
const REPORT_TIME = 10_000;

/**
 * Readiness is not stored but worked out at each reading from the time of the order. The status is
 * 4 for a failed report, 3 when none was ordered, 1 while it is in the making and 2 once it is
 * ready. An order that is 4,000 old gives 1 and no report id, one that is 12,000 old gives 2 and
 * the id; at exactly 10,000 it is still 1.
 */
function visitDetail(state: State, visit: Visit): VisitDetail {
  const { record } = hospitalOf(state, visit.hospitalId);
  const { report } = visit;
  const ordered = report !== 'failed' && report;
  // Can be true only if there is an order, and that is what allows its id to be read below.
  const isReady = ordered && now() - ordered.requestedAt > REPORT_TIME;
  return {
    TransactionTime: write(visit.start, 'MMMM D, YYYY'),
    HospitalName: record.HospitalName,
    ClientFriendlyAppointmentReason: visit.reason,
    Status: report === 'failed' ? 4 : !report ? 3 : isReady ? 2 : 1,
    InvoiceId: visit.invoiceId,
    EncouterId: visit.encounterId,
    RequestReportID: isReady ? ordered.id : null,
    HospitalNumber: record.HospitalNumber,
    HospitalID: record.HospitalId,
  };
}

function labResult(state: State, visit: Visit, lab: Visit['labs'][number]): LabResult {
  const { record } = hospitalOf(state, visit.hospitalId);
  return {
    LabTest: lab.name,
    Date: write(visit.start, 'MMM DD, YYYY'),
    Evaluation: lab.evaluation,
    LabResult: lab.result,
    LabRange: lab.range,
    HospitalName: record.HospitalName,
    HospitalState: record.State,
  };
}

/**
 * A vaccine is stored as a bare name, so date, hospital and doctor are those of the visit.
 */
function vaccineRecord(state: State, visit: Visit, Description: string): VaccineRecord {
  return {
    Description,
    DateGiven: write(visit.start, 'MMM D, YYYY'),
    HospitalName: hospitalOf(state, visit.hospitalId).record.HospitalName,
    Doctor: `Dr. ${visit.doctor}`,
  };
}

function medicationRecord(
  state: State,
  visit: Visit,
  { name, lineId, dietPassDays }: Medication,
): MedicationRecord {
  // Without dietPassDays, or with 0, this stays falsy: the medication is not eligible and has no
  // expiry date. Otherwise the days count from the visit, so 30 days from March 1 end on March 31.
  const expiry = dietPassDays && addDays(dietPassDays, visit.start);
  return {
    Description: name,
    DateGiven: write(visit.start, 'MMM D, YYYY'),
    Location: hospitalOf(state, visit.hospitalId).record.HospitalName,
    Doctor: `Dr. ${visit.doctor}`,
    IsDPxeligible: Boolean(expiry),
    IsDPxExpiry: Boolean(expiry) && expiry! < addDays(0),
    DPxExpiryDate: expiry ? write(expiry, 'M/D/YYYY h:mm:ss A') : null,
    InvoiceLineItemID: lineId,
  };
}

/**
 * Translates the words of dueStatus into those of this answer; a status that is not listed here
 * becomes 'Current' in historyOf.
 */
const dueWords: Record<string, string> = { Overdue: 'PastDue', 'Due soon': 'DueSoon' };

/** Every time that one vaccine, medication or test was given. */
function historyOf(state: State, pet: Pet, description: string, type: string): HistoryYear[] {
  const visits = visitsOf(state, pet);
  const care = [...vaccinesOf(pet, visits), ...parasiteControlOf(pet, visits)];
  // This is the one due date that the treatment has now, so all entries carry the same DateDue and
  // Status, old ones included. A name that is not among the care items has no due date and gets an
  // empty DateDue.
  const due = care.find(({ name }) => name === description)?.due;
  const entries = visits.flatMap((visit) => {
    // Taking one visit at a time keeps each item tied to its visit, which byYear needs for
    // sorting. A record center of all visits would lose that link.
    const center = recordCenter(state, [visit]);
    // Types other than these two fall back to the medications. A lab result has no Description, so
    // the name of the test is copied there for the filter below.
    const items: HistoryTransaction[] =
      {
        Vaccines: center.VaccinesList,
        LabResults: center.LabResults.map((lab) => ({ ...lab, Description: lab.LabTest })),
      }[type] ?? center.MedicationsList;
    return items
      .filter((item) => item.Description === description)
      .map((item) => ({
        visit,
        record: {
          ...item,
          TransactionTime: write(visit.start, 'MMMM D, YYYY'),
          DateGiven: write(visit.start, 'MMM D, YYYY'),
          DateDue: due ? write(due, 'MM/DD/YYYY') : '',
          Status: dueWords[dueStatus(due).Status] ?? 'Current',
          HospitalName: hospitalOf(state, visit.hospitalId).record.HospitalName,
          Doctor: `Dr. ${visit.doctor}`,
        },
      }));
  });
  return byYear(entries).map(([Year, Transactions]) => ({ Year, Transactions }));
}
