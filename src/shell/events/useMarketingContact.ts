/*
 * Takes the signed-in client's profile from the store and, whenever it changes, writes its
 * identifiers and contact key to the marketing cloud.
 */
import { useEffect } from 'react';
import { getConfig } from '@/foundation/config';
import { platformName } from '@/platform/build';
import { getContactKey, setAttribute, setContactKey } from '@/platform/pushMarketing';
import { useAppSelector } from '@/store';
import type { UserProfile } from '@/store/profile/types';

/** Keeps the marketing cloud's contact for this phone the client who is signed in. */
export function useMarketingContact() {
  const profile = useAppSelector((state) => state.PERSIST_REDUCER.USER_PROFILE);

  useEffect(() => {
    // A failure is dropped without a message; the next change of profile runs this again.
    if (profile) describeContact(profile).catch(() => undefined);
  }, [profile]);
}

async function describeContact(profile: UserProfile) {
  const { ClientID, AccountNumber, Email, FirstName, LastName } = profile;
  // One empty value is enough to leave the contact as it was.
  if (!ClientID || !AccountNumber || !Email || !FirstName || !LastName) return;
  // Other platforms don't wait for the configuration: `senderId` is false there, and its attribute
  // is skipped.
  const senderId = platformName === 'android' && (await getConfig())?.google?.gcm_sender_id;
  setAttribute('ClientGUID', ClientID);
  setAttribute('AccountNumber', AccountNumber);
  if (senderId) setAttribute('gcm_sender_id', senderId);
  if ((await getContactKey()) !== AccountNumber) setContactKey(AccountNumber);
}
