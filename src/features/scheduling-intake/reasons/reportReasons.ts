import { fireAnalyticEvent } from '@/foundation/analytics';
import type { AnalyticsTag } from '@/foundation/tables/tags';
import type { VisitReason } from '@/store/scheduling/types';

/** By a piece of the reason's text. Illnesses and injuries are reported with their details. */
const tags: Record<string, AnalyticsTag> = {
  Routine: 'client_appt_prevent_Routinevisit_step3',
  Comprehensive: 'client_appt_prevent_comp_step3',
  Vaccination: 'client_appt_prevent_vacc_step3',
  'General health check': 'client_appt_healthcheckup',
  'New pet': 'client_appt_newpet_step3',
  'Changing vet': 'client_appt_changemyvet_step3',
  'Travel health cert': 'client_appt_newpet_healthcert_step3',
};

export function reportReasons(isClient: boolean, chosen: VisitReason[]) {
  if (!isClient) return fireAnalyticEvent('Guest_Appt_Visitreason_Step5');
  for (const [text, tag] of Object.entries(tags)) {
    if (chosen.some((reason) => reason.Text.includes(text))) fireAnalyticEvent(tag);
  }
}
