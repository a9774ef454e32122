/*
 * Runs the exam, validity and chat plan rules with the clock held at 15:00 on March 10, 2027. The
 * dates in the cases are chosen around that afternoon, which tells rules that count calendar days
 * from those that compare the exact moment.
 */
import type { PatientSchedulerService, PetItem } from '@/store/home/types';
import { getCareTalkNowPlanInfo, getComprehensiveExamDisableStatus, isVWPPlanValid } from './plans';

const pet = (more: Partial<PetItem>): PetItem => ({ PatientGuid: '1', Name: 'Max', ...more });

beforeEach(() => jest.useFakeTimers({ now: new Date('2027-03-10T15:00:00') }));
afterEach(() => jest.useRealTimers());

const exam = (NextAvailableDate?: string, LastProvidedDate?: string) => ({
  Services: [{ ServiceID: 1, NextAvailableDate, LastProvidedDate }],
});

// The boolean is the expected disabled state. An exam never given skips the wait for its next
// date, but not the check of the plan's end; a renewing plan passes that check though its date is
// over.
test.each<[string, boolean, PatientSchedulerService | null]>([
  ['no plan', true, null],
  ['a plan without the exam', true, { Services: [{ ServiceID: 2 }] }],
  ['no next date', true, exam()],
  ['never given', false, { ...exam('03/01/2027'), VWPExpirationDate: '03/10/2027' }],
  ['plan over yesterday', true, { ...exam('03/01/2027'), VWPExpirationDate: '03/09/2027' }],
  [
    'plan over, but renewed, and never given',
    false,
    { ...exam('03/01/2027'), VWPExpirationDate: '02/10/2027', IsAutoRenewal: true },
  ],
  [
    'free again today',
    false,
    { ...exam('03/10/2027', '09/10/2026'), VWPExpirationDate: '05/01/2027' },
  ],
  [
    'free again tomorrow',
    true,
    { ...exam('03/11/2027', '09/10/2026'), VWPExpirationDate: '05/01/2027' },
  ],
  ['free again, plan without an end', false, exam('03/01/2027', '09/10/2026')],
])('the exam of a plan: %s', (_, isDisabled, PatientSchedulerService) =>
  expect(getComprehensiveExamDisableStatus(pet({ PatientSchedulerService }))).toBe(isDisabled),
);

test('a plan is valid until the evening of its last day', () => {
  const until = (VWPExpirationDate: string) =>
    isVWPPlanValid(pet({ PatientSchedulerService: { VWPExpirationDate } }));
  expect([until('03/10/2027'), until('03/09/2027'), until('')]).toEqual([true, false, false]);
});

test('chat plans that still run are listed, the newest first', () => {
  const order = (CareTalkType: string, StartDate: string, EndDate: string) => ({
    CareTalkType,
    StartDate,
    EndDate,
    Patients: [{ PatientName: 'Max' }, { PatientName: 'Tom' }],
    Price: '$9',
  });
  // The last order counts as over by 15:00 on its end date, March 10, while a wellness plan would
  // last all that day.
  const Orders = [
    order('Single', 'March 01, 2027', 'March 20, 2027'),
    order('Family', 'February 9, 2027', 'March 30, 2027'),
    order('single', 'February 1, 2027', 'March 10, 2027'),
  ];
  // Family orders are collected first, so this order comes from the start dates: March 1 before
  // February 9.
  expect(getCareTalkNowPlanInfo([pet({ Orders })])).toEqual([
    {
      Type: 'Single',
      StartDate: 'Mar 1, 2027',
      Expiration: 'Mar 20, 2027',
      Pets: 'Max',
      TotalAmount: '$9',
    },
    expect.objectContaining({ Type: 'Family', StartDate: 'Feb 9, 2027', Pets: 'Max, Tom' }),
  ]);
  // With only the ended order left, the answer is null, not an empty list.
  expect(getCareTalkNowPlanInfo([pet({ Orders: Orders.slice(2) })])).toBeNull();
  expect(getCareTalkNowPlanInfo([])).toBeNull();
});
