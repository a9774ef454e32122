import { IconAssets, ImageAssets } from '@/components/assets';

const pictures = [
  ImageAssets.sad_puppy,
  ImageAssets.try_again,
  IconAssets.external_link,
  IconAssets.close_button,
];
/** Holds the loaded pictures, so that the browser doesn't drop them. */
const kept: HTMLImageElement[] = [];

/** Loads beforehand what the app shows when it is offline: then it can load nothing more. */
export function prepareForOffline() {
  import('./screens/NetworkFailure');
  import('./screens/ErrorToast');
  for (const picture of pictures) {
    const image = new window.Image();
    image.src = (picture as unknown as { uri: string }).uri;
    kept.push(image);
  }
}
