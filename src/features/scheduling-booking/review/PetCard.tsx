import { VisitPetCard } from '@/components/appointments/VisitPetCard';
import { CopyText } from '@/components/core/CopyText';
import { getProfileImage } from '@/foundation/rules/scheduledPet';
import { Theme } from '@/foundation/theme/Theme';
import { useAppSelector } from '@/store';
import { petFacts, type VisitPet } from './visitFacts';

const { secondary } = Theme.colors.text;

/** The pet that the visit is for. */
export function PetCard({ visit }: { visit: VisitPet }) {
  const IS_AUTHORIZED = useAppSelector((state) => state.PERSIST_REDUCER.IS_AUTHORIZED);
  const USER_INFO = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO);
  const pet = petFacts(visit, { IS_AUTHORIZED, USER_INFO });
  if (!pet.species) return null;

  return (
    <VisitPetCard
      photo={getProfileImage({ USER_INFO }, visit, 'EverythingLooksOk')}
      pet={visit.PetItem}
    >
      <CopyText size={18} font={Theme.fonts.PoppinsBold} color={Theme.colors.common.blue}>
        {pet.name}
      </CopyText>
      <CopyText size={14} color={secondary}>
        {pet.breed}
      </CopyText>
      <CopyText size={14} color={secondary}>
        {[pet.gender, pet.age].filter(Boolean).join(' · ')}
      </CopyText>
    </VisitPetCard>
  );
}
