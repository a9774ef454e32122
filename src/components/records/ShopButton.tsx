import { useState, type ComponentProps } from 'react';
import { CardButton } from '@/components/core/CardButton';
import { openSignedIn } from '@/foundation/device/webHandOff';
import { settings } from '@/foundation/settings';
import { store } from '@/store';

/** Opens the online shop with the client signed in there. */
export function ShopButton(look: Omit<ComponentProps<typeof CardButton>, 'onPress'>) {
  const [isBusy, setIsBusy] = useState(false);

  const open = async () => {
    setIsBusy(true);
    await openSignedIn(store.getState().PERSIST_REDUCER, settings.shop);
    setIsBusy(false);
  };

  return (
    <CardButton {...look} disabled={isBusy} loadingLabRecordDownLoad={isBusy} onPress={open} />
  );
}
