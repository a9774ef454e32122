/*
 * Shows the bundled dog picture with no other props set.
 */
import { ImageAssets } from '@/components/assets';
import { LRVPetImage } from '@/components/unlinked/LRVPetImage';

export const Dog = () => <LRVPetImage source={ImageAssets.dog_2} />;
