/*
 * Checks which description goes out with an event's tag, and when the second service hears of it
 * too, with both services mocked.
 */
import { logEvent, trackEvent } from '@/platform/analytics';
import { fireAnalyticEvent } from './analytics';

jest.mock('@/platform/analytics', () => ({ logEvent: jest.fn(), trackEvent: jest.fn() }));

beforeEach(() => jest.resetAllMocks());

describe('an event', () => {
  test.each([
    ['a row of its own', 'Pet_Record_Labs', 'User taps on Lab records', false],
    [
      'a marked row, in another case',
      'Login_Start',
      'Login start (track opening of login page)',
      true,
    ],
    ['its own row before an older twin', 'Create_Acct_Start', 'User taps on Create account', false],
    ['no row', 'Pet_Record_VisitHistory', null, false],
  ] as const)('%s', async (_, tag, Description, inSecondService) => {
    // The looked-up description is spread last, so it overwrites 'replaced', even with null, while
    // `pet` passes through.
    await fireAnalyticEvent(tag, { Description: 'replaced', pet: 'Milo' });
    expect(logEvent).toHaveBeenCalledWith(tag, { pet: 'Milo', Description });
    expect(jest.mocked(trackEvent).mock.calls).toEqual(inSecondService ? [[Description]] : []);
  });

  test('that the second service refuses disturbs nobody', async () => {
    jest.mocked(trackEvent).mockRejectedValue(new Error('offline'));
    await expect(fireAnalyticEvent('login_start')).resolves.toBeUndefined();
    // The second service is awaited first, so its refusal skips `logEvent`; the catch then lets
    // the promise resolve.
    expect(logEvent).not.toHaveBeenCalled();
  });
});
