/*
 * Draws a card button that reports a tap, then opens the shop, and shows itself as loading and
 * disabled while it waits for that call.
 */
import { useState, type ComponentProps } from 'react';
import { CardButton } from '@/components/core/CardButton';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { openSignedIn } from '@/foundation/device/webHandOff';
import { settings } from '@/foundation/settings';
import type { AnalyticsTag } from '@/foundation/tables/tags';
import { store } from '@/store';

interface ShopButtonProps extends Omit<ComponentProps<typeof CardButton>, 'onPress'> {
  /** Reported with each tap. */
  tag?: AnalyticsTag;
}

/** Opens the online shop with the client signed in there. */
export function ShopButton({ tag, ...look }: ShopButtonProps) {
  const [isBusy, setIsBusy] = useState(false);

  const open = async () => {
    fireAnalyticEvent(tag);
    setIsBusy(true);
    // The sign-in is read from the store at the tap, not on render, so the button needs no
    // subscription to use the current one.
    await openSignedIn(store.getState().PERSIST_REDUCER, settings.shop);
    setIsBusy(false);
  };

  return (
    <CardButton {...look} disabled={isBusy} loadingLabRecordDownLoad={isBusy} onPress={open} />
  );
}
