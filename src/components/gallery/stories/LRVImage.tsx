import { ImageAssets } from '@/components/assets';
import { LRVImage } from '@/components/core/LRVImage';

export const Sized = () => (
  <LRVImage source={ImageAssets.dog} w={120} resizeMode="contain" accessibilityLabel="A dog" />
);
