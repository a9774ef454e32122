import { store } from '@/store';
import { initNotificationMessage } from './requests';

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
