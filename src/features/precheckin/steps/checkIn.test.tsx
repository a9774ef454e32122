/*
 * Drives the check-in steps through a real navigation stack and the app's store, with the
 * service's replies steered by the test helpers. Tests start either at the authorization or
 * directly at the first question, press the controls as a client would, and then check the route,
 * the toast or the body that was sent for saving. The store is shared by the whole file: signing
 * in and loading the questions happen once, before the first test, and later tests build on that.
 * The mocks' call counts are cleared before each test.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { showToast } from '@/components/overlays/showToast';
import { API_URLS } from '@/foundation/tables/endpoints';
import { tID } from '@/foundation/theme/scaling';
import { goBack, goTo, navigationRef, type RouteName } from '@/navigation';
import { changeSent, kindOf } from '@/store/api/openChanges';
import { initPrecheckinQuestion } from '@/store/appointments/requests';
import type { SvxAppointment } from '@/store/appointments/types';
import { setPrecheckinQuestion } from '@/store/scheduling/slice';
import { openStack, press, route } from '@/testing/openStack';
import { withServices } from '@/testing/withServices';
import { petIds } from '../../../../services/data/pets';
import Acknowledgement from './Acknowledgement';
import Questionnaire1 from './Questionnaire1';
import Questionnaire2 from './Questionnaire2';
import Questionnaire3 from './Questionnaire3';
import Questionnaire6 from './Questionnaire6';
import StartCheckIn from './StartCheckIn';

// Replaces the toast by an automatic mock, so tests can count its calls and nothing is displayed.
jest.mock('@/components/overlays/showToast');

const { store, signIn, answer, switchTo, requests } = withServices();

const appointment: SvxAppointment = {
  appointmentID: 'apt-3001',
  hospitalID: 1204,
  appointmentTypeDescription: 'Exam',
  pet: { name: 'Biscuit', patientID: petIds.biscuit },
};
/**
 * Differs from the plain visit in its description alone, and in mixed case, so that finding the
 * word doesn't depend on how it is written.
 */
const surgery = { ...appointment, appointmentTypeDescription: 'Dental SURGERY' };

/**
 * Polls instead of checking at once, because some steps navigate only after a reply has come in.
 */
const arriveAt = (name: RouteName) => waitFor(() => expect(route()).toBe(name));
/**
 * Acts as a toggle: choosing the same answer a second time takes it back, which several tests rely
 * on.
 */
const choose = (answer: string) => press(screen.getByRole('checkbox', { name: answer }));
const next = (step: number) => screen.getByTestId(tID(`questionnaire${step}/next_button_view`));
/**
 * Finds the field by what it currently displays, so exactly one field on the screen may match;
 * getByDisplayValue throws otherwise.
 */
const type = (words: string) =>
  act(async () => fireEvent.changeText(screen.getByDisplayValue(''), words));
/**
 * Gives the bodies in the order in which they were recorded. Tests read the last one, so an
 * earlier attempt doesn't count.
 */
const saved = async () =>
  (await requests('SavePreCheckinInfo')).map(({ body }) => body as Record<string, unknown>);

const text = () => screen.findByTestId(tID('ATPC/details-txt'));
const agree = () => screen.getByTestId(tID('ATPC/agree-cta'));
/**
 * No real layout happens in these tests, so the heights have to be supplied by hand in the shape
 * of a layout event.
 */
const layout = (height: number) => ({ nativeEvent: { layout: { height } } });

/**
 * StartCheckIn is registered under the authorization's route name. The routes under "beyond" can
 * be arrived at, but no component is supplied for them here.
 */
const open = () =>
  openStack('MySchedule', {
    screens: {
      AuthorizationToProvideCare: StartCheckIn,
      Questionnaire1,
      Questionnaire2,
      Questionnaire3,
      Questionnaire6,
      Acknowledgement,
    },
    beyond: ['MySchedule', 'Questionnaire4', 'ConfirmationScreen'],
  });

async function begin() {
  await open();
  await act(async () => goTo('AuthorizationToProvideCare', { appointment }));
}

