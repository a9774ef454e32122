import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { store } from '@/store';
import { download } from './download';
import { useDietPass } from './useDietPass';

jest.mock('./download', () => ({ download: jest.fn(async () => 'done') }));

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

test.each([
  ['1/5/2020 3:00:00 PM', true, 'DietPass-Expired-Rex-Diet dry'],
  ['12/31/2099 11:00:00 PM', true, 'DietPass-Rex-Diet dry'],
  [null, true, 'DietPass-Rex-Diet dry'],
  ['1/5/2020 3:00:00 PM', false, 'DietPass-Rex'],
])('a card until %s, named after its diet: %s', async (end, isNamedAfterDiet, name) => {
  const pet = { PatientGuid: 'rex', Name: 'Rex!' };
  const { result } = renderHook(() => useDietPass({ pet, isNamedAfterDiet }), { wrapper });
  const card = { InvoiceLineItemID: 1, Description: 'Diet (dry)', DPxExpiryDate: end };
  await act(async () => result.current.download(card));
  expect(download).toHaveBeenLastCalledWith(expect.objectContaining({ name }));
  expect(result.current.progressOf(card)).toBe('done');
});
