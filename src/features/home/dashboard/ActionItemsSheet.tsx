import { StyleSheet, View } from 'react-native';
import { ActionItems } from '@/components/appointments/ActionItems';
import { IconAssets } from '@/components/assets';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { LoadFailure } from '@/components/core/LoadFailure';
import { SectionTitle } from '@/components/core/SectionTitle';
import { Title } from '@/components/core/Title';
import { LRVBottomSheet } from '@/components/overlays/LRVBottomSheet';
import { ImageView } from '@/foundation/primitives';
import { useAppSelector } from '@/store';
import type { RecommendedAppointment } from '@/store/home/types';
import { LoadingRows } from './LoadingRows';
import type { Progress } from './useHomeData';

interface ActionItemsSheetProps {
  visible: boolean;
  progress: Progress;
  onRetry: () => void;
  onChoose: (item: RecommendedAppointment) => void;
  onClose: () => void;
}

/** The suggested visits, from the top of the page. */
export function ActionItemsSheet({
  visible,
  progress,
  onRetry,
  onChoose,
  onClose,
}: ActionItemsSheetProps) {
  const isEmpty = useAppSelector(
    (state) => state.HOME_REDUCER.recommendedAppointments.length === 0,
  );

  const content = () => {
    if (progress === 'loading') return <LoadingRows />;
    if (!isEmpty) return <ActionItems onChoose={onChoose} />;
    return progress === 'failed' ? (
      <LoadFailure what="action items" onRetry={onRetry} />
    ) : (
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
    );
  };

  return (
    <LRVBottomSheet
      visible={visible}
      backDrop={onClose}
      isShowHomeIndicator
      openDropSheetCallout="Action items"
      closeBtnAccessibilityLabel="Close button"
      closeBtnAccessibilityHint="Tap to close."
    >
      <ScrollContainerView>
        <View style={styles.content}>
          <SectionTitle icon={IconAssets.flag}>Action items</SectionTitle>
          {content()}
        </View>
      </ScrollContainerView>
    </LRVBottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, paddingTop: 8 },
  empty: { alignItems: 'center', gap: 12 },
  picture: { width: 220, height: 150, flexGrow: 0 },
});