/**
 * Enters past the authorization. This route takes the appointment under "key", while the
 * authorization takes it under "appointment".
 */
async function reachQuestions(key = appointment) {
  await open();
  await act(async () => goTo('Questionnaire1', { key }));
}

/** Skips the steps between, which have tests of their own. */
const skipToLast = () =>
  act(async () => goTo('Questionnaire6', navigationRef.getCurrentRoute()?.params as object));

// The order matters: the client's id is read from the store inside the callback, which runs after
// the sign-in has put it there.
beforeAll(async () => {
  await signIn();
  await answer((on) =>
    initPrecheckinQuestion({
      clientId: store.getState().PERSIST_REDUCER.USER_INFO?.ClientGuid,
      patientId: petIds.biscuit,
      onSuccess: on('success'),
    }),
  );
});
// Without this, toHaveBeenCalledTimes(1) would also count the toasts of earlier tests.
beforeEach(() => jest.clearAllMocks());

// The box is 370 high and the text 1000, so the very end is reached at an offset of 630. The
// button is still disabled at 609 and becomes enabled at 610, which means that the last 20 units
// needn't be scrolled. Going back to 0 doesn't disable it again.
test('a long authorization can be agreed to once it was read to its end', async () => {
  await begin();
  const box = await screen.findByTestId(tID('ATPC/scrollView/licenseInfo'));
  fireEvent(box, 'layout', layout(370));
  expect(agree()).toBeDisabled();
  fireEvent(await text(), 'layout', layout(1000));

  const scrollTo = (y: number) =>
    fireEvent.scroll(box, { nativeEvent: { contentOffset: { x: 0, y } } });
  scrollTo(609);
  expect(agree()).toBeDisabled();
  scrollTo(610);
  expect(agree()).toBeEnabled();
  scrollTo(0);
  expect(agree()).toBeEnabled();

  await press(screen.getByTestId(tID('ATPC/back-cta')));
  expect(route()).toBe('MySchedule');
});

// A text of 200 fits into a box of 370, so the two layout events are enough and no scroll event is
// sent. Going back from the first question then skips the authorization and lands on the schedule.
test('one that needs no scrolling can be agreed to as soon as it shows', async () => {
  await begin();
  fireEvent(await screen.findByTestId(tID('ATPC/scrollView/licenseInfo')), 'layout', layout(370));
  fireEvent(await text(), 'layout', layout(200));
  await press(agree());
  expect(route()).toBe('Questionnaire1');
  await act(async () => goBack());
  expect(route()).toBe('MySchedule');
});

test('without its questions the check-in does not begin', async () => {
  // An empty result stands for a visit that has no questions; the client is returned to the
  // schedule with a single message.
  await switchTo('next', { path: 'GetPreCheckinQuestions', body: { result: [] } });
  await begin();
  await arriveAt('MySchedule');
  expect(showToast).toHaveBeenCalledTimes(1);
});

// Walks forward, back and forward again to show that the final body holds the state at the end and
// not a trace of each step. The second question is changed from Food to "Home or family", so it is
// saved with option 3 alone.
test('each answer is saved once, whatever was changed and however often it was sent', async () => {
  await reachQuestions();
  await choose('Movement');
  await choose('Something else');
  await type('He limps! 2 days, é');
  await press(next(1));
  await choose('Food');
  await press(next(2));
  await type('lost with the way back');
  await press(next(3));

  // The first step back leaves the fourth page, the second leaves the third. What was typed there
  // goes with it, which is why question 3 is missing from the body below.
  await act(async () => goBack());
  await act(async () => goBack());
  // Takes the earlier choice back, and with no answer left the button is disabled.
  await choose('Food');
  expect(next(2)).toBeDisabled();
  await choose('Home or family');
  await press(next(2));
  await press(next(3));
  await arriveAt('Questionnaire4');
  await skipToLast();
  await choose('Nail trim');

  // Makes the first attempt fail. The second one, after Food was added, gets through, so the body
  // must hold both Nail trim and Food.
  await switchTo('next', { path: 'SavePreCheckinInfo', status: 500 });
  await press(next(6));
  await waitFor(() => expect(showToast).toHaveBeenCalledTimes(1));
  // The failure is reported through showToast alone; the flag in the store stays off.
  expect(store.getState().APP_REDUCER.SHOW_TOAST).toBe(false);
  await choose('Food');
  await press(next(6));
  await arriveAt('ConfirmationScreen');
  await act(async () => goBack());
  expect(route()).toBe('MySchedule');

  // toEqual rejects extra entries, so a repeated question would fail here. The typed text arrives
  // without "!" and "é", while the digit, the comma and the trailing space are kept.
  expect((await saved()).at(-1)).toEqual({
    appointmentID: 'apt-3001',
    hospitalID: 1204,
    clientId: expect.any(String),
    hasATPCConsented: true,
    hasSurgeryAcknowledgementConsented: false,
    questions: [
      {
        questionID: 1,
        answers: [{ optionID: 4 }, { optionID: 5, customText: 'He limps 2 days, ' }],
      },
      { questionID: 2, answers: [{ optionID: 3 }] },
      { questionID: 6, answers: [{ optionID: 1 }, { optionID: 3 }] },
    ],
  });
});

