import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { untilConnected } from './reconnect';

test('who waits for the line goes on when it is back, and listens no longer', async () => {
  const stop = jest.fn();
  let tell: (state: NetInfoState) => void = () => undefined;
  const state = (isConnected: boolean) => ({ isConnected }) as NetInfoState;
  jest.mocked(NetInfo.fetch).mockResolvedValueOnce(state(false));
  jest.mocked(NetInfo.addEventListener).mockImplementationOnce((listener) => {
    tell = listener;
    listener(state(false));
    return stop;
  });
  const onBack = jest.fn();
  const back = untilConnected().then(onBack);
  await new Promise(setImmediate);
  expect(onBack).not.toHaveBeenCalled();
  tell(state(true));
  await back;
  expect(stop).toHaveBeenCalled();
});
