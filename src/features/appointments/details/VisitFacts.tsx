import { VisitButton } from '@/components/appointments/VisitButton';
import { VisitCard, VisitRow } from '@/components/appointments/VisitCard';
import { VisitKindRow } from '@/components/appointments/VisitKindRow';
import { VisitNotes } from '@/components/appointments/VisitNotes';
import { IconAssets } from '@/components/assets';
import { LoadFailure } from '@/components/core/LoadFailure';
import { Placeholder } from '@/components/core/Placeholder';
import type { Progress } from '@/components/core/useLoad';
import { cardDate, getDoctorName, visitKind } from '@/foundation/rules/appointments';
import { reasonNames } from '@/foundation/rules/reasons';
import { AppointmentTexts } from '@/foundation/tables/texts/AppointmentTexts';
import { tID } from '@/foundation/theme/scaling';
import { clientNotes } from '@/store/appointments/clientComments';
import type { UpcomingAppointment } from '@/store/appointments/types';

interface VisitFactsProps {
  visit: UpcomingAppointment;
  /** How far the visit's details are: the doctor, the single reasons and the notes. */
  progress: Progress;
  onRetry: () => void;
  onAddToCalendar: () => void;
}

/** When, with whom and why the pet comes. */
export function VisitFacts({ visit, progress, onRetry, onAddToCalendar }: VisitFactsProps) {
  const { ParentReason } = visit;
  const { spoken, time } = cardDate(visit);
  const day = visit.AppointmentDateFormatedString || spoken;
  const { TeamMemberType, DoctorFirstName, DoctorLastName, IsMeridorHospital } = visit;
  const vet = getDoctorName(TeamMemberType, DoctorFirstName, DoctorLastName, IsMeridorHospital);
  const notes = clientNotes(visit);

  return (
    <VisitCard>
      <VisitRow
        icon={IconAssets.calendar}
        iconLabel="Date"
        text={day}
        spoken={`Date ${day}`}
        iconTestID={ICON}
      />
      <VisitRow
        icon={IconAssets.ic_clock_appointments}
        iconLabel="Time"
        text={time}
        spoken={`Time ${time}`}
        iconTestID={ICON}
      />
      {progress === 'loading' && <Placeholder height={24} />}
      {progress === 'loaded' && (
        <VisitRow
          icon={IconAssets.ic_doctor_appointment}
          iconLabel="Veterinarian"
          text={vet}
          spoken={`Veterinarian ${vet}`}
          iconTestID={ICON}
        />
      )}
      <VisitKindRow
        visit={visit}
        accessibilityLabel={`Visit type ${visitKind(visit)}`}
        infoTestID="/toggleHide-img"
        closeTestID="continueButton-btn"
      />
      {!!ParentReason && (
        <VisitRow
          icon={IconAssets.plusboxIcon}
          iconLabel="Appointment reason"
          text={ParentReason}
          spoken={`Appointment reason. ${ParentReason}`}
          iconTestID={ICON}
        />
      )}
      {reasonNames(visit.Reasons || visit.ReasonDescription).map((name, index) => (
        <VisitRow
          key={index}
          icon={IconAssets.plusIcons}
          iconLabel={name}
          text={name}
          testID={`schedule/aeverythinglookok/screen/reason-${index}`}
          iconTestID={`login/guest-mpin-img-${index}`}
        />
      ))}
      {progress === 'failed' && (
        <LoadFailure
          what="appointment details"
          message={AppointmentTexts.DETAILS_MISSING}
          onRetry={onRetry}
        />
      )}
      {!!notes && <VisitNotes notes={notes} iconTestID={ICON} />}
      <VisitButton
        type="buttonWithBlueIcon"
        title="Add to calendar"
        iconSrc={IconAssets.AddToCalendar}
        accessibilityHint="Opens calendar to save appointment."
        testID={tID('myschedule/appt-details/add-to-calendar-btn')}
        onPress={onAddToCalendar}
      />
    </VisitCard>
  );
}

const ICON = 'appointment-icon';
