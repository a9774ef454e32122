import type { ReactNode } from 'react';
import { View } from 'react-native';
import { VisitCard, VisitRow } from '@/components/appointments/VisitCard';
import { VisitSectionTitle } from '@/components/appointments/VisitSectionTitle';
import { IconAssets } from '@/components/assets';
import { Placeholder } from '@/components/core/Placeholder';
import { clockText, formatDate, readDate } from '@/foundation/rules/dates';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';

interface VisitFactsProps {
  date: string | null | undefined;
  /** "10:00 AM", or "09:00 AM". */
  time: string | null | undefined;
  /** What a long press on the time copies, if not the text on the screen. */
  copiedTime?: string;
  doctor: string | null | undefined;
  /** Stands between the doctor and the reason. */
  kind?: ReactNode;
  reason: string | null | undefined;
  /** Begins the ids of the page. */
  testID: string;
  /** Stands below the reason. */
  children?: ReactNode;
}

/** When a visit was, with whom and why. What is unknown is left out. */
export function VisitFacts({
  date,
  time,
  copiedTime,
  doctor,
  kind,
  reason,
  testID,
  children,
}: VisitFactsProps) {
  const iconTestID = `${testID}/app-details-appointment-icon`;

  return (
    <View>
      <FactsTitle testID={testID} />
      <VisitCard>
        {!!date && (
          <VisitRow
            icon={IconAssets.calendar}
            iconLabel="Date icon"
            text={formatDate(readDate(date), 'weekdayAndDate') || date}
            iconTestID={iconTestID}
          />
        )}
        {!!time && (
          <VisitRow
            icon={IconAssets.ic_clock_appointments}
            iconLabel="Time icon"
            text={clockText(time)}
            copied={copiedTime}
            iconTestID={iconTestID}
          />
        )}
        {!!doctor && (
          <VisitRow
            icon={IconAssets.ic_doctor_appointment}
            iconLabel="Doctor icon"
            text={doctor}
            spoken={`Provider. Doctor ${doctor.replace('Dr.', '')}`}
            iconTestID={iconTestID}
          />
        )}
        {kind}
        {!!reason && (
          <VisitRow
            icon={IconAssets.plusboxIcon}
            iconLabel="Reason icon"
            text={reason}
            spoken={`Reason for visit.  ${reason}`}
            iconTestID={iconTestID}
          />
        )}
        {children}
      </VisitCard>
    </View>
  );
}

const FactsTitle = ({ testID }: Pick<VisitFactsProps, 'testID'>) => (
  <VisitSectionTitle copied="Appointment details" testID={`${testID}/app-details-title-lbl`}>
    {CommonTexts.APPOINTMENTDETAILS}
  </VisitSectionTitle>
);

/** Stands for the hospital and the facts while they load. */
export const LoadingVisit = ({ testID }: Pick<VisitFactsProps, 'testID'>) => (
  <>
    <View>
      <VisitSectionTitle copied="Appointment location" testID={`${testID}/location-title-lbl`}>
        Appointment location:
      </VisitSectionTitle>
      <Placeholder height={120} />
    </View>
    <View>
      <FactsTitle testID={testID} />
      <Placeholder height={140} />
    </View>
  </>
);
