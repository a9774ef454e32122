/** Every address opened outside the app, so that a test can read what a tap did. */
export const opened: string[] = [];

let launchLinkTaken = false;

/** The page's own address; `/?ResetPassword&token=abc` tries the reset link. */
export async function takeLaunchLink(): Promise<string | null> {
  if (launchLinkTaken) return null;
  launchLinkTaken = true;
  const link = window.location.href;
  // A link from a mail opens an account: it must not stay in the address bar.
  window.history.replaceState(window.history.state, '', window.location.pathname);
  return link;
}

/** A browser loads the page anew for another address. */
export const onLink = () => () => undefined;

export const canOpenLink = async () => true;

/** Web pages open in a new tab; what only a phone can open is noted. */
export async function openLink(address: string): Promise<boolean> {
  opened.push(address);
  if (/^https?:/i.test(address)) window.open(address, '_blank', 'noopener');
  return true;
}
