import { act, renderHook } from '@testing-library/react-native';
import { NavigationHistoryProvider, useNavigationHistory } from './NavigationHistory';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('leaves the recorded pages in the stack as they are, with the new parameters above their own', () => {
  const { result } = renderHook(useNavigationHistory, { wrapper: NavigationHistoryProvider });
  const dispatch = jest.fn();
  const routes = [
    { key: '1', name: 'PetLabRecords', params: { referer: 5, action: { left: {} } } },
    { key: '2', name: 'ListTestLabResult', params: { listLabs: ['blood'] } },
  ];
  const navigator = { dispatch, getState: () => ({ routes }) as never };

  act(() => {
    result.current.clearNavigationHistory();
    result.current.navigateTo('PetLabRecords', navigator);
    result.current.navigateTo('ListTestLabResult', navigator);
    result.current.navigateTo('WeightTracker', navigator, { referer: 2 });
    jest.runAllTimers();
  });

  expect(result.current.getCurrentScreen()).toBe('WeightTracker');
  expect(dispatch.mock.lastCall[0].payload).toMatchObject({
    index: 2,
    routes: [
      { key: '1', name: 'PetLabRecords', params: { referer: 2, action: { left: {} } } },
      { key: '2', name: 'ListTestLabResult', params: { referer: 2, listLabs: ['blood'] } },
      { name: 'WeightTracker', params: { referer: 2 } },
    ],
  });
});

it('leaves a page alone that is the only one already', () => {
  const { result } = renderHook(useNavigationHistory, { wrapper: NavigationHistoryProvider });
  const dispatch = jest.fn();
  const routes = [{ key: '1', name: 'PetDetailsScreen' }];

  act(() => {
    result.current.clearNavigationHistory();
    result.current.navigateTo('PetDetailsScreen', {
      dispatch,
      getState: () => ({ routes }) as never,
    });
    jest.runAllTimers();
  });

  expect(dispatch).not.toHaveBeenCalled();
});
