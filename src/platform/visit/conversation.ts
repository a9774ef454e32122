import { isStandInToken, joinStandInConversation } from './standIn';
import type { ConversationEvents } from './types';

interface VendorConversation {
  uniqueName: string;
  prepareMessage: () => MessageBuilder;
}

interface VendorMessage {
  author: string | null;
  body: string | null;
  conversation: VendorConversation;
}

interface MessageBuilder {
  setBody: (text: string) => MessageBuilder;
  build: () => { send: () => Promise<unknown> };
}

/**
 * Describes just the part of the vendor's client that is used here; the types aren't checked
 * against the package, as it is loaded with `require`.
 */
interface VendorClient {
  on(event: 'conversationJoined', listener: (conversation: VendorConversation) => void): void;
  on(event: 'messageAdded', listener: (message: VendorMessage) => void): void;
  on(event: 'connectionError', listener: ConversationEvents['onConnectionError']): void;
  removeAllListeners: () => void;
  shutdown: () => Promise<void>;
}

/** Joins the conversations that the token opens; returns the way to leave them. */
export function joinConversation(token: string, events: ConversationEvents): () => void {
  if (isStandInToken(token)) return joinStandInConversation(token, events);
  const Client = loadVendorClient();
  if (!Client) {
    // Reported a microtask later, so that the caller already holds the function to leave when the
    // error arrives.
    queueMicrotask(() => events.onConnectionError({ terminal: true }));
    return () => undefined;
  }
  const client = new Client(token);
  client.on('conversationJoined', (conversation) =>
    events.onJoined({
      uniqueName: conversation.uniqueName,
      async send(text) {
        // A message that can't be sent rejects here, and so reaches whoever called `send`.
        await conversation.prepareMessage().setBody(text).build().send();
      },
    }),
  );
  client.on('messageAdded', ({ author, body, conversation }) =>
    events.onMessage({ author, body, conversationName: conversation.uniqueName }),
  );
  client.on('connectionError', events.onConnectionError);
  return () => {
    // Listeners go first, so that nothing the shutdown sets off reaches a caller who has left.
    client.removeAllListeners();
    void client.shutdown();
  };
}

/** Only builds for the vendor's service carry its client. */
function loadVendorClient(): (new (token: string) => VendorClient) | null {
  try {
    // eslint-disable-next-line @typescript-eslint/no-require-imports -- an import needs the module
    return require('@twilio/conversations').Client;
  } catch {
    // A package that can't be loaded gives null, which `joinConversation` reports as a terminal
    // connection error.
    return null;
  }
}
