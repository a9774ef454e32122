/*
 * Logs two requests through the real log and reads them back with its hook, to check what is kept
 * and what is masked.
 */
import { act, renderHook } from '@testing-library/react-native';
import { clearRequestLog, logRequest, startRequestLog, useRequestLog } from './requestLog';

// The log takes its list of ignored hosts only when this flag is true; until it has one,
// `logRequest` keeps nothing.
jest.mock('./build', () => ({ IS_NON_PROD_RELEASE: true }));

it('keeps requests without their secrets', () => {
  startRequestLog(['localhost']);
  const { result } = renderHook(useRequestLog);

  act(() => {
    // `localhost` is on the ignored list, so this leaves no entry and the result holds one
    // request, not two.
    logRequest({ method: 'GET', address: 'http://localhost/api/own' })(200);
    const finish = logRequest({
      method: 'POST',
      address: 'https://lorvane.example/api/reset?token=hidden&isMobile=true',
      headers: { Authorization: 'hidden', Key: 'hidden', 'Ocp-Apim-Subscription-Key': 'hidden' },
      body: { Username: 'ana', NewPassword: 'hidden', codes: [{ AuthCode: 'hidden' }] },
    });
    finish(200, { Token: 'hidden', UserName: 'ana' });
  });

  expect(result.current).toEqual([
    expect.objectContaining({
      method: 'POST',
      address: expect.stringContaining('isMobile=true'),
      body: { Username: 'ana', NewPassword: '•••', codes: [{ AuthCode: '•••' }] },
      status: 200,
      reply: { Token: '•••', UserName: 'ana' },
    }),
  ]);
  // Covers the whole entry, also the headers and the token in the address, which the match above
  // doesn't check.
  expect(JSON.stringify(result.current)).not.toContain('hidden');
  act(clearRequestLog);
  expect(result.current).toEqual([]);
});
