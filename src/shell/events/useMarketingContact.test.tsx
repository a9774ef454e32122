/*
 * Puts two clients into the store one after the other and waits until the contact key has followed
 * each. The key is polled because the hook's effect sets it asynchronously.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { getContactKey } from '@/platform/pushMarketing';
import { store } from '@/store';
import { setProfile } from '@/store/app/persistSlice';
import type { UserProfile } from '@/store/profile/types';
import { useMarketingContact } from './useMarketingContact';

/**
 * The hook passes over a profile that lacks one of these five values, so all are filled.
 */
const client = (AccountNumber: string) =>
  setProfile({
    AccountNumber,
    ClientID: 'c',
    Email: 'ana@example.com',
    FirstName: 'Ana',
    LastName: 'Lee',
  } as UserProfile);

test('a second client on the phone gets a contact of their own', async () => {
  store.dispatch(client('first'));
  renderHook(useMarketingContact, {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  await waitFor(async () => expect(await getContactKey()).toBe('first'));
  // A new profile object in the store makes the effect run again without mounting anew.
  act(() => void store.dispatch(client('second')));
  await waitFor(async () => expect(await getContactKey()).toBe('second'));
});