// "No concerns" removes Movement, and while it is chosen another answer isn't accepted. Taking it
// back disables the button, which proves that Movement was really dropped and not just hidden.
test('an answer that leaves room for no other takes the others back', async () => {
  await reachQuestions();
  await choose('Movement');
  await choose('No concerns');
  await choose('Skin, coat or ears');
  const isChosen = (answer: string) => screen.getByRole('checkbox', { name: answer }).props;
  expect(isChosen('Movement').accessibilityState).toMatchObject({ checked: false });
  expect(isChosen('Skin, coat or ears').accessibilityState).toMatchObject({ checked: false });
  expect(next(1)).toBeEnabled();

  await choose('No concerns');
  expect(next(1)).toBeDisabled();
  await choose('Movement');
  expect(next(1)).toBeEnabled();
});

test('who stops after a lost answer isn’t told that nothing was saved', async () => {
  await reachQuestions();
  await choose('Movement');
  // The kind is made from the endpoint and the appointment, so the change marked below belongs to
  // this very visit.
  const kind = kindOf(API_URLS.SAVE_PRECHECKIN, appointment.appointmentID);
  const stop = () => act(async () => goBack());
  await stop();
  screen.getByText('Your answers won’t be saved.');
  // No request is sent; the store is merely told that one is under way. The notice that is already
  // open has to change its wording. The getByText calls are the checks, as they throw when nothing
  // matches.
  act(() => void store.dispatch(changeSent({ kind, request: { url: API_URLS.SAVE_PRECHECKIN } })));
  screen.getByText(/may already have been saved/);
});

// An additional question is inserted at index 7, which moves the later entries back by one. The
// instructions must still be found, so their page can't rely on a fixed position.
test('before a surgery the instructions are acknowledged, however many questions there are', async () => {
  const pages = store.getState().SCHEDULE_REDUCER.PrecheckinQuestion;
  const travel = { questionID: 8, question: 'How does your pet travel?' };
  const more = [...pages.slice(0, 7), travel, ...pages.slice(7)] as typeof pages;
  // Stays in the shared store after this test, so a test added below would see the longer list.
  store.dispatch(setPrecheckinQuestion(more));
  await reachQuestions(surgery);
  await choose('No concerns');
  await press(next(1));
  await skipToLast();
  // Nothing was chosen on this page, yet it can be passed; the body below therefore holds question
  // 1 alone.
  await press(next(6));
  await arriveAt('Acknowledgement');

  expect(screen.getByText(/before the anesthesia/)).toBeVisible();
  const submit = () => screen.getByTestId(tID('Precheckin/Acknowledgement-btn'));
  expect(submit()).toBeDisabled();
  await choose('Anesthesia Acknowledgement');
  await press(submit());
  await arriveAt('ConfirmationScreen');
  expect((await saved()).at(-1)).toMatchObject({
    hasSurgeryAcknowledgementConsented: true,
    questions: [{ questionID: 1, answers: [{ optionID: 1 }] }],
  });
});
