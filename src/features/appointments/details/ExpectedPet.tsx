import { VisitPet } from '@/components/appointments/VisitPet';
import { LoadFailure } from '@/components/core/LoadFailure';
import { Placeholder } from '@/components/core/Placeholder';
import { usePetList } from '@/components/pets/usePetList';
import type { UpcomingAppointment } from '@/store/appointments/types';
import type { PetItem } from '@/store/home/types';

interface ExpectedPetProps {
  visit: UpcomingAppointment;
  /** As the client's list has it. The hospital may have booked for one that is newer. */
  pet: PetItem | undefined;
}

/** Whom the visit is for. Of a pet that isn't the client's by now, only the visit tells. */
export function ExpectedPet({ visit: { Patient, PatientName }, pet }: ExpectedPetProps) {
  const [pets, loadPets] = usePetList({ lacksOne: !pet });
  if (pets === 'loading') return <Placeholder height={130} />;
  if (pets === 'failed') return <LoadFailure what="pets" onRetry={loadPets} />;
  const name = PatientName ?? '';
  const unknown = { PatientGuid: Patient?.PatientId ?? '', Name: name };
  return <VisitPet pet={pet ?? unknown} name={name} />;
}
