import { ImageAssets } from '@/components/assets';
import { LRVPetImage } from '@/components/pets/LRVPetImage';

export const Dog = () => <LRVPetImage source={ImageAssets.dog_2} />;
