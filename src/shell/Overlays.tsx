import { AlertHost } from '@/components/overlays/AlertHost';
import { ToastLayer } from '@/components/overlays/ToastLayer';

/** What lies above every screen: toasts and, outside iOS, the app's own alerts. */
export default function Overlays() {
  return (
    <>
      <ToastLayer />
      <AlertHost />
    </>
  );
}
