import { VisitPet } from '@/components/appointments/VisitPet';
import { LoadFailure } from '@/components/core/LoadFailure';
import { Placeholder } from '@/components/core/Placeholder';
import { usePetList } from '@/components/pets/usePetList';
import type { UpcomingAppointment } from '@/store/appointments/types';
import type { PetItem } from '@/store/home/types';

interface ExpectedPetProps {
  visit: UpcomingAppointment;
  /** From the client's list of pets, which may lack a pet that the hospital has just added. */
  pet: PetItem | undefined;
}

/** The pet that the visit is for. When the client no longer has it, only its name is known, from the visit. */
export function ExpectedPet({ visit: { Patient, PatientName }, pet }: ExpectedPetProps) {
  const [pets, loadPets] = usePetList({ lacksOne: !pet });
  if (pets === 'loading') return <Placeholder height={130} />;
  if (pets === 'failed') return <LoadFailure what="pets" onRetry={loadPets} />;
  const name = PatientName ?? '';
  const unknown = { PatientGuid: Patient?.PatientId ?? '', Name: name };
  return <VisitPet pet={pet ?? unknown} name={name} />;
}
