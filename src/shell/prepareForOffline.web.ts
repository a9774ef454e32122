import { IconAssets, ImageAssets } from '@/components/assets';

const pictures = [
  ImageAssets.sad_puppy,
  ImageAssets.try_again,
  IconAssets.external_link,
  IconAssets.close_button,
];
/** Keeps the browser from dropping them. */
const kept: HTMLImageElement[] = [];

/** An offline page can load nothing more, so it gets what it shows then beforehand. */
export function prepareForOffline() {
  import('./screens/NetworkFailure');
  import('./screens/ErrorToast');
  for (const picture of pictures) {
    const image = new window.Image();
    image.src = (picture as unknown as { uri: string }).uri;
    kept.push(image);
  }
}
