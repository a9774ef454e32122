import { settings } from '@/foundation/settings';
import { openLink } from '@/platform/links';

const address = settings.headOffice.replaceAll(' ', '+');

/** Opens the way to the head office. */
export const openMaps = () => openLink(settings.directionsPrefix + address);
