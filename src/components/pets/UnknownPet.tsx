import { TextView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';

/** Stands on the pages of a pet that a message names and the client doesn't have. */
export const UnknownPet = () => (
  <TextView size={15} color={Theme.colors.text.secondary}>
    We couldn’t find this pet.
  </TextView>
);
