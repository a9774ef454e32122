import { formatDate, readServerDate, utcClock, type ServerDate } from '@/foundation/rules/dates';
import type { HospitalRecord } from './types';

/** The hospital with what its card shows beside name and address. */
export function withStatus(hospital: HospitalRecord): HospitalRecord {
  const HospitalType = hospital.IsExpressClinic ? 'Express' : hospital.HospitalType;
  return {
    ...hospital,
    HospitalType,
    ImageSource: ['Express', 'Mobile', 'Houndley'].includes(HospitalType ?? ''),
    StatusText: getStatusText(hospital),
    StatusImg: getStatusImage(hospital),
  };
}

/** What is new at a hospital, in a line; empty when nothing is, or when its date is missing. */
export function getStatusText(hospital: HospitalRecord): string {
  const { EventStartDate, EventEndDate } = hospital;
  if (hospital.GrandOpening) return datedLine('Grand opening', EventStartDate);
  if (hospital.NewLocation) return 'New location';
  if (hospital.Closing) return datedLine('Closing', EventEndDate);
  if (!hospital.ClosedTemporarily) return '';
  const start = dayOf(EventStartDate);
  const end = dayOf(EventEndDate);
  return start && end
    ? `Closed from ${formatDate(start, 'shortMonth')} ${formatDate(start, 'dayOfMonth')} - ${formatDate(end, 'shortDay')}`
    : '';
}

export function getStatusImage(hospital: HospitalRecord): HospitalRecord['StatusImg'] {
  if (hospital.GrandOpening || hospital.NewLocation) return 'ic_star';
  if (hospital.Closing) return 'ic_warning_fill';
  if (hospital.ClosedTemporarily) return 'ic_warning_outline';
}

function datedLine(event: string, date?: ServerDate | null) {
  const day = dayOf(date);
  return day ? `${event} ${formatDate(day, 'longDay')}` : '';
}

/** The services write these days in UTC. */
function dayOf(date?: ServerDate | null) {
  const instant = readServerDate(date);
  return instant && utcClock(instant);
}
