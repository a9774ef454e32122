/*
 * Builds PDF documents and a weight drawing on request from the visits and pets in the state, and
 * takes orders for reports. A request is first resolved to a pet or visit, and a visit that cannot
 * be found ends in a 404. A builder then turns the summaries from history.ts and patient.ts into
 * lines of text, and one helper renders them. Ordering a medical summary report stores an id on
 * the visit, and the later download finds the visit by that id.
 */
import type { Context } from 'hono';
import type { BoarderItem } from '@/store/records/types';
import type { Pet } from '../data/pets';
import type { Visit } from '../data/visits';
import { now } from '../dates';
import { drawWeights } from '../drawings';
import { type Endpoints, refuse, same, signedIn } from '../endpoint';
import { petAsked, visitsOf } from '../lookups';
import { pdf } from '../pdf';
import type { State } from '../state';
import { money, recordCenter, visitSummary } from './history';
import { boarderRecord } from './patient';
import { checkAccessToken } from './security';

/** Documents to download, and the reports that clients order. */
export function documentsApi(state: State): Endpoints {
  // Searches the visits of the given pet alone, so the invoice number of another pet ends in the
  // 404. The refusal has to throw, because callers use the result as a visit without another
  // check.
  const visitOf = (pet: Pet, invoiceId: string | undefined) =>
    visitsOf(state, pet).find((visit) => same(visit.invoiceId, invoiceId)) ??
    refuse(404, 'There is no such visit.');

  return {
    'POST MSRApi/RequestMSRDocument': signedIn(state, async (c) => {
      const { Reports } = await c.req.json<{ Reports: { EncounterID: string }[] }>();
      for (const { EncounterID } of Reports) {
        const visit = state.visits.find(({ encounterId }) => same(encounterId, EncounterID));
        if (!visit) refuse(404, 'There is no such visit.');
        // The id is read from the last five characters of the encounter id, which must therefore
        // be digits: an ending of 00412 gives 412. Ordering again replaces an earlier report, even
        // a failed one, and restarts the wait that visitDetail in history.ts measures from
        // requestedAt.
        visit.report = { id: Number(visit.encounterId.slice(-5)), requestedAt: now() };
      }
      return true;
    }),

    'GET MSRApi/DownloadMSRPdfFile': (c) => {
      const { requestReportID, accessToken } = c.req.query();
      if (!state.sessions.some(({ access_token }) => access_token === accessToken)) {
        refuse(401, 'The sign-in has expired.');
      }
      // A report is absent, the word 'failed' or an order with an id, so the first two are ruled
      // out before the id is read. Ids are stored as numbers, hence the conversion of the query
      // text.
      const visit = state.visits.find(
        ({ report }) => report && report !== 'failed' && report.id === Number(requestReportID),
      );
      return visit
        ? visitReport(c, state, 'Medical summary report', visit)
        : refuse(404, 'No such report.');
    },

    'GET PatientApi/DownloadRecordCenterPdfFile': signedIn(state, (c, { client }) => {
      checkAccessToken(c.req.query('accessToken'));
      const pet = petAsked(state, client, c);
      const { listType, invoiceid } = c.req.query();
      // Two list types have builders of their own, and just the visit summary needs an invoice id.
      // Everything else goes to listReport as the name of a list.
      if (same(listType, 'visitsummary')) {
        return visitReport(c, state, 'Visit summary', visitOf(pet, invoiceid));
      }
      if (same(listType, 'Boarder')) return boarderReport(c, state, pet);
      return listReport(c, state, pet, listType);
    }),

    // The address alone opens this one, so that it can be shared with a boarder.
    'GET PatientApi/DownloadPdfFile': (c) => {
      checkAccessToken(c.req.query('accessToken'));
      const client = state.clients.find(({ ClientID }) => same(ClientID, c.req.query('clientId')));
      // The refusal sits inside the argument, so it is raised before petAsked runs and petAsked is
      // not called without a client.
      return boarderReport(c, state, petAsked(state, client ?? refuse(404, 'No such client.'), c));
    },

    'GET PatientApi/DownloadDPxCard': signedIn(state, (c, { client }) => {
      checkAccessToken(c.req.query('accessToken'));
      const pet = petAsked(state, client, c);
      // Goes through recordCenter because eligibility and expiry date are worked out there and not
      // stored with the visit. An eligible record has an expiry date, so the text below does not
      // print null for it.
      const card = recordCenter(state, visitsOf(state, pet)).MedicationsList.find(
        ({ InvoiceLineItemID, IsDPxeligible }) =>
          IsDPxeligible && same(InvoiceLineItemID, c.req.query('invoiceLineItemID')),
      );
      if (!card) refuse(404, 'There is no such card.');
      return document(c, 'DietPass', [
        pet.Name,
        '',
        card.Description,
        `Valid until ${card.DPxExpiryDate}`,
      ]);
    }),

    'GET PatientApi/DownloadInvoicePdfFile': signedIn(state, (c, { client }) =>
      invoice(c, state, visitOf(petAsked(state, client, c), c.req.query('invoiceid'))),
    ),

    'GET MobileApi/GetWeightTrackerImage': signedIn(state, async (c, { client }) =>
      c.body(await drawWeights(petAsked(state, client, c).weights), 200, {
        'Content-Type': 'image/png',
      }),
    ),
  };
}

