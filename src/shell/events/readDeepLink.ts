import type { RouteParams } from '@/navigation';

type Target =
  | { route: 'ResetPassword'; params: RouteParams['ResetPassword'] }
  | { route: 'SignUpForMyLorvane'; params: RouteParams['SignUpForMyLorvane'] };

/** What a link into the app opens; nothing for any other link. */
export function readDeepLink(link: string): Target | undefined {
  const text = link.split('://').pop() ?? '';
  // Mails carry the values last and as they are.
  const valueOf = (name: string): string | undefined => text.split(`${name}=`)[1];
  if (text.includes('ResetPassword')) {
    return { route: 'ResetPassword', params: { token: valueOf('token') } };
  }
  if (text.includes('ClientID')) {
    return { route: 'SignUpForMyLorvane', params: { clientID: valueOf('accountNumber') } };
  }
  return undefined;
}
