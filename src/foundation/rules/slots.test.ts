/*
 * Checks how free visit times become day records, how open spans are cut into slots on the device,
 * how held days are searched, and how opening hours read. Builder functions make spans, doctors
 * and days, and the cases compare mostly display texts, dates and indexes. Expected instants come
 * from local `Date` calls instead of fixed numbers, because the code reads a hospital's wall clock
 * as device time. Cutting spans depends on the present moment, so that group runs on a fake clock.
 */
import type { AppointmentSlot, DaySlots, HospitalRecord, OpenSpan } from '@/store/hospitals/types';
import { formatDate } from './dates';
import { getDateWiseSlots, getSlotsWithDoctors } from './slotDays';
import {
  chkNxtAvailDte,
  filterSlots,
  getFormattedHours,
  nextAvailability,
  processHospitalData,
  sortDoctorsSlots,
} from './slots';
import { chunkTimeSlots } from './unlinked/chunkTimeSlots';

/**
 * Defaults to an in-room span that isn't kept for dental visits, the kind that `chunkTimeSlots`
 * accepts when `dropOff` is false. A case names only the flags in which it differs.
 */
const span = (start: string, end: string, more?: Partial<OpenSpan>): OpenSpan => ({
  StartTimeISO: start,
  EndTimeISO: end,
  HospitalTimezoneOffset: '-08:00',
  IsDropOff: false,
  CanScheduleDentalsOnly: false,
  ...more,
});

const doctor = (
  DoctorId: number,
  spans: OpenSpan[],
  DoctorDisplayName: string | null = 'Dr.Berg',
) => ({
  DoctorId,
  DoctorDisplayName,
  AppointmentSlots: spans,
});

const times = (slots: AppointmentSlot[] = []) => slots.map((slot) => slot.AppointmentDisplayTime);

describe('day records', () => {
  // Both end dates count: March 4 to May 3 is 60 days apart, hence 61 records. The two unreadable
  // spans are skipped without costing the doctor the 9:00 and 12:00 times.
  test('list every doctor on each of 61 days', () => {
    const days = getDateWiseSlots(
      [
        doctor(1, [
          span('2027-03-04T09:00:00', '2027-03-04T09:30:00'),
          span('2027-03-04T12:00:00', '2027-03-04T12:30:00', { IsDropOff: true }),
          span('not a time', ''),
          // @ts-expect-error -- the services may leave out a start
          span(null, '2027-03-04T15:00:00'),
        ]),
        doctor(2, [span('2027-03-05T13:15:00', '2027-03-05T13:45:00')]),
      ],
      '2027-03-04',
      '2027-05-03',
    );
    expect(days).toHaveLength(61);
    expect(days[60].date).toBe('2027-05-03');
    // The second doctor has no time on March 4 but still stands in that day, with an empty list.
    // The drop-off span at noon is kept, as day records hold both kinds.
    expect(days[0].doctorSlots.map((entry) => times(entry.AppointmentSlots))).toEqual([
      ['9:00 a.m.', '12:00 p.m.'],
      [],
    ]);
    expect(days[1].doctorSlots[1]).toMatchObject({
      DoctorLastName: 'Dr.Berg',
      AppointmentSlots: [{ AppointmentDisplayTime: '1:15 p.m.', IsStandard: true }],
    });
  });

  // The clocks change on March 14 in America, on March 28 in Europe, on April 30 at midnight in Cairo.
  test.each(['2027-03-13', '2027-03-14', '2027-03-28', '2027-04-30'])(
    'keep the wall clock of the hospital on %s',
    (date) => {
      // On a day of 23 or 25 hours, midnight plus nine hours isn't nine o'clock: where clocks go
      // forward at 2 a.m., it would be 10 a.m. The reader must therefore ask the calendar for each
      // time on such days. Which of the dates is affected depends on the device's time zone.
      const [day] = getDateWiseSlots(
        [doctor(1, [span(`${date}T09:00:00`, `${date}T09:30:00`)])],
        date,
        date,
      );
      const [slot] = day.doctorSlots[0].AppointmentSlots;
      expect(slot.AppointmentStartTimeUnix).toBe(new Date(`${date}T09:00:00`).getTime());
      expect(formatDate(slot.AppointmentEndTimeUnix, 'isoTime')).toBe(`${date}T09:30:00`);
    },
  );

  // Groups stand in the order in which their time is first met, not by the clock: doctor 1 brings
  // 9:00 before doctor 2 brings 8:00. The 9:00 group then collects both doctors.
  test('are grouped by the time shown', () => {
    const nine = span('2027-03-04T09:00:00', '2027-03-04T09:30:00');
    const eight = span('2027-03-04T08:00:00', '2027-03-04T08:30:00');
    const days = getDateWiseSlots(
      [doctor(1, [nine]), doctor(2, [eight, nine])],
      '2027-03-04',
      '2027-03-04',
    );
    const [grouped] = getSlotsWithDoctors(days);
    expect(
      grouped.slots?.map((group) => [
        group.slotTime,
        group.slotUnix,
        group.appointments.map((appointment) => appointment.Doctor.DoctorId),
      ]),
    ).toEqual([
      ['9:00 a.m.', new Date(2027, 2, 4, 9).getTime(), [1, 2]],
      ['8:00 a.m.', new Date(2027, 2, 4, 8).getTime(), [2]],
    ]);
    // Grouping again changes nothing, since the groups are rebuilt from `doctorSlots` and earlier
    // `slots` are ignored.
    expect(getSlotsWithDoctors([grouped])).toEqual([grouped]);
  });
});

