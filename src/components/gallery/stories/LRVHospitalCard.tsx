/*
 * Shows one hospital card in its different states. Each story hands a few facts to sampleHospital
 * for the record, and some add props of the view itself, all through the card helper.
 */
import type { ComponentProps } from 'react';
import { LRVHospitalListView } from '@/components/hospitals/LRVHospitalListView';
import type { HospitalRecord } from '@/store/hospitals/types';
import { isoDay, longName, sampleDay, sampleHospital } from '../sampleHospitals';

/**
 * The extra props are spread last, so a story can replace even the data, the test id or the
 * handler set here.
 */
const card = (
  facts: Partial<HospitalRecord>,
  more?: Partial<ComponentProps<typeof LRVHospitalListView>>,
) => (
  <LRVHospitalListView
    data={sampleHospital(facts)}
    testId="card"
    onTimeSlotsClick={() => undefined}
    {...more}
  />
);

export const ManyTimes = () => card({ TimeSlotsForHospital: [sampleDay(0)] });

export const OneTimeAndALongName = () =>
  card({ ...longName, TimeSlotsForHospital: [sampleDay(0, 1)] }, { isLoggedInUser: true });

export const Loading = () => card({ isSlotLoading: true });

export const NextAvailable = () =>
  card({
    TimeSlotsForHospital: [sampleDay(0, 0)],
    IsNextSlotAvailable: true,
    NextAvailableDate: isoDay(2),
  });

/**
 * Passes the same day as NextAvailable but without the flag and the date, so the two stories
 * differ only in those two fields.
 */
export const NoTimes = () => card({ TimeSlotsForHospital: [sampleDay(0, 0)] });

export const ClosedTemporarily = () =>
  card({
    StatusText: 'Closed from Mar 4 - Mar 22, 2027',
    StatusImg: 'ic_warning_outline',
    PhoneNumber: null,
  });

/**
 * Facts about the hospital go in the first argument; the login state and the preferred id belong
 * to the viewer and go in the second.
 */
export const Partner = () =>
  card(
    {
      HospitalType: 'Houndley',
      StatusText: 'Grand opening March 4, 2027',
      StatusImg: 'ic_star',
      TimeSlotsForHospital: [sampleDay(0, 3)],
    },
    { isLoggedInUser: true, prefferredID: 1201 },
  );

export const Express = () => card({ HospitalType: 'Express', isSlotLoading: true });
