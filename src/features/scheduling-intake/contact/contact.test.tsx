/*
 * Walks through the contact form and the code sheets as a guest would, and checks the route, the
 * booking in the store and the requests that come of it. One store serves all tests, so it is
 * reset before each. Tests about a known contact fill it before open() brings up the screen,
 * because the form takes its first values from there. An answer of the services can be held back,
 * which lets a test look at the state between a request and its end.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { CODE_NOT_SENT } from '@/components/codes/useCodeRequest';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { tID } from '@/foundation/theme/scaling';
import { goBack, goTo } from '@/navigation';
import { resetSchedule, setContactInfo, setOTPValidationStatus } from '@/store/scheduling/slice';
import { openStack, press, route } from '@/testing/openStack';
import { withServices } from '@/testing/withServices';
import ContactInfo from './ContactInfo';

const { store, requests, holdBack, switchTo } = withServices();

/**
 * Valid by the form's rules, with the phone already in its dashed form, so a test can put it into
 * the store and change single fields.
 */
const ana = {
  firstName: 'Ana',
  lastName: 'Reyes',
  phone: '916-555-0101',
  email: 'ana@example.com',
  optUpdatesToEmail: false,
  optConsent: false,
};

const booking = () => store.getState().SCHEDULE_REDUCER;
/**
 * Both name inputs carry the same test ID, so place tells them apart: 0 is the first name, 1 the
 * last.
 */
const type = (testID: string, text: string, place = 0) =>
  act(async () => fireEvent.changeText(screen.getAllByTestId(tID(testID))[place], text));
/**
 * Waits for the verify sheet, then puts the whole code into the first cell in one change, as a
 * paste would; the digits are spread over the cells from there.
 */
const enterCode = async (code: string) => {
  await screen.findByText(CommonTexts.ENTER_VERIFY_CODE);
  await type('otp/cell-0', code);
  await press('Verify');
};

/**
 * Comes to the form from ChoseLocations instead of starting on it, so that a test can go back and
 * return.
 */
async function open() {
  await openStack('ChoseLocations', {
    screens: { ContactInfo },
    beyond: ['ChoseLocations', 'EverythingLooksOk'],
  });
  await act(async () => goTo('ContactInfo'));
}

beforeEach(() => {
  store.dispatch(resetSchedule());
});

// Checks the clean-up of input on the way: "Ana-" is stored as "Ana" and "(916) 555 0101" as
// "916-555-0101". The one consent box sets both smsOptin and phoneCallOptin.
test('a new contact is proved by text message; a refused code stays in its cells', async () => {
  await open();
  const names = 'createaccount/steps/completeonlineprofile//email';
  await type(names, 'Ana-');
  await type(names, 'Reyes', 1);
  await type('schedule/contactinfo/phone', '(916) 555 0101');
  await type('schedule/contactinfo/email', 'ana@example.com');
  await press(tID('reachout/optphonecallaction-btn'));
  await press('Continue');
  await press('Send verification code');
  await enterCode('111111');
  await screen.findByText(/That code was incorrect/);
  // Cells count from 0, so this is the sixth: it still holds its digit after the refusal.
  await waitFor(() => expect(screen.getByTestId(tID('otp/cell-5')).props.value).toBe('1'));
  expect(booking().OTP_VALIDATION_STATUS).toBe(false);

  await enterCode('123456');
  await waitFor(() => expect(route()).toBe('EverythingLooksOk'));
  expect(booking()).toMatchObject({
    OTP_VALIDATION_STATUS: true,
    CONTACT_INFO: { ...ana, optConsent: true },
    optinInfo: { emailOptin: false, smsOptin: true, phoneCallOptin: true },
  });
  const [{ body }] = await requests('ProcessSendOtp');
  expect(body).toEqual({
    SendType: 0,
    Email: '',
    PhoneNumber: '916-555-0101',
    ClientFirstName: 'Ana',
    ClientLastName: 'Reyes',
  });
});

/**
 * A send sheet offers the way that is not in use, so the text tells which one is open: byText is
 * found on the phone's sheet, byMail on the mailbox's.
 */
