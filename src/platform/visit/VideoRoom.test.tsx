/*
 * Renders the video room over a fake vendor component and steers it through its ref, as a screen
 * would. The tests cover both ends of a visit: leaving on unmount, and a connection that throws at
 * once.
 */
import { act, render } from '@testing-library/react-native';
import { createRef } from 'react';
import type { Room } from './types';
import { VideoRoom } from './VideoRoom';

/**
 * Jest lifts `jest.mock` above the other code and lets its factory use outside variables only if
 * their names begin with `mock`.
 */
const mockSdk = { connect: jest.fn(), disconnect: jest.fn() };

jest.mock('./videoSdk', () => ({
  videoSdk: {
    TwilioVideo: class extends jest.requireActual<typeof import('react')>('react').Component {
      /**
       * A class gives the room's ref an instance that carries these two methods.
       */
      connect = mockSdk.connect;
      disconnect = mockSdk.disconnect;
      render = () => null;
    },
  },
}));

const events = {
  onFailedToConnect: jest.fn(),
  onVideoAdded: jest.fn(),
  onVideoRemoved: jest.fn(),
  onVideoDisabled: jest.fn(),
  onVideoEnabled: jest.fn(),
};

// Clears the recorded calls, so that the counts below start from zero in each test.
beforeEach(() => jest.clearAllMocks());

test("the vendor's room is left when its screen goes, whoever takes that away", () => {
  const room = createRef<Room>();
  const { unmount } = render(<VideoRoom ref={room} {...events} />);
  act(() => room.current?.connect('1', 'a real token'));
  expect(mockSdk.connect).toHaveBeenCalledWith({ roomName: '1', accessToken: 'a real token' });
  unmount();
  expect(mockSdk.disconnect).toHaveBeenCalledTimes(1);
});

test('one that refuses to begin has failed like any other', async () => {
  mockSdk.connect.mockImplementationOnce(() => {
    throw new Error('No camera');
  });
  const room = createRef<Room>();
  render(<VideoRoom ref={room} {...events} />);
  // The async `act` also waits for failures that are reported through a promise.
  await act(async () => room.current?.connect('1', 'a real token'));
  expect(events.onFailedToConnect).toHaveBeenCalledTimes(1);
});
