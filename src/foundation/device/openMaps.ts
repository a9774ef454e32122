import { settings } from '@/foundation/settings';
import { openLink } from '@/platform/links';
import { mapLink } from './mapLink';

const words = settings.headOffice.replaceAll(',', '').split(' ');
const webLink = settings.directionsPrefix + words.join('+');

/** Opens the way to the head office, on the web where no maps take it. */
export const openMaps = async () => (await openLink(mapLink(webLink))) || openLink(webLink);
