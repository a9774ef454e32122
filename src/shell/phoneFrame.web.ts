import { Theme } from '@/foundation/theme/Theme';

/**
 * Shows the app in a phone's size in the middle of a desktop's window: a frame with this same page, so
 * that every measure is a phone's. False where the page itself is to be the app: in that frame, in a
 * smaller window, and on a tablet, which is as wide on its side but has no mouse.
 */
export function drawPhoneFrame() {
  const isDesktop = window.innerWidth >= 1200 && !window.matchMedia('(pointer: coarse)').matches;
  if (!isDesktop || window.self !== window.top) return false;

  const frame = document.createElement('iframe');
  frame.src = window.location.href;
  frame.title = document.title;
  frame.style.cssText = `
    width: 390px; height: 844px; max-height: calc(100% - 48px); margin: auto;
    border: 0; border-radius: 36px; box-shadow: 0 12px 48px #0002;`;
  document.body.style.cssText = `margin: 0; background-color: ${Theme.colors.background.primary}`;
  frame.addEventListener('load', () => {
    // The window is named like the page that it shows.
    const shown = frame.contentDocument!;
    const follow = () => (document.title = shown.title);
    new MutationObserver(follow).observe(shown.head, { childList: true, subtree: true });
    follow();
  });
  document.getElementById('root')!.append(frame);

  // A link from a mail opens an account: only the frame may know it.
  window.history.replaceState(null, '', window.location.pathname);
  Object.defineProperty(window, 'testHooks', {
    get: () => (frame.contentWindow as { testHooks?: object } | null)?.testHooks,
  });
  return true;
}
