import { openLink } from '@/platform/links';
import { mapLink } from './mapLink';

/** Opens the way to a hospital, by its `GoogleMapUrl`. */
export const openDirections = (webLink: string) => openLink(mapLink(webLink));
