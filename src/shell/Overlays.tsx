import { useEffect } from 'react';
import { AlertHost } from '@/components/overlays/AlertHost';
import { hideToast } from '@/components/overlays/showToast';
import { ToastLayer } from '@/components/overlays/ToastLayer';
import { useAppSelector } from '@/store';

/** What lies above every screen: toasts and, outside iOS, the app's own alerts. */
export default function Overlays() {
  const isClient = useAppSelector((state) => state.PERSIST_REDUCER.IS_AUTHORIZED);
  // Signing in or out closes all pages, and with them their toasts and alerts.
  useEffect(() => hideToast, [isClient]);
  return (
    <>
      <ToastLayer />
      <AlertHost key={String(isClient)} />
    </>
  );
}
