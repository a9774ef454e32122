import { version } from '@/foundation/identity';
import { formatDate, readDate } from '@/foundation/rules/dates';
import { getGenderCode, getSpeciesIdValue } from '@/foundation/rules/petKinds';
import { platformName } from '@/platform/build';
import type { PersistState } from '../app/persistSlice';
import { REASONS_MARKER } from '../appointments/clientComments';
import type { ScheduleState } from '../scheduling/state';
import type { ContactInfo, SpeciesRecord, VisitReason } from '../scheduling/types';
import type { BookedAppointment, MakeAppointmentRequest } from './types';

export interface Booking {
  /** Both slices as the review showed them. */
  SCHEDULE_REDUCER: ScheduleState;
  PERSIST_REDUCER: PersistState;
  DoctorName: string | undefined;
}

/** What the service is asked to book, or to move; fields without a value are left out. */
export function bookingRequest(booking: Booking, species: SpeciesRecord[]): MakeAppointmentRequest {
  const { SCHEDULE_REDUCER: wizard, PERSIST_REDUCER: signIn } = booking;
  const profile = signIn.USER_PROFILE;
  const shared = {
    HospitalId: wizard.VISIT_HOSPITAL ? Number(wizard.VISIT_HOSPITAL.HospitalId) : undefined,
    ClientLookUp: false,
    DeviceInfo: {
      FromApp: true,
      DeviceType: platformName === 'ios' ? 'iOS' : 'Android',
      AppVersion: version,
    },
    Appointments: [bookedAppointment(booking, species)] as [BookedAppointment],
  };
  return signIn.IS_AUTHORIZED
    ? {
        ...shared,
        ClientFirstName: profile?.FirstName,
        ClientLastName: profile?.LastName,
        ClientPhone: profile?.PreferredPhoneNumber,
        ClientEmail: profile?.Email,
        ClientAccountNumber: profile?.AccountNumber,
        // The visit is the client's also when the profile did not load.
        ClientId: profile?.ClientID ?? signIn.USER_INFO?.ClientGuid,
        AppointmentClientID: wizard.PetItem?.AppointmentClientID,
        EmailOptIn: false,
      }
    : { ...shared, ...guestContact(wizard) };
}

/** What is sent of each field of the guests' contact form. A new field doesn't compile before it stands here. */
function guestContact({ CONTACT_INFO: contact, optinInfo }: ScheduleState) {
  const sent: Record<keyof ContactInfo, Partial<MakeAppointmentRequest>> = {
    firstName: { ClientFirstName: contact.firstName },
    lastName: { ClientLastName: contact.lastName },
    phone: { ClientPhone: contact.phone },
    email: { ClientEmail: contact.email },
    optUpdatesToEmail: { EmailOptIn: optinInfo.emailOptin },
    optConsent: { SMSOptIn: optinInfo.smsOptin, PhoneOptIn: optinInfo.phoneCallOptin },
  };
  return Object.values(sent).reduce((all, each) => ({ ...all, ...each }));
}

function bookedAppointment(
  { SCHEDULE_REDUCER: wizard, PERSIST_REDUCER: signIn, DoctorName }: Booking,
  species: SpeciesRecord[],
): BookedAppointment {
  const { SELECTED_SLOT: slot, VISIT_TYPE: type, MOVED_APPOINTMENT: moved } = wizard;
  const [reason] = wizard.REASONS.SELECTED_REASON?.reasonsForVisit ?? [];
  return {
    SchedulerShiftId: slot.SchedulerShiftId,
    TeamMemberId: slot.DoctorId,
    DoctorName,
    AppointmentServicetype: 0,
    AppintmentEncounterType: 0,
    AppointmentReasonId: reason && String(reason.AppointmentReasonId),
    AppointmentReasonObject: reason && reasonObject(reason),
    AppointmentTypeId: String(type.AppointmentTypeId),
    AppointmentTypeObject: { Text: type.Text, icon: type.icon, Key: type.Key, active: true },
    AppointmentStartTimeUnix: slot.AppointmentStartTimeUnix / 1000,
    AppointmentEndTimeUnix: slot.AppointmentEndTimeUnix / 1000,
    AppointmentStartTimeIso: formatDate(slot.AppointmentStartTimeUnix, 'isoTime'),
    AppointmentEndTimeIso: formatDate(slot.AppointmentEndTimeUnix, 'isoTime'),
    HospitalTimezoneOffset: slot.HospitalTimezoneOffset?.replace(/\s/g, ''),
    HospitalTimezoneInfoId: slot.HospitalTimezoneInfoId,
    IsDropOff: slot.IsDropOff,
    ClientComments: clientComments(wizard, signIn.IS_AUTHORIZED),
    PatientSpeciesId: getSpeciesIdValue(signIn, wizard, speciesIdFrom(species)),
    ...(signIn.IS_AUTHORIZED ? clientPet(wizard) : guestPet(wizard)),
    // These belong to the appointment that is being moved; a new one must not inherit them.
    AppointmentId: wizard.isReschedule ? wizard.AppointmentId : '',
    ...(wizard.isReschedule && {
      FurtherDescription: moved.FurtherDescription,
      Comments: moved.Comments,
    }),
  };
}

function reasonObject(reason: VisitReason) {
  return {
    PetTypeKey: reason.PetTypeKey,
    TypeKey: reason.TypeKey,
    ApptTypeId: String(reason.ApptTypeId),
    Text: reason.Text,
    Value: String(reason.Value),
    Duration: 30,
    active: reason.active,
  };
}

function clientPet({ PetItem: pet }: ScheduleState) {
  return {
    PatientId: pet?.PatientGuid,
    PatientName: pet?.Name,
    PatientSexCode: sexCodes[pet?.PetInformation?.Gender ?? ''],
    PatientDateOfBirth: birthday(pet?.Birthday),
    AppointmentPatientID: pet?.AppointmentPatientID,
    OwningHospitalId: pet?.PetInformation?.OwningHospital?.HospitalId,
  };
}

function guestPet({ ABOUT_PET: { MORE: pet } }: ScheduleState) {
  return {
    PatientName: pet.name,
    PatientSexCode: getGenderCode(pet),
    PatientDateOfBirth: birthday(pet.petBirthday),
  };
}

const sexCodes: Partial<Record<string, string>> = {
  'Neutered Male': 'MN',
  Male: 'M',
  'Spayed Female': 'FS',
  Female: 'F',
  Unsure: 'UN',
};

const birthday = (date: string | null | undefined) =>
  formatDate(readDate(date), 'isoDay') || undefined;

const speciesIdFrom = (species: SpeciesRecord[]) => (key: string | null | undefined) =>
  species.find(({ SpeciesKey }) => SpeciesKey.toLowerCase() === key?.toLowerCase())?.Identity;

/** The client's words and the reasons in one text; a guest's begins with what is known of the pet. */
function clientComments({ ABOUT_PET, REASONS }: ScheduleState, isClient: boolean) {
  const { petBirthday = '', color = '', weight } = ABOUT_PET.MORE;
  const pet = `DOB: ${petBirthday}, PetColor: ${color}, Weight: ${weight} lbs, Notes:`;
  const { notes, reasonsForVisit = [] } = REASONS.SELECTED_REASON ?? {};
  const reasons = reasonsForVisit.map(({ Text }) => Text).join(',');
  return `${isClient ? '' : pet}${notes ? `${notes}\n` : ''}${REASONS_MARKER}${reasons}`;
}
