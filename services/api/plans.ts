/*
 * Answers two plan queries with agreements worked out from the present date, so nothing is stored.
 * A pet with `IsVWP` gets two agreements, the first last paid twelve months before the second;
 * another pet gets an empty list. Payment dates are counted as month offsets and then joined to
 * one fixed day.
 */
import { addDays, addMonths, now, write } from '../dates';
import { type Endpoints, signedIn } from '../endpoint';
import { petAsked } from '../lookups';
import type { State } from '../state';

/** What a wellness plan costs and how long it runs. */
export function plansApi(state: State): Endpoints {
  return {
    'GET WellnessPlanAgreementApi/GetWellnessPlanAgreementsForPatient': signedIn(
      state,
      (c, { client }) =>
        petAsked(state, client, c).IsVWP
          ? [agreement('WPA-097731', lastPayment() - 12), agreement('WPA-118204', lastPayment())]
          : [],
    ),

    'GET WellnessPlanAgreementApi/GetRenewalAndAgreementInformation': signedIn(state, (c) => ({
      AgreementNumber: c.req.query('agreementNumber'),
      RenewalDate: write(addDays(120), 'MM/DD/YYYY'),
      IsAutoRenew: true,
      EnPDFLink: 'documents/plan-terms-en.pdf',
      EsPDFLink: 'documents/plan-terms-es.pdf',
    })),
  };
}

const PAYMENT_DAY = 15;

/**
 * On the 14th this gives -1, last month's payment; from the 15th on it gives 0.
 */
const lastPayment = () => (new Date(now()).getDate() < PAYMENT_DAY ? -1 : 0);

/**
 * The day is joined on without padding, so `PAYMENT_DAY` must keep two digits.
 */
const payment = (month: number) => `${addMonths(month).slice(0, 7)}-${PAYMENT_DAY}T12:00:00Z`;

/** A plan's agreement and payments. `lastPaid` is a month, counted from the present one. */
function agreement(AgreementNumber: string, lastPaid: number) {
  return {
    AgreementNumber,
    WellnessPlanObligations: [
      { StatusCode: 1, DueDate: payment(lastPaid) },
      { StatusCode: 2, DueDate: payment(lastPaid + 1) },
    ],
    LastPaymentDate: payment(lastPaid),
    LastPaymentAmount: 54.95,
    PreferredPaymentDay: String(PAYMENT_DAY),
  };
}
