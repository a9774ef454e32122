/*
 * Shows cards of coming visits and the list of past ones, grouped by year. Each coming visit
 * starts from a common record and changes a few facts. Start times are reckoned from the moment
 * the module loads, so a visit "in ten minutes" is that only on a freshly loaded page.
 */
import { HistoryItem } from '@/components/appointments/HistoryItem';
import { LRVAppointCards } from '@/components/appointments/LRVAppointCards';
import type { PastAppointment, UpcomingAppointment } from '@/store/appointments/types';
import { longName, sampleHospital } from '../sampleHospitals';

const minute = 60_000;
const ignore = () => undefined;

/**
 * `startsIn` counts minutes and goes into the `/Date(milliseconds)/` text. `AppointmentTime` stays
 * fixed unless `more` replaces it.
 */
const visit = (startsIn: number, more: Partial<UpcomingAppointment>): UpcomingAppointment => ({
  AppointmentId: '1',
  AppointmentTime: '2027-03-04T09:00:00',
  AppointmentTimeUtc: `/Date(${Date.now() + startsIn * minute})/`,
  PatientName: 'Biscuit',
  ParentReason: 'Comprehensive exam',
  IsMeridorHospital: true,
  AppointmentStatusCode: 1,
  Hospital: sampleHospital({ HospitalName: 'Lorvane Midtown' }),
  ...more,
});

/**
 * The first two differ only in their start, 10 against 60 minutes ahead. The last one is 60 * 24 *
 * 30 = 43,200 minutes away, which is 30 days.
 */
const visits = [
  visit(10, { VisitModeID: 2 }),
  visit(60, { VisitModeID: 2 }),
  visit(60, { AppointmentStatusCode: 2 }),
  visit(60, { PatientName: 'Sir Barksalot the Third of Willowbrook', IsDropOff: true }),
  visit(60 * 24 * 30, { PatientName: 'Donaudampfschifffahrt', Hospital: sampleHospital(longName) }),
];

/**
 * The visits share one `AppointmentId`, so the index has to be the key.
 */
export const ComingUp = () =>
  visits.map((appointment, index) => (
    <LRVAppointCards
      key={index}
      appointment={appointment}
      isLastItem={index === visits.length - 1}
      onPress={ignore}
      onConfirmAppointment={ignore}
      onPressJoinBtn={ignore}
    />
  ));

const pastVisit = (AppointmentId: string, AppointmentTime: string): PastAppointment => ({
  AppointmentId,
  AppointmentTime,
  PatientName: 'Mochi',
  AppointmentReasonText: 'Vaccination needed',
  HospitalShortName: 'Midtown',
});

/**
 * The first year is open, the second closed. The visits' dates are put together from the year, so
 * they fit the group they stand in.
 */
export const PastYears = () =>
  [2026, 2025].map((Year, index) => (
    <HistoryItem
      key={Year}
      historyItem={{
        Year,
        isExpand: index === 0,
        Appointments: [
          pastVisit('1', `${Year}-03-04T09:00:00`),
          pastVisit('2', `${Year}-11-28T13:30:00`),
        ],
      }}
      historyItemIndex={index}
      isLastItem={index === 1}
      PetList={[]}
      onPress={ignore}
      testId="history/appointments"
    />
  ));
