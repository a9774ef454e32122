import { act, screen } from '@testing-library/react-native';
import { openHospital } from '@/components/hospitals/openHospital';
import { closePages, goBack, leaveTo } from '@/navigation';
import { setIsAuthorized } from '@/store/app/persistSlice';
import { setSelectedHospitals, setSelectedReasonsForVisit } from '@/store/scheduling/slice';
import { openStack, press, route } from '@/testing/openStack';
import { withServices } from '@/testing/withServices';
import HospitalDetails from './HospitalDetails';

const { store } = withServices();

const midtown = { HospitalId: 1201, HospitalName: 'Midtown' };
const reno = { HospitalId: 1217, HospitalName: 'Reno' };

test('a booking that begins here is a new one, and leads back to this hospital', async () => {
  store.dispatch(setIsAuthorized(true));
  store.dispatch(setSelectedReasonsForVisit({ notes: 'Of the last visit' }));
  await openStack('FindNearByLocation', {
    screens: { HospitalDetails },
    beyond: ['FindNearByLocation', 'WhoAreWeScheduling'],
  });
  const begin = () => press(screen.getByRole('button', { name: /Make an appointment/ }));
  await act(async () => openHospital(midtown));

  const close = () => {
    const { SCREEN_ON_CLOSE, PARAMS_ON_CLOSE } = store.getState().SCHEDULE_REDUCER;
    leaveTo(SCREEN_ON_CLOSE, PARAMS_ON_CLOSE);
  };
  const closeElsewhere = () => {
    closePages('HospitalDetails');
    close();
  };
  for (const leave of [goBack, close, closeElsewhere]) {
    await begin();
    expect(route()).toBe('WhoAreWeScheduling');
    expect(store.getState().SCHEDULE_REDUCER).toMatchObject({
      VISIT_HOSPITAL: midtown,
      REASONS: { SELECTED_REASON: null },
    });
    act(() => void store.dispatch(setSelectedHospitals(reno)));
    await act(async () => leave());
    expect(screen.getByText('Midtown')).toBeTruthy();
  }

  await act(async () => openHospital(reno));
  expect(screen.getByText('Reno')).toBeTruthy();
});
