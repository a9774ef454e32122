/*
 * Deletes an account from its page and checks what stays on the phone afterwards. Both rows delete
 * the same account and differ in whose credentials the phone keeps: the account's own must go,
 * another user's must stay along with the two sign-in preferences.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { tID } from '@/foundation/theme/scaling';
import { goBack } from '@/navigation';
import { credentialsEntry } from '@/platform/secureStore';
import { setBiometricAuth, setRememberMe } from '@/store/app/persistSlice';
import { initGetHospitalInfo } from '@/store/home/requests';
import { openStack } from '@/testing/openStack';
import { withServices } from '@/testing/withServices';
import { clientIds, signIns } from '../../../../services/data/accounts';
import AccountDetails from './AccountDetails';
import DeleteAccount from './DeleteAccountConfirmation';

const { store, signIn, switchTo, requests } = withServices();
const persisted = () => store.getState().PERSIST_REDUCER;
const confirm = () => screen.getByTestId(tID('Profile/deleteAccount/delete-myaccount-btn'));

test.each([
  ['with the sign-in that the phone keeps', signIns.maya, false],
  ['but not another user’s sign-in', signIns.noah, true],
])('deletes the account once, %s', async (_, { email, password }, stays) => {
  // The rows share one service, so the second needs the deleted account back and an empty request
  // log; the counts below depend on it.
  await switchTo('reset');
  await switchTo('requests/clear');
  await signIn();
  const kept = { username: email, password };
  await credentialsEntry.write(kept);
  store.dispatch(setRememberMe(true));
  store.dispatch(setBiometricAuth(true));
  await openStack('AccountDetails', { screens: { AccountDetails, DeleteAccount }, beyond: [] });

  fireEvent.press(screen.getByTestId(tID('profile/touchable/delete-account-btn')));
  // Confirming twice and then pressing "never mind" must neither send a second request nor close
  // the page while the first is under way.
  fireEvent.press(confirm());
  fireEvent.press(confirm());
  fireEvent.press(screen.getByTestId(tID('profile/touchable/never-mind-btn')));
  expect(confirm()).toBeOnTheScreen();
  const done = await screen.findByTestId(tID('profile/deleteAccount/done'));
  const sent = await requests('DeleteUserLoginAccount');
  expect(sent.map(({ body }) => body)).toEqual([
    { UserName: 'extranet\\maya', ClientID: clientIds.maya },
  ]);

  // Going back doesn't leave the finished page either: the done button is still on the screen
  // further down.
  act(goBack);
  // Whoever comes back from the privacy policy finds the page as it was, though the app looks for hospitals then.
  store.dispatch(initGetHospitalInfo({}));
  await waitFor(async () => expect(await requests('GetHospitalinfo')).toHaveLength(1));
  expect(persisted().IS_AUTHORIZED).toBe(true);
  expect(done).toBeOnTheScreen();
  // Leaving through this button is what ends the session; until then IS_AUTHORIZED is still true.
  fireEvent.press(done);
  await waitFor(() => expect(persisted().USER_INFO).toBeNull());
  expect(persisted()).toMatchObject({ REMEMBER_ME: stays, BIOMETRIC_AUTH: stays });
  expect(await credentialsEntry.read()).toEqual(stays ? kept : null);
});
