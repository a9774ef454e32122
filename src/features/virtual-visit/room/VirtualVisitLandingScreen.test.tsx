import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { showToast } from '@/components/overlays/showToast';
import { tID } from '@/foundation/theme/scaling';
import { goTo, navigationRef, openBelow } from '@/navigation';
import { ask } from '@/platform/alert';
import { checkPermission, requestPermission } from '@/platform/permissions';
import { drive } from '@/platform/visit/standIn';
import { setMeetingDetailByID } from '@/store/virtual-visit/consentSlice';
import { initMeetingDetailByID } from '@/store/virtual-visit/requests';
import { setSelectedAppointmentID, setTwilioRoomDetails } from '@/store/virtual-visit/roomSlice';
import { comeBack } from '@/testing/comeBack';
import { openStack, press, route } from '@/testing/openStack';
import { withServices } from '@/testing/withServices';
import VirtualVisitChat from '../chat/VirtualVisitChat';
import { forgetVisit } from './forgetVisit';
import { providerEvents } from './provider';
import RunningVisit from './RunningVisit';
import VirtualVisitLandingScreen from './VirtualVisitLandingScreen';

// Jest lifts these mocks above the imports, so the pages get them too. Toasts and questions show
// nothing here; the tests look at the calls instead.
jest.mock('@/components/overlays/showToast');
jest.mock('@/platform/alert', () => ({ ask: jest.fn() }));
jest.mock('@/platform/CameraPreview', () => ({ CameraPreview: () => null }));
jest.mock('@/platform/keepAwake', () => ({ useKeepAwake: jest.fn() }));
jest.mock('@/platform/permissions', () => ({
  checkPermission: jest.fn(),
  requestPermission: jest.fn(),
}));

const { store, signIn, answer, holdBack, switchTo, requests } = withServices();

const room = () => store.getState().VISIT_ROOM_REDUCER;
const chat = () => store.getState().VIRTUAL_VISIT_CHAT_REDUCER;
/**
 * Counts the requests since the last clearing, not the tokens in the store; a token that is used
 * again leaves the count as it was.
 */
const askedForTokens = async () => (await requests('GetClientAppointmentDetails')).length;
/**
 * Picks one kind of entry from the log and keeps their order.
 */
const calls = (wanted: string) => drive.log.filter(({ op }) => op === wanted);
const play = (event: () => void) => act(async () => event());
/**
 * Checking and asking get the same answer, so with "blocked" the question to the client doesn't
 * help either.
 */
const allow = (state: 'granted' | 'blocked') => {
  jest.mocked(checkPermission).mockResolvedValue(state);
  jest.mocked(requestPermission).mockResolvedValue(state);
};

const NOTICE = 'VIRTUAL_VISIT_LANDING_CAM_PERMISSION_TEST_ID';
const joinNow = tID('virtualVisitLandingScreen/joinNow-btn');
/**
 * Preview and room are shown under the same route, so the route can't tell them apart; this
 * element of the room can.
 */
const isInRoom = () => screen.queryByTestId('VISIT_ROOM_CONTAINER_TEST_ID') !== null;

async function open() {
  await openStack('ClientConsent', {
    // The page at the bottom stands for the tabs, above which a running visit is held.
    screens: { ClientConsent: RunningVisit, VirtualVisitLandingScreen, VirtualVisitChat },
    beyond: ['AppointmentStack', 'AptTrackProgress', 'MySchedule'],
    tab: 'ScheduleStack',
  });
  await act(async () => goTo('VirtualVisitLandingScreen'));
}

/**
 * Waits for the token that the preview fetches by itself, so the press finds it in the store.
 */
async function join() {
  await open();
  await waitFor(() => expect(room().VisitRoomDetailsTokenList).toHaveLength(1));
  await press(joinNow);
  expect(isInRoom()).toBe(true);
}

