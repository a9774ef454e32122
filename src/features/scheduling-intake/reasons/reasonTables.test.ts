import { fireAnalyticEvent } from '@/foundation/analytics';
import { RESCHEDULE_ALLOWED_REASON_ID_LIST } from '@/store/app/visitTypes';
import type { PetItem } from '@/store/home/types';
import {
  mockedComingReasons,
  offeredReasons,
  reasonNWP,
  reasonVWPCompDisable,
  suggestedReasons,
} from './reasonTables';
import { reportReasons } from './reportReasons';

jest.mock('@/foundation/analytics');

const pet = (more: Partial<PetItem> = {}): PetItem => ({
  PatientGuid: '1',
  Name: 'Max',
  LastVisit: '03/05/2026',
  ...more,
});
const exam = { Services: [{ ServiceID: 1, NextAvailableDate: '01/01/2026' }] };
const newPatients =
  'New pet, Changing vet, Vaccination needed, General health check, Travel health cert';
const routine = 'Routine visit for my pet';

test.each<[string, PetItem | null | 'guest', string, Record<number, string>]>([
  ['a guest', 'guest', newPatients, {}],
  ['a pet never seen', pet({ LastVisit: '' }), newPatients, {}],
  ['no pet', null, `${routine}, Vaccination needed`, { 87: routine, 1: 'Vaccination needed' }],
  ['a pet without a plan', pet(), `${routine}, Vaccination needed`, { 87: routine, 2: '' }],
  [
    'a plan that offers the exam',
    pet({ IsVWP: true, PatientSchedulerService: exam }),
    'Comprehensive exam, Vaccination needed',
    { 2: 'Comprehensive exam', 87: '' },
  ],
  [
    'a plan that does not',
    pet({ IsVWP: true }),
    `${routine}, Comprehensive exam, Vaccination needed`,
    { 2: '', 87: routine },
  ],
])('offers %s its reasons, with the suggested one ticked', (_, whose, texts, suggestions) => {
  const offered = whose === 'guest' ? offeredReasons(false, null) : offeredReasons(true, whose);
  const textsOf = (reasons: typeof offered) => reasons.map(({ Text }) => Text).join(', ');
  expect(textsOf(offered)).toBe(`${texts}, Illness, Injury`);
  expect(suggestedReasons(offered, undefined)).toEqual([]);
  for (const [apptType, text] of Object.entries({ 1: undefined, ...suggestions })) {
    if (text !== undefined) {
      expect(textsOf(suggestedReasons(offered, Number(apptType)))).toBe(text);
    }
  }
});

test('each reason has a tag, and its visit may be moved', () => {
  const reasons = [mockedComingReasons, reasonNWP, reasonVWPCompDisable].flat();
  const untagged = reasons.filter((reason) => {
    jest.mocked(fireAnalyticEvent).mockClear();
    reportReasons(true, [reason]);
    return jest.mocked(fireAnalyticEvent).mock.calls.length === 0;
  });
  // The next page asks more about these, and reports them.
  expect(new Set(untagged.map(({ Text }) => Text))).toEqual(new Set(['Illness', 'Injury']));

  const movable: readonly number[] = RESCHEDULE_ALLOWED_REASON_ID_LIST;
  const fixed = reasons.filter((reason) => !movable.includes(reason.AppointmentReasonId));
  expect(fixed.map(({ Text }) => Text)).toEqual([]);
});
