import { joinConversation } from './conversation';
import { makeRoom } from './room';
import { drive } from './standIn';
import type { Conversation } from './types';

const identity = 'zoë@mail.example';
/**
 * The name has a letter outside ASCII: it comes back right only if the payload is decoded as UTF-8
 * bytes.
 */
const payload = Buffer.from(JSON.stringify({ identity, room: 'meeting-7' })).toString('base64url');
const localToken = `standin.${payload}`;

/**
 * Awaiting this lets callbacks already given to `queueMicrotask` run first, such as a failed
 * connect or `onJoined`.
 */
const nextTurn = () => new Promise(process.nextTick);

function listenToRoom() {
  const events = {
    onFailedToConnect: jest.fn(),
    onVideoAdded: jest.fn(),
    onVideoRemoved: jest.fn(),
    onVideoDisabled: jest.fn(),
    onVideoEnabled: jest.fn(),
  };
  return { events, room: makeRoom(() => null, events) };
}

it('meets the provider in the stand-in room', async () => {
  const { events, room } = listenToRoom();
  // Counts for one connect only: the first fails, the second joins.
  drive.failNextConnect();
  room.connect('1', localToken);
  await nextTurn();
  expect(events.onFailedToConnect).toHaveBeenCalledTimes(1);

  room.connect('1', localToken);
  drive.provider.join({ enabled: false });
  expect(events.onVideoAdded).toHaveBeenCalledWith(expect.objectContaining({ enabled: false }));
  drive.provider.resume();
  expect(events.onVideoEnabled).toHaveBeenCalledTimes(1);

  room.disconnect();
  drive.provider.leave();
  expect(events.onVideoRemoved).not.toHaveBeenCalled();
  expect(drive.log).toContainEqual({ op: 'connect', roomName: '1' });
});

it('sends and receives messages in the stand-in conversation', async () => {
  const events = { onJoined: jest.fn(), onMessage: jest.fn(), onConnectionError: jest.fn() };
  const leave = joinConversation(localToken, events);
  await nextTurn();
  const [conversation]: [Conversation] = events.onJoined.mock.lastCall;
  expect(conversation.uniqueName).toBe('meeting-7');

  await conversation.send('Hello');
  drive.say('Good morning');
  // Messages of other conversations are passed on too; `conversationName` tells them apart.
  drive.say('About last week', 'meeting-3');
  leave();
  drive.say('Anybody there?');
  expect(events.onMessage.mock.calls).toEqual([
    [{ author: identity, body: 'Hello', conversationName: 'meeting-7' }],
    [{ author: 'provider', body: 'Good morning', conversationName: 'meeting-7' }],
    [{ author: 'provider', body: 'About last week', conversationName: 'meeting-3' }],
  ]);
});

it('fails openly where the build lacks the vendor', async () => {
  const { events, room } = listenToRoom();
  // Without the `standin.` prefix the vendor's room is chosen; its getter gives null here, so
  // connecting throws and the catch reports the failure.
  room.connect('1', 'a real token');
  const onConnectionError = jest.fn();
  joinConversation('a real token', {
    onJoined: jest.fn(),
    onMessage: jest.fn(),
    onConnectionError,
  });
  await nextTurn();
  expect(events.onFailedToConnect).toHaveBeenCalledTimes(1);
  expect(onConnectionError).toHaveBeenCalledWith({ terminal: true });
});