const byText = CommonTexts.TRY_EMAIL_INSTEAD;
const byMail = CommonTexts.TRY_SMS_TEXT_INSTEAD;

// Each row gives the change, whether a code was accepted before, and the link text expected, where
// undefined means that the guest goes straight on. A new mailbox alone is proved by mail; a new
// phone or name is proved by phone, even when the mailbox is new too. Marketing boxes need no
// proof.
test.each([
  ['nothing', {}, true, undefined],
  ['only a marketing box', { optConsent: true }, true, undefined],
  ['the mailbox', { email: 'ana@home.example' }, true, byMail],
  ['phone and mailbox', { email: 'a@b.co', phone: '916-555-0199' }, true, byText],
  ['the last name', { lastName: 'Stone' }, true, byText],
  ['nothing, but no code was accepted', {}, false, byText],
])('a known contact goes on after a change of %s', async (_, change, isProved, sheet) => {
  // Fills the form with the changed contact. The store is set back to ana once the screen is open,
  // so the two differ by exactly this change when Continue is pressed.
  store.dispatch(setContactInfo({ ...ana, ...change }));
  store.dispatch(setOTPValidationStatus(isProved));
  await open();
  // The form was filled before the store learned of another contact.
  act(() => void store.dispatch(setContactInfo(ana)));
  await press('Continue');
  if (sheet) {
    expect(screen.getByText(sheet)).toBeTruthy();
    expect(route()).toBe('ContactInfo');
  } else expect(route()).toBe('EverythingLooksOk');
  expect(booking().OTP_VALIDATION_STATUS).toBe(!sheet);
});

test('what was typed is there again after going back, and needs a code', async () => {
  store.dispatch(setContactInfo(ana));
  store.dispatch(setOTPValidationStatus(true));
  await open();
  // Eight digits are dashed as far as they go, to 916-555-01, and the change takes away the proof
  // that was set above.
  await type('schedule/contactinfo/phone', '91655501');
  await act(async () => goBack());
  await act(async () => goTo('ContactInfo'));
  expect(screen.getByTestId(tID('schedule/contactinfo/phone')).props.value).toBe('916-555-01');
  expect(booking().OTP_VALIDATION_STATUS).toBe(false);
});

test('a code counts that is accepted after something has led the guest away', async () => {
  store.dispatch(setContactInfo(ana));
  await open();
  await press('Continue');
  await press('Send verification code');
  // Keeps the check open while the guest goes to another screen. The status has to stay false
  // until letGo() and turn true after it, although the guest is no longer on the form.
  const letGo = holdBack('VerifySchedulerSecurity');
  await enterCode('123456');
  await act(async () => goTo('ChoseLocations'));
  expect(booking().OTP_VALIDATION_STATUS).toBe(false);
  await letGo();
  expect(booking().OTP_VALIDATION_STATUS).toBe(true);
});

test('the app tells about failures again once the guest has left', async () => {
  store.dispatch(setContactInfo(ana));
  await open();
  await press('Continue');
  // The flag lives in the store and so outlasts the screen; leaving has to set it back to false.
  expect(store.getState().LOGIN_REDUCER.hideErrorMsg).toBe(true);
  await act(async () => goBack());
  expect(store.getState().LOGIN_REDUCER.hideErrorMsg).toBe(false);
});

test('a code that could not be sent is not said to be on its way', async () => {
  store.dispatch(setContactInfo(ana));
  await open();
  await press('Continue');
  // The failure hits the first send only: the resend at the end of the test goes through.
  await switchTo('next', { path: 'ProcessSendOtp', status: 500 });
  await press('Send verification code');
  await screen.findAllByText(CODE_NOT_SENT);
  expect(screen.queryByText(/We just texted it/)).toBeNull();
  // It has come all the same: nobody is told that it is wrong.
  const letGo = holdBack('VerifySchedulerSecurity');
  await enterCode('123456');
  await letGo();
  expect(screen.queryByText(/That code was incorrect/)).toBeNull();
  await press('Resend code');
  await screen.findByText(CommonTexts.WE_TEXTED_IT_TO_YOU_AGAIN);
});
