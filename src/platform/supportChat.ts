import { IS_NON_PROD_RELEASE } from './build';
import { openLink } from './links';

interface ChatSettings {
  appId: string;
  domain: string;
  /** The customer service's page, which holds the conversation until the vendor's SDK is plugged in. */
  webChat: string;
}

interface ChatUser {
  identifier: string;
  name: string;
  userName: string;
  userId: string;
}

export interface ChatConversation {
  tags: string[];
  enableInAppNotification: boolean;
  fullPrivacy: boolean;
  enableLogging: boolean;
  /** What the customer service sees beside the conversation; the vendor's SDK has two names for it. */
  cifs: IssueFields;
  customIssueFields: IssueFields;
}

type IssueFields = Record<string, { type: string; value?: string }>;

let settings: ChatSettings | undefined;

/** What the chat was asked to do, for tests and testers only: it names people. */
export const chatCalls: { op: string; [detail: string]: unknown }[] = [];

export function installSupportChat(chosen: ChatSettings): void {
  settings = chosen;
  record({ op: 'install', ...chosen });
}

/** Signs in as this user, then opens the conversation; false when that is not possible. */
export async function startSupportChat(
  user: ChatUser,
  conversation: ChatConversation,
): Promise<boolean> {
  logOutOfSupportChat();
  record({ op: 'logIn', ...user });
  record({ op: 'showConversation', ...conversation });
  return settings ? openLink(settings.webChat) : false;
}

/** Whoever opens the chat next starts a conversation of their own. */
export function logOutOfSupportChat(): void {
  record({ op: 'logOut' });
}

function record(call: (typeof chatCalls)[number]) {
  if (!IS_NON_PROD_RELEASE) return;
  chatCalls.push(call);
  console.debug('[support chat]', call.op);
}
