import Toast from 'react-native-toast-message';
import { copyText } from '@/platform/clipboard';
import { useAppSelector } from '@/store';

/** Copies a text for a client and tells so; guests copy nothing. */
export function useCopyText() {
  const isClient = useAppSelector((state) => state.PERSIST_REDUCER.IS_AUTHORIZED);

  return async (text: string | null | undefined) => {
    if (!isClient || !text) return;
    await copyText(text);
    Toast.show({ type: 'lrvToast', text1: 'Text copied to clip board', visibilityTime: 3000 });
  };
}
