import { VisitButton } from '@/components/appointments/VisitButton';
import { VisitCard, VisitRow } from '@/components/appointments/VisitCard';
import { VisitKindRow } from '@/components/appointments/VisitKindRow';
import { VisitNotes } from '@/components/appointments/VisitNotes';
import { IconAssets } from '@/components/assets';
import { visitKind } from '@/foundation/rules/appointments';
import { tID } from '@/foundation/theme/scaling';
import type { BookedVisit } from '@/store/booking/types';
import { slotFacts } from '../review/visitFacts';

interface VisitFactsCardProps {
  visit: BookedVisit;
  /** In place of a vet who is not known yet. */
  nextVet: string;
  /** Missing for a visit that doesn't take place. */
  onAddToCalendar?: () => void;
}

/** When, with whom and why the pet comes. */
export function VisitFactsCard({ visit, nextVet, onAddToCalendar }: VisitFactsCardProps) {
  const { SELECTED_SLOT: slot, VISIT_TYPE, REASONS } = visit;
  const { day, time, vet } = slotFacts(slot, nextVet);
  const { reasonsForVisit, notes } = REASONS.SELECTED_REASON ?? {};

  return (
    <VisitCard>
      <VisitRow icon={IconAssets.calendar} iconLabel={day} text={day} spoken={`Date ${day}`} />
      <VisitRow
        icon={IconAssets.ic_clock_appointments}
        iconLabel={time}
        text={time}
        spoken={`Time ${time}`}
        copied={slot.AppointmentDisplayTime}
      />
      <VisitRow
        icon={IconAssets.ic_doctor_appointment}
        iconLabel={vet}
        text={vet}
        spoken={`Veterinarian ${vet}`}
      />
      <VisitKindRow
        visit={slot}
        accessibilityLabel={`Visit type ${visitKind(slot)} Info button available.`}
      />
      <VisitRow
        icon={IconAssets.plusboxIcon}
        iconLabel="Appointment reason"
        text={VISIT_TYPE.Text}
        spoken={`Appointment reason. ${VISIT_TYPE.Text}`}
      />
      {reasonsForVisit?.map(({ Text }) => (
        <VisitRow key={Text} icon={IconAssets.plusIcons} iconLabel={Text} text={Text} />
      ))}
      <VisitNotes notes={notes} />
      {onAddToCalendar && (
        <VisitButton
          type="buttonWithBlueIcon"
          title="Add to calendar"
          iconSrc={IconAssets.AddToCalendar}
          accessibilityHint="Opens calendar to save appointment."
          testID={tID('schedule/steps/youareallset/add-to-calendar-btn')}
          onPress={onAddToCalendar}
        />
      )}
    </VisitCard>
  );
}
