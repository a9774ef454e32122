import { MY_PET_TEXTS } from '@/foundation/tables/texts/MY_PET_TEXTS';
import type { PatientSchedulerService } from '../home/types';
import { noPayment } from './slice';
import type { PaymentDetails, RenewalInfo, WellnessAgreement } from './types';

/** What the plan costs and when it ends; without the renewal's answer, what the pet's record says. */
export function readPaymentDetails(
  agreement: WellnessAgreement,
  renewal: RenewalInfo | undefined,
  plan: PatientSchedulerService | null | undefined,
): PaymentDetails {
  const planEnd = plan?.VWPExpirationDate ?? '';
  const payments = {
    last_payment: agreement.LastPaymentDate ?? '',
    amount_of_last_payment: amountText(agreement.LastPaymentAmount),
    preferred_payment_day: agreement.PreferredPaymentDay ?? '',
  };
  if (!renewal) {
    const auto_renewal = plan?.IsAutoRenewal ?? undefined;
    return { ...noPayment, ...payments, renewal_date: planEnd, auto_renewal };
  }
  const next = agreement.WellnessPlanObligations?.find(({ StatusCode }) => StatusCode === 2);
  return {
    ...payments,
    renewal_date: renewal.AgreementNumber === null ? planEnd : (renewal.RenewalDate ?? ''),
    renewal_status: renewal.IsAutoRenew ?? '',
    next_payment: next?.DueDate ?? '',
    auto_renewal: renewal.IsAutoRenew ?? undefined,
    EnPDFLink: renewal.EnPDFLink ?? '',
    EsPDFLink: renewal.EsPDFLink ?? '',
  };
}

function amountText(amount: string | number | null | undefined) {
  const dollars = parseFloat(String(amount).replace(/[$,]/g, ''));
  return isNaN(dollars) ? '' : MY_PET_TEXTS.CURRENCY + dollars.toFixed(2);
}
