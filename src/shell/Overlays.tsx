import { AlertHost } from '@/components/overlays/AlertHost';
import { ToastLayer } from '@/components/overlays/ToastLayer';
import { useAppSelector } from '@/store';

/** What lies above every screen: toasts and, outside iOS, the app's own alerts. */
export default function Overlays() {
  const isClient = useAppSelector((state) => state.PERSIST_REDUCER.IS_AUTHORIZED);
  return (
    <>
      <ToastLayer />
      {/* All pages go with a sign-in, and with its end. So does what they have asked. */}
      <AlertHost key={String(isClient)} />
    </>
  );
}
