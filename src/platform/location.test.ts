import {
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  type LocationObject,
  type LocationPermissionResponse,
} from 'expo-location';
import { ask } from './alert';
import { getPosition, requestLocation } from './location';
import { requestPermission } from './permissions';

jest.mock('./alert');
jest.mock('./permissions');

jest.mock('expo-location', () => ({
  Accuracy: { High: 4 },
  getLastKnownPositionAsync: async () => null,
  getCurrentPositionAsync: jest.fn(),
  getForegroundPermissionsAsync: jest.fn(),
}));

test('the phone looks for its position once, for all who ask meanwhile', async () => {
  const search = jest.mocked(getCurrentPositionAsync);
  search.mockRejectedValueOnce(new Error('No signal'));
  await expect(Promise.all([getPosition(), getPosition()])).rejects.toThrow('No signal');
  expect(search).toHaveBeenCalledTimes(1);

  search.mockResolvedValueOnce({ coords: { latitude: 1, longitude: 2 } } as LocationObject);
  expect(await getPosition()).toEqual({ latitude: 1, longitude: 2 });
});

test.each([
  ['never asked', 'undetermined', false, { questions: 0, requests: 1 }],
  ['refused', 'denied', false, { questions: 0, requests: 0 }],
  ['refused, and now hears why', 'denied', true, { questions: 1, requests: 1 }],
])('a user was %s', async (_, status, hasReason, { questions, requests }) => {
  jest.clearAllMocks();
  jest
    .mocked(getForegroundPermissionsAsync)
    .mockResolvedValue({ status, canAskAgain: true } as LocationPermissionResponse);
  jest.mocked(ask).mockImplementation(({ buttons }) => buttons?.[1].onPress?.());
  const reason = {
    title: 'Where?',
    message: 'For you',
    later: 'Later',
    cancel: 'No',
    allow: 'Yes',
  };
  await requestLocation(hasReason ? reason : undefined);
  expect(ask).toHaveBeenCalledTimes(questions);
  expect(requestPermission).toHaveBeenCalledTimes(requests);
});