// The appointment's details are loaded once for all tests; the preview takes the appointment and
// the body of its token request from them.
beforeAll(async () => {
  await signIn();
  store.dispatch(setSelectedAppointmentID({ appointmentID: 'APT-3002' }));
  await answer((on) =>
    initMeetingDetailByID({
      appointmentId: 'APT-3002',
      state: 'CA',
      IntialVal: 'MT',
      onSuccess: on('success'),
      onFailed: on('failure'),
    }),
  );
});
beforeEach(async () => {
  jest.mocked(showToast).mockClear();
  jest.mocked(ask).mockClear();
  forgetVisit();
  drive.log.length = 0;
  store.dispatch(setTwilioRoomDetails({ VisitRoomTokenpapload: [] }));
  await switchTo('requests/clear');
  allow('granted');
});

// Switching the microphone makes the preview ask for a token again, and so does joining, yet the
// backend may see a single request.
test('one token opens the room, also for who returns to it', async () => {
  await open();
  await press('virtualVisitLandingScreen/mike');
  await waitFor(() => expect(room().VisitRoomDetailsTokenList).toHaveLength(1));
  // Both presses fall into one act, as with an impatient double tap; a single "connect" may come
  // of it.
  await act(async () => {
    fireEvent.press(screen.getByTestId(joinNow));
    fireEvent.press(screen.getByTestId(joinNow));
  });
  // The order is that of the effects in RunningVisit. The video is on though nobody switched the
  // camera on, for a first join turns it on by itself.
  expect(drive.log).toEqual([
    { op: 'connect', roomName: '1' },
    { op: 'setVideo', on: true },
    { op: 'setAudio', on: true },
  ]);
  screen.unmount();
  expect(calls('disconnect')).toHaveLength(1);

  // The visit is forgotten but its token stays in the store, so the second join needs no new
  // request.
  forgetVisit();
  await join();
  expect(await askedForTokens()).toBe(1);
});

test('a corrected consent needs a token of its own', async () => {
  await open();
  await waitFor(() => expect(room().VisitRoomDetailsTokenList).toHaveLength(1));
  const MeetingDetails = store.getState().CLIENT_CONSENT_REDUCER.MeetingDetails;
  const sign = (State: string) =>
    play(() =>
      store.dispatch(setMeetingDetailByID({ MeetingDetails: { ...MeetingDetails, State } })),
    );
  await sign('TX');
  await waitFor(() => expect(room().VisitRoomDetailsTokenList).toHaveLength(2));
  // Going back to the earlier state fetches a third token instead of reusing the first. It also
  // leaves the shared details with the state they began with, on which later tests build.
  await sign('CA');
  await waitFor(() => expect(room().VisitRoomDetailsTokenList).toHaveLength(3));
  const asked = await requests('GetClientAppointmentDetails');
  expect(asked.map(({ body }) => body)).toMatchObject([
    { state: 'CA' },
    { state: 'TX' },
    { state: 'CA' },
  ]);
});

test('who refuses the camera is told why it is needed, and joins once it is allowed', async () => {
  allow('blocked');
  await open();
  const closeNotice = async () => {
    expect(screen.getByText('Enable camera and microphone access')).toBeTruthy();
    await press(tID(`myschedule/cancelappointment/${NOTICE}/close`));
  };
  // The notice comes twice: by itself when the preview opens, then again for the press on "Join
  // now". Neither way gets as far as a token request.
  await closeNotice();
  await press(joinNow);
  await closeNotice();
  expect(await askedForTokens()).toBe(0);

  // Nothing has fetched a token until now, so this press has to get one before the room opens.
  allow('granted');
  await press(joinNow);
  await waitFor(() => expect(isInRoom()).toBe(true));
});

test('a token that could not be had is asked for again by who wants to join', async () => {
  // Only the next answer is empty. The preview's own request takes it and fails with a toast, and
  // the request of the press gets a proper answer.
  await switchTo('next', { path: 'GetClientAppointmentDetails', body: {} });
  await open();
  await waitFor(() => expect(showToast).toHaveBeenCalledTimes(1));
  await press(joinNow);
  await waitFor(() => expect(isInRoom()).toBe(true));
});

