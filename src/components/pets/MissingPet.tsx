import { LoadFailure } from '@/components/core/LoadFailure';
import { Placeholder } from '@/components/core/Placeholder';
import { TextView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';
import { useAppSelector } from '@/store';
import { usePetList } from './usePetList';

/** In place of a pet that a message names: it may come with the client's pets, or not be one of them. */
export function MissingPet() {
  const isUnknown = useAppSelector((state) => state.HOME_REDUCER.PetItem === undefined);
  if (!isUnknown) return <ComingPet />;
  return (
    <TextView size={15} color={Theme.colors.text.secondary}>
      We couldn’t find this pet.
    </TextView>
  );
}

/** A push message may open a pet's pages before the client's pets are there. */
function ComingPet() {
  const [pets, loadPets] = usePetList();
  if (pets === 'failed') return <LoadFailure what="pets" onRetry={loadPets} />;
  return <Placeholder height={200} />;
}
