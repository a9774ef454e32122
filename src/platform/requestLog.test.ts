import { act, renderHook } from '@testing-library/react-native';
import axios from 'axios';
import { clearRequestLog, startRequestLog, useRequestLog } from './requestLog';

jest.mock('./build', () => ({ IS_NON_PROD_RELEASE: true }));

it('keeps requests without their secrets', async () => {
  const adapter = async (config: object) =>
    ({ status: 200, data: { Token: 'hidden', UserName: 'ana' }, config }) as never;
  startRequestLog(['localhost']);
  const { result } = renderHook(useRequestLog);

  await act(async () => {
    await axios.get('http://localhost/api/own', { adapter });
    await axios.post(
      'https://lorvane.example/api/reset?token=hidden&isMobile=true',
      { Username: 'ana', NewPassword: 'hidden', codes: [{ AuthCode: 'hidden' }] },
      {
        adapter,
        params: { accessToken: 'hidden' },
        headers: { Authorization: 'hidden', Key: 'hidden', 'Ocp-Apim-Subscription-Key': 'hidden' },
      },
    );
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
  expect(JSON.stringify(result.current)).not.toContain('hidden');
  act(clearRequestLog);
  expect(result.current).toEqual([]);
});
