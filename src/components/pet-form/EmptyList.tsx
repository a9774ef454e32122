import { ActivityIndicator } from 'react-native';
import { useAnnouncement } from '@/components/core/useAnnouncement';
import { TextView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';

/** Says in place of a list why that is empty. Without a reason the list is still on its way. */
export function EmptyList({ reason }: { reason?: string }) {
  useAnnouncement(reason);
  return reason ? (
    <TextView size={15} align="center" color={Theme.colors.text.secondary}>
      {reason}
    </TextView>
  ) : (
    <ActivityIndicator accessibilityLabel="Loading" color={Theme.colors.common.borderBlue} />
  );
}
