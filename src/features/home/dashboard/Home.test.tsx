import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { tID } from '@/foundation/theme/scaling';
import { navigationRef } from '@/navigation';
import { NavigationHistoryProvider } from '@/navigation/NavigationHistory';
import { setAppointmentId, setReschedule } from '@/store/scheduling/slice';
import { withServices } from '@/testing/withServices';
import Home from './Home';

const { store, signIn, switchTo } = withServices();
const Stack = createNativeStackNavigator();

beforeAll(() => signIn());

const open = () =>
  render(
    <Provider store={store}>
      <NavigationHistoryProvider>
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="Home" component={Home} />
          </Stack.Navigator>
        </NavigationContainer>
      </NavigationHistoryProvider>
    </Provider>,
  );

const appointments = () => screen.findByTestId(tID('upcoming-appointment-cardMochi/view-details'));

test('appointments that can’t be loaded are not told to be none', async () => {
  await switchTo('next', { path: 'GetUpcomingAppointments', status: 500 });
  open();
  fireEvent.press(await screen.findByTestId(tID('home/retry-appointments-btn')));
  expect(screen.queryByText('Need an appointment?')).toBeNull();
  await appointments();
});

test('coming home ends a reschedule at once', async () => {
  store.dispatch(setReschedule(true));
  store.dispatch(setAppointmentId('APT-3001'));
  open();
  expect(store.getState().SCHEDULE_REDUCER).toMatchObject({
    isReschedule: false,
    AppointmentId: '',
  });
  await appointments();
});
