import { store } from '@/store';
import { resetPersist } from '../app/persistSlice';
import { initNotificationMessage } from './requests';

jest.mock('@/platform/build', () => ({
  ...jest.requireActual('@/platform/build'),
  IS_NON_PROD_RELEASE: true,
}));
const build = jest.requireMock<{ IS_NON_PROD_RELEASE: boolean }>('@/platform/build');

const logged = () => store.getState().PN_REDUCER.pushNotifications;
const current = () => store.getState().APP_REDUCER.NOTIFICATION;

test('messages of both platforms are flattened, logged and handed on', () => {
  const android = { title: 'Hello', alert: 'From Android', CustomAction: 'navigate' };
  store.dispatch(initNotificationMessage(android, 'android'));
  expect(current()).toEqual(android);

  const ios = {
    notification: {
      title: 'Time for a visit',
      body: 'Biscuit is due',
      data: { title: 'Not this one', CustomActionModule: 'petdetail', CustomActionID: '7' },
    },
    pressAction: { id: 'default' },
  };
  store.dispatch(initNotificationMessage(ios, 'ios'));
  expect(current()).toEqual({
    title: 'Time for a visit',
    alert: 'Biscuit is due',
    CustomActionModule: 'petdetail',
    CustomActionID: '7',
    Action: { id: 'default' },
    pressAction: 'default',
    category: null,
  });
  expect(logged()).toEqual([
    { raw: ios, parsed: current() },
    { raw: android, parsed: android },
  ]);

  store.dispatch(initNotificationMessage({ pressAction: { id: 'default' } }, 'ios'));
  expect(logged()).toHaveLength(2);
});

test('the phones of users keep no message', () => {
  store.dispatch(resetPersist());
  expect(logged()).toEqual([]);
  build.IS_NON_PROD_RELEASE = false;
  store.dispatch(initNotificationMessage({ alert: 'Biscuit is due' }, 'android'));
  expect(current()).toEqual({ alert: 'Biscuit is due' });
  expect(logged()).toEqual([]);
});
