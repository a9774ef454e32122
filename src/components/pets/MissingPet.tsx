import { LoadFailure } from '@/components/core/LoadFailure';
import { Placeholder } from '@/components/core/Placeholder';
import { TextView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';
import { usePetList } from './usePetList';

/**
 * In place of a pet that a message names. It may come with the client's pets, be newer than their list, or
 * not be one of them.
 */
export function MissingPet() {
  const [pets, loadPets] = usePetList({ lacksOne: true });
  if (pets === 'failed') return <LoadFailure what="pets" onRetry={loadPets} />;
  if (pets === 'loading') return <Placeholder height={200} />;
  return (
    <TextView size={15} color={Theme.colors.text.secondary}>
      We couldn’t find this pet.
    </TextView>
  );
}
