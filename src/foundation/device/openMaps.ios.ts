/*
 * Asks for directions to the head office by a maps link first, and by the web link when that one
 * isn't opened.
 */
import { settings } from '@/foundation/settings';
import { openLink } from '@/platform/links';

const address = settings.headOffice.replaceAll(' ', '+');

export const openMaps = async () =>
  (await openLink(`maps:daddr=${address}`)) || openLink(settings.directionsPrefix + address);
