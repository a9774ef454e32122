import { IconAssets } from '@/components/assets';

/** The badge of a hospital in a partner's store, on wheels, or for short visits. */
export const ImgSource = {
  Houndley: IconAssets.ic_houndley_icon,
  Mobile: IconAssets.ic_mobile_icon,
  Express: IconAssets.ic_express_icon,
} as const;
