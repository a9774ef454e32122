import { useMemo } from 'react';
import { LongColumn } from '@/components/containers/LongColumn';
import { YearSection } from '@/components/timeline/YearSection';
import { hospitalTime } from '@/foundation/rules/appointments';
import type { AppointmentYear, PastAppointment } from '@/store/appointments/types';
import type { PetItem } from '@/store/home/types';
import { TimelineVisit } from './TimelineVisit';

interface HistoryItemProps {
  historyItem: AppointmentYear & { isExpand: boolean };
  /** The year's place in its list. */
  historyItemIndex: number;
  isFirstItem?: boolean;
  isLastItem: boolean;
  PetList: readonly PetItem[];
  onPress: (appointment: PastAppointment) => void;
  testId: string;
}

/** A year of all pets' past visits, the newest first. It opens and closes. */
export const HistoryItem = ({
  historyItem: { Year, isExpand, Appointments },
  historyItemIndex,
  isFirstItem,
  isLastItem,
  testId,
  ...visits
}: HistoryItemProps) => (
  <YearSection
    {...{ isExpand, isFirstItem, isLastItem }}
    year={Year ?? 'Undated'}
    index={historyItemIndex}
    testID={testId}
  >
    <PastVisits {...visits} appointments={Appointments} testID={`${testId}/${historyItemIndex}`} />
  </YearSection>
);

interface PastVisitsProps extends Pick<HistoryItemProps, 'PetList' | 'onPress'> {
  appointments: readonly PastAppointment[];
  testID: string;
}

function PastVisits({ appointments, PetList, onPress, testID }: PastVisitsProps) {
  const visits = useMemo(() => newestFirst(appointments), [appointments]);

  return (
    <LongColumn
      items={visits}
      keyOf={({ AppointmentId }) => AppointmentId}
      heightOf={() => 140}
      renderItem={(visit, index) => (
        <TimelineVisit
          visit={visit}
          pet={PetList.find(({ PatientGuid }) => PatientGuid === visit.PatientId)}
          photo={visit.PetImageUrl || undefined}
          reason={visit.AppointmentReasonText}
          hospital={visit.HospitalShortName}
          isLast={index === visits.length - 1}
          onPress={() => onPress(visit)}
          testID={`${testID}/${index}`}
        />
      )}
    />
  );
}

function newestFirst(appointments: readonly PastAppointment[]) {
  const timeOf = (appointment: PastAppointment) => Number(hospitalTime(appointment) ?? 0);
  return [...appointments].sort((one, other) => timeOf(other) - timeOf(one));
}
