import { showToast } from '@/components/overlays/showToast';
import { copyText } from '@/platform/clipboard';
import { useAppSelector } from '@/store';

/** Copies a text for a client and tells so; guests copy nothing. */
export function useCopyText() {
  const isClient = useAppSelector((state) => state.PERSIST_REDUCER.IS_AUTHORIZED);

  return async (text: string | null | undefined) => {
    if (!isClient || !text) return;
    await copyText(text);
    showToast('Text copied to clip board');
  };
}
