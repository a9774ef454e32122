/*
 * Wraps the suggested visits in a bottom sheet and gives them a picture with "All caught up!" as
 * the content for an empty list. Nothing is loaded here: progress and retry come from the page,
 * which hands the same ones to its own list, so both show the same state.
 */
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Title } from '@/components/core/Title';
import type { Progress } from '@/components/core/useLoad';
import { LRVBottomSheet } from '@/components/overlays/LRVBottomSheet';
import { ImageView } from '@/foundation/primitives';
import type { RecommendedAppointment } from '@/store/home/types';
import { SuggestedVisits } from './SuggestedVisits';

/**
 * All but `visible` and `onClose` is spread onto `SuggestedVisits`, so a prop added here lands
 * there too unless it is taken out first.
 */
interface ActionItemsSheetProps {
  visible: boolean;
  progress: Progress;
  onRetry: () => void;
  /**
   * A choice doesn't close the sheet by itself; the caller has to close it or put another sheet in
   * its place.
   */
  onChoose: (item: RecommendedAppointment) => void;
  onClose: () => void;
}

/** The suggested visits, in a sheet that the bell at the top of the page opens. */
export const ActionItemsSheet = ({ visible, onClose, ...visits }: ActionItemsSheetProps) => (
  <LRVBottomSheet
    visible={visible}
    backDrop={onClose}
    isShowHomeIndicator
    openDropSheetCallout="Action items"
    closeBtnAccessibilityLabel="Close button"
    closeBtnAccessibilityHint="Tap to close."
  >
    <View style={styles.content}>
      <SuggestedVisits {...visits}>
        <View style={styles.empty}>
          <ImageView
            source={IconAssets.no_action_items}
            accessible={false}
            resizeMode="contain"
            style={styles.picture}
          />
          <Title accessibilityLabel="All caught up! -" accessibilityHint="No Action items">
            All caught up!
          </Title>
        </View>
      </SuggestedVisits>
    </View>
  </LRVBottomSheet>
);

const styles = StyleSheet.create({
  content: { paddingTop: 8 },
  empty: { alignItems: 'center', gap: 12 },
  picture: { width: 220, height: 150, flexGrow: 0 },
});
