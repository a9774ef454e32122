import { IS_NON_PROD_RELEASE } from './build';

/**
 * The marketing cloud's contact for this phone. The vendor's SDK belongs here; until it is
 * plugged in, the contact lasts as long as the app runs.
 */
const contact = {
  key: null as string | null,
  attributes: {} as Record<string, string>,
  pushToken: null as string | null,
  pushEnabled: false,
};

let logging = false;

/** Logs the contact now and at each change; never in the users' builds, for it names a person. */
export function startMarketingLog(): void {
  logging = IS_NON_PROD_RELEASE;
  log();
}

export const getContactKey = async (): Promise<string | null> => contact.key;

export const setContactKey = (key: string) => change({ key });

export const setAttribute = (name: string, value: string) =>
  change({ attributes: { ...contact.attributes, [name]: value } });

export const setPushToken = (pushToken: string) => change({ pushToken });

export const enablePush = () => change({ pushEnabled: true });

export const disablePush = () => change({ pushEnabled: false });

/** Takes the client's name off the contact. The phone itself goes on getting messages. */
export const forgetContact = () => change({ key: null, attributes: {} });

function change(news: Partial<typeof contact>) {
  Object.assign(contact, news);
  log();
}

function log() {
  if (logging) console.debug('[marketing]', JSON.stringify(contact));
}
