import { getDateWiseSlots, getSlotsWithDoctors } from '@/foundation/rules/slotDays';
import type { DoctorAvailability } from '@/store/hospitals/types';

const hospitals = 6;
const doctors = 8;
const days = 60;
const slotsADay = 16;

const two = (value: number) => String(value).padStart(2, '0');

/** What the slot service answers for one hospital. */
function reply(hospital: number) {
  const day = (index: number) => new Date(Date.UTC(2027, 1, 1 + index)).toISOString().slice(0, 10);
  const time = (slot: number) => `${two(8 + Math.floor(slot / 2))}:${slot % 2 ? '30' : '00'}:00`;
  return Array.from({ length: doctors }, (_, doctor): DoctorAvailability => ({
    DoctorId: hospital * 100 + doctor,
    DoctorFirstName: 'Alexandra',
    DoctorDisplayName: doctor ? `Dr.Alexandra Berg ${doctor}` : null,
    ImageUrl: `DoctorImages/${doctor}.png`,
    AppointmentSlots: Array.from({ length: days * slotsADay }, (_, index) => {
      const date = day(Math.floor(index / slotsADay));
      const slot = index % slotsADay;
      return {
        StartTimeISO: `${date}T${time(slot)}`,
        EndTimeISO: `${date}T${time(slot + 1)}`,
        HospitalTimezoneOffset: '-08:00',
        HospitalTimezoneInfoId: 5,
        SchedulerShiftId: 700_000 + index,
        IsDropOff: slot % 4 === 0,
        CanScheduleDentalsOnly: false,
      };
    }),
  }));
}

function fastest(work: () => void) {
  const times = Array.from({ length: 15 }, () => {
    const start = performance.now();
    work();
    return performance.now() - start;
  });
  return Math.min(...times);
}

/** Building the day records of 46,080 slots, against `JSON.parse` of the replies that hold them. */
export function slotsRatio() {
  const texts = Array.from({ length: hospitals }, (_, hospital) => JSON.stringify(reply(hospital)));
  const replies = texts.map((text): DoctorAvailability[] => JSON.parse(text));
  const parsing = fastest(() => texts.forEach((text) => JSON.parse(text)));
  const building = fastest(() =>
    replies.forEach((list) =>
      getSlotsWithDoctors(getDateWiseSlots(list, '2027-02-01', '2027-04-02')),
    ),
  );
  return building / parsing;
}

if (require.main === module) {
  console.log(
    `day records of a large slot reply: ${slotsRatio().toFixed(2)} × JSON.parse (at most 3)`,
  );
}