describe('open spans cut by the app itself', () => {
  // Opening hours arrive as instants whose UTC clock shows the hospital's hour. The date in them
  // plays no part, so any day will do.
  const at = (hour: number) => `/Date(${Date.UTC(2020, 0, 1, hour)})/` as const;
  // Sunday has no hours on purpose. The offset is taken from the device, so hospital and device
  // clocks agree on March 4: `getTimezoneOffset` counts minutes behind UTC, so 480 becomes -8.
  const hospital: HospitalRecord = {
    HospitalId: 1,
    TimezoneOffset: -new Date(2027, 2, 4).getTimezoneOffset() / 60,
    ThursdayOpenHour: at(8),
    ThursdayCloseHour: at(18),
    FridayOpenHour: at(8),
    FridayCloseHour: at(18),
    SaturdayOpenHour: at(8),
    SaturdayCloseHour: at(12),
  };
  const cut = (spans: OpenSpan[], dropOff = false, visitTypeId = 1, reason = 5) => {
    const days = chunkTimeSlots(
      [doctor(1, spans)],
      '2027-03-04',
      '2027-05-03',
      hospital,
      visitTypeId,
      dropOff,
      30,
      {
        REASONS: { SELECTED_REASON: { reasonsForVisit: [{ AppointmentReasonId: reason }] } },
      } as never,
    );
    // One day fewer than in the day records above, because `chunkTimeSlots` leaves out the end
    // date.
    expect(days).toHaveLength(60);
    return days
      .filter((day) => day.doctorSlots.length > 0)
      .map((day) => [day.date, ...times(day.doctorSlots[0].AppointmentSlots)].join(' | '));
  };

  // 9:20 lies between two half hours, so the 15 minutes of notice end at 9:35: the 9:30 slot is
  // lost and the 10:00 one stays.
  beforeEach(() => jest.useFakeTimers({ now: new Date(2027, 2, 4, 9, 20) }));
  afterEach(() => jest.useRealTimers());

  // The cuts are bound, not called, because the table is built before `beforeEach` sets the clock.
  // With closing at 12:00 on Saturday, 11:30 is the last start; for visit type 3 the limit moves
  // to 10:00, which leaves only 9:30.
  test.each([
    [
      'aligned to half hours',
      cut.bind(null, [span('2027-03-05T08:15:00', '2027-03-05T11:45:00')]),
      ['2027-03-05 | 8:30 a.m. | 9 a.m. | 9:30 a.m. | 10 a.m. | 10:30 a.m. | 11 a.m.'],
    ],
    [
      'not within 15 minutes from now',
      cut.bind(null, [span('2027-03-04T09:00:00', '2027-03-04T10:30:00')]),
      ['2027-03-04 | 10 a.m.'],
    ],
    [
      'not after closing, nor on a day without hours',
      cut.bind(null, [
        span('2027-03-06T11:30:00', '2027-03-06T13:00:00'),
        span('2027-03-07T09:00:00', '2027-03-07T10:00:00'),
      ]),
      ['2027-03-06 | 11:30 a.m.'],
    ],
    [
      'two hours before closing for an illness',
      cut.bind(null, [span('2027-03-06T09:30:00', '2027-03-06T11:00:00')], false, 3),
      ['2027-03-06 | 9:30 a.m.'],
    ],
    [
      'only the wanted kind, and none kept for dental visits',
      cut.bind(null, [
        span('2027-03-05T09:00:00', '2027-03-05T09:30:00', { IsDropOff: true }),
        span('2027-03-05T10:00:00', '2027-03-05T10:30:00', { CanScheduleDentalsOnly: true }),
      ]),
      [],
    ],
  ])('are offered %s', (_, offered, expected) => expect(offered()).toEqual(expected));

  // Opening at 8:00 plus two hours gives a limit of 10:00, so 9:30 is the last start. March 5
  // isn't checked: its notice ends at 10:20, so the doctor stays there without times.
  test('are offered for drop-off a day ahead, until two hours after opening', () => {
    const dropOffs = ['04', '05', '06'].map((day) =>
      span(`2027-03-${day}T08:00:00`, `2027-03-${day}T11:00:00`, { IsDropOff: true }),
    );
    const offered = cut(dropOffs, true);
    expect(offered).not.toContainEqual(expect.stringContaining('2027-03-04'));
    expect(offered).toContain('2027-03-06 | 8 a.m. | 8:30 a.m. | 9 a.m. | 9:30 a.m.');
  });
});

