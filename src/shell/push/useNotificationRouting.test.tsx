import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { store } from '@/store';
import { setIsSplashLoaded, setNotification } from '@/store/app/appSlice';
import { endSession } from '@/store/app/endSession';
import { setIsAuthorized } from '@/store/app/persistSlice';
import { setAllPetList } from '@/store/home/slice';
import type { Notification } from '@/store/notifications/types';
import { handleNotification } from './handleNotification';
import { useNotificationRouting } from './useNotificationRouting';

jest.mock('./handleNotification');

const follow = () =>
  renderHook(useNotificationRouting, {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });

beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch(setNotification(null));
});

test('a message that has started the app for a guest opens above the first page', () => {
  const notification = { CustomAction: 'navigate' } as Notification;
  store.dispatch(setNotification(notification));
  follow();
  expect(handleNotification).not.toHaveBeenCalled();
  act(() => void store.dispatch(setIsSplashLoaded(true)));
  expect(handleNotification).toHaveBeenCalledTimes(1);
});

test('a message that waited for the sign-in also opens for a client without pets', () => {
  store.dispatch(setIsSplashLoaded(true));
  store.dispatch(setNotification({ CustomAction: 'navigate' } as Notification));
  follow();
  act(() => void store.dispatch(setIsAuthorized(true)));
  expect(handleNotification).toHaveBeenCalledTimes(1);
  const loadPets = () => act(() => void store.dispatch(setAllPetList({ data: [] })));
  loadPets();
  expect(handleNotification).toHaveBeenCalledTimes(2);
  loadPets();
  expect(handleNotification).toHaveBeenCalledTimes(2);
});

test('a message about which the services are asked already isn’t handed in again with the pets', () => {
  store.dispatch(setIsAuthorized(true));
  store.dispatch(setAllPetList({ data: [] }));
  store.dispatch(setNotification({ CustomAction: 'navigate' } as Notification));
  follow();
  act(() => void store.dispatch(setAllPetList({ data: [{ PatientGuid: 'rex', Name: 'Rex' }] })));
  expect(handleNotification).toHaveBeenCalledTimes(1);
});

test('a message that the services answered with the login page opens after the next sign-in', () => {
  const pets = { data: [{ PatientGuid: 'rex', Name: 'Rex' }] };
  store.dispatch(setIsSplashLoaded(true));
  store.dispatch(setIsAuthorized(true));
  store.dispatch(setAllPetList(pets));
  store.dispatch(setNotification({ CustomAction: 'navigate' } as Notification));
  follow();
  act(endSession);
  expect(handleNotification).toHaveBeenCalledTimes(1);
  act(() => void store.dispatch(setIsAuthorized(true)));
  act(() => void store.dispatch(setAllPetList(pets)));
  expect(handleNotification).toHaveBeenCalledTimes(2);
});
