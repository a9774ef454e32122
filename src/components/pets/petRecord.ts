import { formatDate, readDate } from '@/foundation/rules/dates';
import { PetListTexts } from '@/foundation/tables/texts/PetListTexts';
import type { PetItem } from '@/store/home/types';

/** A client's pet or a species: what the lists read of either. */
export type PetRecord = Partial<Omit<PetItem, 'PatientGuid' | 'Identity'>> & {
  PatientGuid?: string | null;
  Identity?: number | null;
};

/** What a press on the record hands back; "N" stands for a record without a key. */
export const getPetKey = ({ PatientGuid, Identity }: PetRecord) =>
  String(PatientGuid || Identity || 'N');

export const getLabel = ({ Identity, LastVisit, Name, Description }: PetRecord) =>
  (Identity && !LastVisit ? Description : Name) ?? '';

/** "Dog", "Guinea Pig": a pet's `Description` is its name. */
export const getSpecies = ({ PatientGuid, PetInformation, Description }: PetRecord) =>
  (PatientGuid ? PetInformation?.SpeciesDescription : Description) ?? '';

/** The second line of a tile without a photo. */
export function getLastSeen({ PatientGuid, LastVisit, Description }: PetRecord) {
  if (LastVisit) return `${PetListTexts.LAST_SEEN} ${formatDate(readDate(LastVisit), 'shortDay')}`;
  if (Description?.toLowerCase() === 'pocket pets') return PetListTexts.POCKET_PET;
  return PatientGuid ? PetListTexts.NO_VIST_DATA : undefined;
}