test('who joins while the token is on its way enters with it, heard as wished by then', async () => {
  const letGo = holdBack('GetClientAppointmentDetails');
  await open();
  await press(joinNow);
  // Pressed after "Join now" but before the token is there. The visit must start with the
  // microphone as it is at entering, not as it was at the press.
  await press('virtualVisitLandingScreen/mike');
  expect(isInRoom()).toBe(false);
  await letGo();
  expect(isInRoom()).toBe(true);
  expect(room().JoinedVisit?.isMicOn).toBe(true);
  // The preview's request was still on its way when the client pressed, and the press must share
  // it instead of sending another.
  expect(await askedForTokens()).toBe(1);
});

test('a room that fails or is lost leads back to the preview, and needs a new token', async () => {
  await open();
  await waitFor(() => expect(room().VisitRoomDetailsTokenList).toHaveLength(1));
  const [{ iat }] = room().VisitRoomDetailsTokenList;
  // The refused token is dropped from the store, and the preview then fetches another by itself.
  // The list has one entry before and after, so only the time stamp shows that it is a new one.
  drive.failNextConnect();
  await press(joinNow);
  expect(showToast).toHaveBeenCalledTimes(1);
  expect(isInRoom()).toBe(false);
  await waitFor(() => expect(room().VisitRoomDetailsTokenList).toHaveLength(1));
  expect(room().VisitRoomDetailsTokenList[0].iat).not.toBe(iat);
  await press(joinNow);
  expect(isInRoom()).toBe(true);

  await press('virtualVisit/mike');
  await press('virtualVisit/video');
  await play(() => drive.say('Hello, Maya'));
  await press('virtualVisit/chat');
  const field = () => screen.getByTestId(tID('virtualVisitChat/input'));
  await act(async () => fireEvent.changeText(field(), 'Good mor'));
  // The room is lost while the chat is in front, so the chat must close as well for the preview to
  // show.
  await play(drive.loseRoom);
  expect(route()).toBe('VirtualVisitLandingScreen');
  expect(isInRoom()).toBe(false);

  await press(joinNow);
  // Traces the microphone: off at the refused join, off at the second, on by the press in the
  // room, and still on at the third join. The camera goes the opposite way, on twice and then off
  // twice.
  expect(calls('setAudio').map(({ on }) => on)).toEqual([false, false, true, true]);
  expect(calls('setVideo').map(({ on }) => on)).toEqual([true, true, false, false]);
  // A lost visit isn't forgotten when it is joined again, so both the received message and the
  // half-typed answer must still be there.
  await press('virtualVisit/chat');
  expect(screen.getByText('Hello, Maya')).toBeTruthy();
  expect(field().props.value).toBe('Good mor');
});

test('a visit goes on whatever opens, and a line leads back to it', async () => {
  await join();
  // Looks among hidden elements too, so null means that the line isn't drawn at all.
  const line = () => screen.queryByText('Your visit is running', { includeHiddenElements: true });
  expect(line()).toBeNull();
  await act(async () => goTo('MySchedule'));
  expect(line()).toBeTruthy();
  await act(async () => goTo('AptTrackProgress'));
  expect(ask).not.toHaveBeenCalled();
  await press(line()!);
  expect([route(), isInRoom(), line()]).toEqual(['VirtualVisitLandingScreen', true, null]);
  // The visit's page closes when a message returns to a page below, and the visit goes on.
  await act(async () => openBelow(['VirtualVisitLandingScreen'], 'MySchedule'));
  await act(async () => goTo('MySchedule'));
  expect([route(), isInRoom()]).toEqual(['MySchedule', false]);
  expect(ask).not.toHaveBeenCalled();
  // One connection and no end of it, over all the pages opened and closed above.
  expect(calls('connect')).toHaveLength(1);
  expect(calls('disconnect')).toHaveLength(0);
});

