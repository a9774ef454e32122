/*
 * Shows the section of action items, or whatever fits the load progress when the store holds none.
 * Items in the store take precedence, so they stay in view during a reload and after a failed one.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ACTION_ITEM_HEIGHT } from '@/components/appointments/ActionItem';
import { ActionItems } from '@/components/appointments/ActionItems';
import { IconAssets } from '@/components/assets';
import { LoadFailure } from '@/components/core/LoadFailure';
import { Placeholder } from '@/components/core/Placeholder';
import { SectionTitle } from '@/components/core/SectionTitle';
import type { Progress } from '@/components/core/useLoad';
import { useAppSelector } from '@/store';
import type { RecommendedAppointment } from '@/store/home/types';

interface SuggestedVisitsProps {
  progress: Progress;
  onRetry: () => void;
  onChoose: (item: RecommendedAppointment) => void;
  /** Shown when no pet is due for anything. Without it, the section is left out then. */
  children?: ReactNode;
}

/** What the client's pets are due for. */
export function SuggestedVisits({ progress, onRetry, onChoose, children }: SuggestedVisitsProps) {
  const hasItems = useAppSelector((state) => state.HOME_REDUCER.recommendedAppointments.length > 0);
  // Picks what stands in for the list by progress: two placeholders, a retry card, or the parent's
  // children. All three are built on each render, but only the chosen one is used.
  const noItems = {
    loading: (
      <View style={styles.rows}>
        <Placeholder height={ACTION_ITEM_HEIGHT} />
        <Placeholder height={ACTION_ITEM_HEIGHT} />
      </View>
    ),
    failed: <LoadFailure what="action items" onRetry={onRetry} />,
    loaded: children,
  }[progress];

  // This happens only when loading has finished with no items and no children were given, since
  // the other two states yield an element. Returning early also drops the title.
  if (!hasItems && !noItems) return null;
  return (
    <View style={styles.section}>
      <SectionTitle icon={IconAssets.flag}>Action items</SectionTitle>
      {hasItems ? <ActionItems onChoose={onChoose} /> : noItems}
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: 12 }, rows: { gap: 8 } });
