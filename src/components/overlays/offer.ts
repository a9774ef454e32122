import { hasScreenReader } from '@/platform/accessibility';
import { showToast } from './showToast';

/** Says in passing what can be done about something. Whoever listens gets longer to reach it. */
export async function offer(text: string, title: string, onPress: () => void) {
  const showsFor = (await hasScreenReader()) ? 60_000 : 10_000;
  showToast(text, { showsFor, action: { title, onPress } });
}
