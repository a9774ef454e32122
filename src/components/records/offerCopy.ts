import { offer } from '@/components/overlays/offer';
import { showToast } from '@/components/overlays/showToast';
import { onReturnToApp } from '@/platform/appState';
import { saveCopy } from '@/platform/saveCopy';

/**
 * Android hides the app's own folder, and the notice that opens a document again soon goes: back from
 * reading it, the user is offered a copy of his own.
 */
export function offerCopy(path: string, name: string, opened: Promise<boolean>) {
  const offerIt = () => {
    stop();
    offer(`Keep ${name}.pdf on your phone?`, 'Save a copy', () => save(path, name));
  };
  const stop = onReturnToApp(offerIt);
  // Without an app that shows it, a copy is all that the user gets.
  opened.then((isShown) => (isShown ? undefined : offerIt()));
}

async function save(path: string, name: string) {
  const isSaved = await saveCopy(path, `${name}.pdf`).catch(() => undefined);
  if (isSaved === false) return;
  showToast(isSaved ? `${name}.pdf is saved.` : 'The copy couldn’t be saved.');
}
