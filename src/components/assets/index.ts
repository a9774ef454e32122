export { IconAssets } from './IconAssets';
export { ImageAssets } from './ImageAssets';
