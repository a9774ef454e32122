/*
 * Makes hospitals, and days with doctors' free times, for the stories. Dates are counted from
 * today, so the samples don't grow old. The doctors differ on purpose: a long name, none at all,
 * drop-off times, no times.
 */
import { addDays, formatDate } from '@/foundation/rules/dates';
import { getSlotsWithDoctors } from '@/foundation/rules/slotDays';
import type { DaySlots, DoctorSlots, HospitalRecord } from '@/store/hospitals/types';

const minute = 60_000;
export const isoDay = (daysFromToday: number) =>
  formatDate(addDays(new Date(), daysFromToday), 'isoDay');

/**
 * Slots last 30 minutes and follow each other without a break. The `DoctorId` shifts the first
 * one: doctor 1 begins at 8:30, doctor 2 at 9:00. Zero `times` gives an empty list.
 */
const doctor = (
  DoctorId: number,
  DoctorDisplayName: string | null,
  times: number,
  IsDropOff = false,
): DoctorSlots => ({
  DoctorId,
  DoctorDisplayName,
  DoctorFirstName: DoctorDisplayName,
  AppointmentSlots: Array.from({ length: times }, (_, index) => {
    // `setHours` returns milliseconds, so the offset can be added directly.
    const start = new Date().setHours(8, 0, 0, 0) + (index + DoctorId) * 30 * minute;
    return {
      AppointmentStartTimeUnix: start,
      AppointmentEndTimeUnix: start + 30 * minute,
      AppointmentDisplayTime: formatDate(start, 'clock')
        .replace('AM', 'a.m.')
        .replace('PM', 'p.m.'),
      IsDropOff,
      IsStandard: true,
    };
  }),
});

/**
 * With 16 times the third doctor gets a third of them, rounded up: 6. The helper works on a list
 * of days, so the single day is wrapped and taken out again.
 */
export const sampleDay = (daysFromToday: number, times = 16): DaySlots =>
  getSlotsWithDoctors([
    {
      date: isoDay(daysFromToday),
      doctorSlots: [
        doctor(1, 'Dr.Okafor', times),
        doctor(2, 'Dr.Wilhelmina Featherstonehaugh-Montgomery', times),
        doctor(3, null, Math.ceil(times / 3), true),
        doctor(4, 'Dr.Lindqvist', 0),
      ],
    },
  ])[0];

/**
 * `facts` are spread last and win over the defaults.
 */
export const sampleHospital = (facts: Partial<HospitalRecord> = {}): HospitalRecord => ({
  HospitalId: 1201,
  HospitalName: 'Lorvane Midtown',
  StreetAddress1: '1820 Capitol Row',
  City: 'Sacramento',
  State: 'CA',
  Zip: '95816',
  PhoneNumber: '9165551201',
  GoogleMapUrl: 'https://maps.google.com/maps?daddr=1820+Capitol+Row',
  HospitalType: 'Standard',
  Distance: 1.4,
  ...facts,
});

export const longName: Partial<HospitalRecord> = {
  HospitalName: 'Lorvane Pet Hospital at the Rancho Cordova Marketplace and Gardens',
  StreetAddress1: '11020 Coloma Square Shopping Center, Building C, Suite 1400',
  City: 'Rancho Cordova',
};
