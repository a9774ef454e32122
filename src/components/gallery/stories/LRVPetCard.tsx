/*
 * Shows the pet card with a breed alone, with an icon, with a bundled photo and with a picture
 * given by uri.
 */
import { IconAssets, ImageAssets } from '@/components/assets';
import { LRVPetCard } from '@/components/pets/LRVPetCard';
import { TextView } from '@/foundation/primitives';

/**
 * In React Native text doesn't shrink within a row by default; flexShrink lets this long name wrap
 * instead of running past the edge.
 */
const name = (
  <TextView size={20} style={{ flexShrink: 1 }}>
    Sir Barksalot the Third of Willowbrook
  </TextView>
);

export const Species = () => <LRVPetCard breed="Rabbit" isRoundedImage description={name} />;
export const Icon = () => <LRVPetCard breed="Dog" source={IconAssets.dogIcon} w={84} h={84} />;
export const Photo = () => (
  <LRVPetCard
    breed="Dog"
    source={ImageAssets.dog_2}
    isRoundedImage
    isShowVWPBadge
    flex-d="row"
    description={name}
  />
);
/**
 * The archived flag and both badge flags are on together, so this story covers how they combine.
 */
export const Archived = () => (
  <LRVPetCard
    breed="Cat"
    source={{ uri: '/gone.png' }}
    isRoundedImage
    isPetArchived
    isShowVWPBadge
    isShownAccessBadge
  />
);
