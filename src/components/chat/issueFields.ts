import { getAgeByBirthDate } from '@/foundation/rules/ages';
import type { PetItem } from '@/store/home/types';
import type { HospitalRecord } from '@/store/hospitals/types';
import type { UserProfile } from '@/store/profile/types';

const singleline = (value?: string | null) => ({ type: 'singleline', value: value ?? undefined });
const number = (value?: string) => ({ type: 'number', value });

/** Free with a wellness plan, or paid for each use. */
export type ChatType = 'VWP' | 'CTSA';

/** What the petcare professional sees of the pet, its owner and their hospital. */
export function issueFields(
  pet: PetItem,
  owner: UserProfile | null,
  hospital: HospitalRecord | null,
  chatType?: ChatType,
) {
  const { Species, Gender, Breed, Birthday } = pet.PetInformation ?? {};
  return {
    ...(chatType && { chat_type: { type: 'dropdown', value: chatType } }),
    pet_name: singleline(pet.Name),
    patientid: singleline(pet.PatientGuid),
    clientid: singleline(owner?.ClientID),
    species: singleline(Species),
    sex: singleline(Gender ?? ''),
    breed: singleline(Breed ?? ''),
    pet_age: number(Birthday ? String(getAgeByBirthDate(Birthday)) : ''),
    client_name: singleline(owner?.FirstName),
    hospital_location: singleline(hospital?.City),
    hospitalnumber: number(hospital?.Zip),
    dotcomhospital_number: singleline(hospital?.HospitalNumber),
    accountnumber: singleline(owner?.AccountNumber),
    primaryphonenumber: singleline(owner?.PreferredPhoneNumber),
  };
}
