import Toast from 'react-native-toast-message';
import { showToast } from '@/components/overlays/showToast';
import { onReturnToApp } from '@/platform/appState';
import { saveCopy } from '@/platform/saveCopy';

/**
 * Android hides the app's own folder, and the notice that opens a document again soon goes: back from
 * reading it, the user is offered a copy of his own.
 */
export function offerCopy(path: string, name: string, opened: Promise<boolean>) {
  const offer = () => {
    stop();
    Toast.show({
      type: 'lrvAction',
      text1: `Keep ${name}.pdf on your phone?`,
      visibilityTime: 10_000,
      props: { action: 'Save a copy', onPress: () => save(path, name) },
    });
  };
  const stop = onReturnToApp(offer);
  // Without an app that shows it, a copy is all that the user gets.
  opened.then((isShown) => isShown || offer());
}

async function save(path: string, name: string) {
  const isSaved = await saveCopy(path, `${name}.pdf`).catch(() => undefined);
  if (isSaved === false) return;
  const text1 = isSaved ? `${name}.pdf is saved.` : 'The copy couldn’t be saved.';
  showToast(text1);
}
