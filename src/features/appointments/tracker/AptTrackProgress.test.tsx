/*
 * Checks the tracker page from the first status to the return to the schedule, with the store and
 * services from `withServices`. Each test uses `open` to set a visit's status at the service,
 * fetch it into the store and then show the page. After that the tests change the service or the
 * store, come back to the page or the app, and look at the headline, the route, the toasts and the
 * number of requests.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { showToast } from '@/components/overlays/showToast';
import { tID } from '@/foundation/theme/scaling';
import { goBack, goTo } from '@/navigation';
import { initGetVisitManagementStatus } from '@/store/appointments/requests';
import { setGetManagementVisitHome } from '@/store/home/slice';
import { comeBack } from '@/testing/comeBack';
import { openStack, press, route } from '@/testing/openStack';
import { withServices } from '@/testing/withServices';
import AptTrackProgress from './AptTrackProgress';

// Jest hoists this above the imports, so the page gets the mock too. No toast is shown; the calls
// are only counted.
jest.mock('@/components/overlays/showToast');

const { store, signIn, answer, holdBack, switchTo, requests } = withServices();

const appointmentId = 'APT-3001';
const gotIt = () => screen.queryByTestId(tID('AptTrackProgressWithCTA/got-it-btn'));
const pressGotIt = () => press(gotIt()!);
const updates = () => requests('UpdateVisitManagementStatus');

/**
 * The status is fetched before the page opens, so the page finds it in the store, as it does after
 * a message.
 */
async function open(status: number) {
  await switchTo('visit', { appointmentId, status });
  await answer((on) => initGetVisitManagementStatus({ appointmentId, onSuccess: on('success') }));
  await openStack('AptTrackProgress', {
    screens: { AptTrackProgress },
    beyond: ['AppointmentStack', 'MySchedule'],
  });
}

beforeAll(() => signIn());
// Toasts and requests are counted per test, so both counts must start at zero.
beforeEach(async () => {
  jest.mocked(showToast).mockClear();
  await switchTo('requests/clear');
});

test('a pet in care is not called for; what is not known changes nothing', async () => {
  await open(1);
  expect(gotIt()).toBeNull();
  // Undefined stands for nothing known: no toast, and the last visit stays.
  await act(async () => {
    store.dispatch(setGetManagementVisitHome(undefined));
  });
  await switchTo('visit', { appointmentId, status: null });
  await comeBack();
  // The first request was made by `open`, so a second one proves that the page has asked. Without
  // this wait the check for no toast could pass too early.
  await waitFor(async () =>
    expect((await requests('GetVisitManagement')).length).toBeGreaterThan(1),
  );
  expect(showToast).not.toHaveBeenCalled();
  // Null, unlike undefined, is told with a toast, yet Biscuit's last status stays on the page.
  await act(async () => {
    store.dispatch(setGetManagementVisitHome(null));
  });
  expect(showToast).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Biscuit is getting care')).toBeTruthy();
});

test('whoever returns to the page or the app sees how far the visit is, unless a message has opened another', async () => {
  await open(1);
  await act(async () => goTo('MySchedule'));
  await switchTo('visit', { appointmentId, status: 2 });
  await act(async () => goBack());
  expect(await screen.findByText('Biscuit is ready for pickup')).toBeVisible();
  // When the page opened, the message had just asked.
  expect(await requests('GetVisitManagement')).toHaveLength(2);

  await switchTo('visit', { appointmentId, status: 1 });
  await comeBack();
  expect(await screen.findByText('Biscuit is getting care')).toBeVisible();

  // The answer about Biscuit comes after the message about Kiwi.
  const letGo = holdBack(`GetVisitManagementStatus?appointmentId=${appointmentId}`);
  // The page asks about APT-3001, whose answer is held back while Kiwi's visit APT-3003 reaches
  // the store. Once let go, the late answer must not put Biscuit back.
  await comeBack();
  const kiwis = { appointmentId: 'APT-3003' };
  await act(async () => {
    await answer((on) => initGetVisitManagementStatus({ ...kiwis, onSuccess: on('success') }));
  });
  await letGo();
  expect(screen.getByText('Kiwi is getting care')).toBeVisible();

  // Status 4 closes the visit, and the page leaves by itself.
  await switchTo('visit', { ...kiwis, status: 4 });
  await comeBack();
  await waitFor(() => expect(route()).toBe('MySchedule'));
});

test('a refused "Got it" is told once and can be said again', async () => {
  await open(2);
  // The first round is refused in the body, the second by the status code. Toasts and updates both
  // stand at 1 after the first and at 2 after the second.
  for (const [index, refusal] of [{ body: { result: false } }, { status: 500 }].entries()) {
    await switchTo('next', { path: 'UpdateVisitManagementStatus', ...refusal });
    await pressGotIt();
    await waitFor(() => expect(showToast).toHaveBeenCalledTimes(index + 1));
    expect(await updates()).toHaveLength(index + 1);
    // The button must have stopped waiting before the next round can press it again.
    await waitFor(() => expect(gotIt()?.props.accessibilityState?.busy).toBeFalsy());
  }

  // The hospital hears of the owner this time, but the visit's new status can't be had.
  await switchTo('next', { path: 'GetVisitManagementStatus', status: 500 });
  await pressGotIt();
  await waitFor(() => expect(route()).toBe('MySchedule'));
  // Still the two toasts of the loop: the third press added none, although the request for the
  // status failed.
  expect(showToast).toHaveBeenCalledTimes(2);
  expect(store.getState().APP_REDUCER.SHOW_TOAST).toBe(false);
});

test('"Got it" comes through, whatever is told of the visit meanwhile', async () => {
  await open(2);
  await pressGotIt();
  // The store forgets the visit while the update is under way. The page goes on showing the last
  // one, so the button stays mounted and the sending can finish.
  await act(async () => void store.dispatch(setGetManagementVisitHome(undefined)));
  await waitFor(() => expect(route()).toBe('MySchedule'));
  expect(await updates()).toHaveLength(1);
});