describe('held days', () => {
  const day = (date: string, slots: Partial<AppointmentSlot>[] = []): DaySlots => ({
    date,
    doctorSlots: [{ DoctorId: 1, AppointmentSlots: slots as AppointmentSlot[] }],
  });

  // An empty object is enough for a slot, since only the number of slots matters. The second case
  // also holds an earlier day, March 2, which must not win although it has a time.
  test.each([
    ['the selected day is no candidate', [day('2027-03-04', [{}])], -1],
    [
      'the selected day stands first',
      [day('2027-03-04'), day('2027-03-02', [{}]), day('2027-03-06', [{}])],
      2,
    ],
    ['60 days ahead', [day('2027-05-03', [{}])], 0],
    ['61 days ahead', [day('2027-05-04', [{}])], -1],
    ['no days', [], -1],
  ])('next availability: %s', (_, days, expected) =>
    expect(nextAvailability(days, '2027-03-04')).toBe(expected),
  );

  // Flag 0 returns the date without a search. With flag 1 and nothing found, the index -1 picks no
  // day, and the date itself comes back.
  test('the next date is asked for only when the first day has none', () => {
    const state = { SELECTED_APPOINTMENT_DATE: '2027-03-04' };
    const days = [day('2027-03-04'), day('2027-03-06', [{}])];
    expect(chkNxtAvailDte('2027-03-04', 0, state, days)).toBe('2027-03-04');
    expect(chkNxtAvailDte('2027-03-04', 1, state, days)).toBe('2027-03-06');
    expect(chkNxtAvailDte('2027-03-04', 1, state, [])).toBe('2027-03-04');
  });

  // An empty name and null both count as unnamed, and each part keeps its order. The day is
  // frozen, so assigning a new list to it would throw.
  test('doctors without a name come last', () => {
    const doctorSlots = ['A', '', 'B', null].map((DoctorDisplayName, DoctorId) => ({
      DoctorId,
      DoctorDisplayName,
      AppointmentSlots: [],
    }));
    const sorted = sortDoctorsSlots(Object.freeze({ date: '2027-03-04', doctorSlots }));
    expect(sorted.doctorSlots.map((entry) => entry.DoctorId)).toEqual([0, 2, 1, 3]);
  });

  // The in-room slot has no `IsDropOff` at all, which must count as false.
  test('a card shows the times of one kind and when the next ones are', () => {
    const [inRoom, dropOff] = [{ AppointmentDisplayTime: '9:00 a.m.' }, { IsDropOff: true }];
    const hospital = {
      HospitalId: 1,
      TimeSlotsForHospital: getSlotsWithDoctors([
        day('2027-03-04', [inRoom, dropOff]),
        day('2027-03-05', [dropOff]),
      ]),
    };
    const inRoomView = filterSlots(hospital, false, '2027-03-04');
    expect(inRoomView).toMatchObject({ HospitalId: 1, IsNextSlotAvailable: false });
    expect(inRoomView.NextAvailableDate).toBeUndefined();
    // The drop-off group has lost its only appointment, so it must vanish from `slots` and not
    // remain as an empty group.
    expect(inRoomView.TimeSlotsForHospital).toEqual(
      getSlotsWithDoctors([day('2027-03-04', [inRoom])]),
    );
    const dropOffView = processHospitalData(hospital, '2027-03-04');
    expect(dropOffView.NextAvailableDate).toBe('2027-03-05');
    expect(dropOffView.TimeSlotsForHospital?.[0].doctorSlots[0].AppointmentSlots).toEqual([
      dropOff,
    ]);
    // A hospital whose times were never loaded stays without a list, which keeps it apart from one
    // with no free times.
    expect(
      filterSlots({ HospitalId: 1 }, false, '2027-03-04').TimeSlotsForHospital,
    ).toBeUndefined();
  });
});

// Digits are read up to the first other character, so the suffix "-0800" doesn't shift 17:30.
// Whole hours are shown without minutes.
test.each([
  [Date.UTC(2020, 0, 1, 12), '12 p.m.'],
  [String(Date.UTC(2020, 0, 1, 0, 30)), '12:30 a.m.'],
  [`${Date.UTC(2020, 0, 1, 17, 30)}-0800`, '5:30 p.m.'],
  ['', ''],
])('the hour %s reads %s', (hour, expected) => expect(getFormattedHours(hour)).toBe(expected));