/** Documents that lie on the web site; whoever knows the address may read them. */
export function webDocuments(state: State): Endpoints {
  return {
    'GET documents/:name': (c) => {
      const name = c.req.param('name') ?? '';
      // Tested before the visits are searched, so a name with this beginning gets the terms
      // whatever follows it.
      if (name.startsWith('plan-terms'))
        return document(c, 'Wellness plan: terms and conditions', terms);
      const visit = state.visits.find(({ encounterId }) =>
        name.startsWith(encounterId.toLowerCase()),
      );
      if (!visit) refuse(404, 'There is no such document.');
      // The links that history.ts hands out end in -invoice.pdf or -exam.pdf. The exam report is
      // the fallback, so a name with some other ending gets it too.
      if (name.endsWith('invoice.pdf')) return invoice(c, state, visit);
      return visitReport(c, state, 'Exam and outpatient therapy report', visit);
    },
  };
}

const terms = [
  'The plan runs for twelve months and renews by itself unless you end it.',
  'Payments are due on the day of the month that you chose.',
  'Services of the plan can be used in every Lorvane hospital.',
];

function document(c: Context, title: string, lines: string[]) {
  return c.body(new Uint8Array(pdf(title, lines)), 200, { 'Content-Type': 'application/pdf' });
}

/**
 * Serves three documents that differ in their title alone: the medical summary report, the visit
 * summary and the exam report. Each vaccine, medication and test adds one line, so a visit without
 * them ends after the reason.
 */
function visitReport(c: Context, state: State, title: string, visit: Visit) {
  const summary = visitSummary(state, visit);
  return document(c, title, [
    `${petName(state, visit)}, ${summary.VisitDate}, ${summary.VisitTime}`,
    `${summary.Location?.HospitalName}, ${summary.DoctorName}`,
    '',
    `Reason: ${visit.reason}`,
    ...visit.vaccines.map((name) => `Vaccine: ${name}`),
    ...visit.medications.map(({ name }) => `Medication: ${name}`),
    ...visit.labs.map(({ name, result, evaluation }) => `Test: ${name}: ${result} (${evaluation})`),
  ]);
}

/**
 * Line amounts are fees before tax and are formatted here, while tax and total arrive from
 * visitSummary as finished text. Fees of 40 and 60 print as $40.00 and $60.00, followed by a tax
 * of $7.75 and a total of $107.75.
 */
function invoice(c: Context, state: State, visit: Visit) {
  const summary = visitSummary(state, visit);
  return document(c, `Invoice ${visit.invoiceId}`, [
    `${petName(state, visit)}, ${summary.VisitDate}, ${summary.Location?.HospitalName}`,
    '',
    ...(summary.InvoiceLineItems ?? []).map(
      (line) => `${line.Description}: ${money(line.YourFee ?? 0)}`,
    ),
    '',
    `Tax: ${summary.InvoiceTotalTaxAmount}`,
    `Total: ${summary.InvoiceTotalAmount}`,
  ]);
}

/**
 * The empty defaults cover lists that the record's type allows to be missing. The blank lines
 * between the three groups stay even when a group has no entries.
 */
function boarderReport(c: Context, state: State, pet: Pet) {
  const { VaccineList = [], TreatmentList = [], TestList = [] } = boarderRecord(state, pet);
  return document(c, 'Health record for boarders and groomers', [
    pet.Name,
    '',
    ...VaccineList.map((item) => `${item.Description}: ${given(item)}`),
    '',
    ...TreatmentList.map((item) => `${item.Medication}: ${given(item)}`),
    '',
    ...TestList.map((test) => `${test.LabTest}: ${test.Evaluation}, ${test.Date}`),
  ]);
}

/**
 * The do-not-give mark wins over the dates. Otherwise the texts from boarderItem are used as they
 * are, so an item with neither date reads "given Never, due N/A".
 */
const given = ({ DateGiven, DateDue, IsDoNotGive }: BoarderItem) =>
  IsDoNotGive ? 'do not give' : `given ${DateGiven}, due ${DateDue}`;

function listReport(c: Context, state: State, pet: Pet, listType = '') {
  const center = recordCenter(state, visitsOf(state, pet));
  const lists: Record<string, [title: string, lines: string[]]> = {
    lab: [
      'Lab test results',
      center.LabResults.map((lab) => `${lab.Date}  ${lab.LabTest}: ${lab.LabResult}`),
    ],
    medication: [
      'Medication history',
      center.MedicationsList.map((item) => `${item.DateGiven}  ${item.Description}`),
    ],
    vaccine: [
      'Vaccine history',
      center.VaccinesList.map((item) => `${item.DateGiven}  ${item.Description}`),
    ],
  };
  // Lower-casing lets "Lab" and "LAB" find the same entry, so the keys above must stay in lower
  // case. A request without a list type ends in the 404.
  const [title, lines] = lists[listType.toLowerCase()] ?? refuse(404, 'There is no such list.');
  return document(c, title, [pet.Name, '', ...lines]);
}

const petName = (state: State, { patientId }: Visit) =>
  state.pets.find(({ PatientGuid }) => PatientGuid === patientId)?.Name;