test('whoever returns hours later to a visit that nobody has come to is told so', async () => {
  await join();
  await press('virtualVisit/chat');
  // Kept aside because the replacement calls it; calling Date.now there would call itself without
  // end. The clock then runs three hours ahead, 3 * 60 * 60,000 milliseconds.
  const now = Date.now;
  jest.spyOn(Date, 'now').mockImplementation(() => now() + 3 * 60 * 60_000);
  await comeBack();
  jest.mocked(Date.now).mockRestore();
  // Coming back ends the call and closes the chat; the preview below then leads to the schedule,
  // with the parameter that makes it say why.
  expect(calls('disconnect')).toHaveLength(1);
  expect(route()).toBe('MySchedule');
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ showAppointmentExpiredMessage: true });
});

test('a provider who drops out and returns is seen, whichever video goes last', async () => {
  await join();
  const isSeen = () => screen.queryByText('Provider') !== null;
  const waiting = () => screen.queryByText('Your provider will be here shortly');
  expect(waiting()).toBeTruthy();

  // Joined with the video off, the provider is neither seen nor waited for.
  await play(() => drive.provider.join({ enabled: false }));
  expect([isSeen(), waiting()]).toEqual([false, null]);
  await play(drive.provider.resume);
  expect(isSeen()).toBe(true);
  // Leaves while paused. The pause must not outlast the leaving, or the provider would return
  // unseen.
  await play(drive.provider.pause);
  await play(drive.provider.leave);
  expect(waiting()).toBeTruthy();
  await play(drive.provider.join);
  expect(isSeen()).toBe(true);

  // The new video arrives before the old one goes, as when a provider connects again quickly. The
  // late leaving of the old one must not take the new one away.
  await play(() => {
    providerEvents.onVideoAdded({ participantSid: 'again', trackSid: 'new', enabled: true });
    drive.provider.leave();
  });
  expect(isSeen()).toBe(true);
});

test('the chat has this visit’s messages only, and keeps what it could not send', async () => {
  await join();
  await play(() => drive.say('Hello, Maya'));
  // Comes from the conversation of another visit and must not show up in this history.
  await play(() => drive.say('About last week', 'room-APT-1'));
  // An error that isn't terminal passes without a toast, and the chat can still send.
  await play(() => drive.chatError({ terminal: false }));
  await press('virtualVisit/chat');

  const field = () => screen.getByTestId(tID('virtualVisitChat/input'));
  const send = tID('virtualVisitChat/send-btn');
  await act(async () => fireEvent.changeText(field(), 'Good morning'));
  await press(send);
  expect(field().props.value).toBe('');
  expect(chat().ChatHistory).toEqual([
    expect.objectContaining({ userType: 'provider', message: 'Hello, Maya' }),
    expect.objectContaining({ userType: 'client', message: 'Good morning', direction: 'flex-end' }),
  ]);
  expect(showToast).not.toHaveBeenCalled();

  // Play calls this without arguments, so it isn't marked as passing like the one above. Now the
  // text stays in the field, and this error and the failed sending bring two toasts together.
  await play(drive.chatError);
  await act(async () => fireEvent.changeText(field(), 'Are you there?'));
  await press(send);
  expect(field().props.value).toBe('Are you there?');
  expect(showToast).toHaveBeenCalledTimes(2);
});

test('a call ends only when the client says so, and leaves nothing behind', async () => {
  await join();
  await play(drive.provider.join);
  await play(() => drive.say('Hello, Maya'));

  // Going back only brings up the question; the page stays until it is answered.
  await act(async () => navigationRef.goBack());
  expect(route()).toBe('VirtualVisitLandingScreen');
  const question = jest.mocked(ask).mock.lastCall![0];
  expect(question.title).toBe('End call');
  // The first button is "Yes". The alert is a mock, so the test presses it by calling its handler.
  await act(async () => question.buttons?.[0].onPress?.());
  expect(calls('disconnect')).toHaveLength(1);
  expect(route()).toBe('MySchedule');

  // The next visit shares this store, so messages, draft and the provider's state must all be back
  // at their beginnings.
  expect(chat()).toEqual({ ChatHistory: [], ChatConversation: null, TypedMessage: '' });
  expect(room()).toMatchObject({ providerConnected: false, providerDisabledVideo: false });
});
