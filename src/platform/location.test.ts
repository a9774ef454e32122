import { getCurrentPositionAsync, type LocationObject } from 'expo-location';
import { getPosition } from './location';

jest.mock('expo-location', () => ({
  Accuracy: { High: 4 },
  getLastKnownPositionAsync: async () => null,
  getCurrentPositionAsync: jest.fn(),
}));

test('the phone looks for its position once, for all who ask meanwhile', async () => {
  const search = jest.mocked(getCurrentPositionAsync);
  search.mockRejectedValueOnce(new Error('No signal'));
  await expect(Promise.all([getPosition(), getPosition()])).rejects.toThrow('No signal');
  expect(search).toHaveBeenCalledTimes(1);

  search.mockResolvedValueOnce({ coords: { latitude: 1, longitude: 2 } } as LocationObject);
  expect(await getPosition()).toEqual({ latitude: 1, longitude: 2 });
});
