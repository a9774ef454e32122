/*
 * Shows the current pet's pages in a bottom sheet and opens the one that is pressed. Sections and
 * navigation come from `usePetPages`, the name from the store, and the caller owns whether the
 * sheet is open.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { LRVBottomSheet } from '@/components/overlays/LRVBottomSheet';
import { tID } from '@/foundation/theme/scaling';
import { useAppSelector } from '@/store';
import { LRVUserProfileView } from './LRVUserProfileView';
import { usePetPages } from './usePetPages';

interface SideMenuModelProps {
  visible: boolean;
  onClose: () => void;
  /** Of the screen's `useSheet`. */
  afterSheet: (next: () => void) => void;
}

/** The menu of the current pet's pages. */
export function SideMenuModel({ visible, onClose, afterSheet }: SideMenuModelProps) {
  // The hook renders again when the window changes, so the limit follows a rotation: a height of
  // 800 lets the list grow to 640 before it scrolls.
  const { height } = useWindowDimensions();
  const { sections, openPage } = usePetPages();
  const name = useAppSelector((state) => state.HOME_REDUCER.PetItem?.Name);

  return (
    <LRVBottomSheet
      visible={visible}
      backDrop={onClose}
      onSwipeDownStatus
      hasOwnScroll
      isShowHomeIndicator
      buttonStyle
      openDropSheetCallout="Pet menu"
    >
      <ScrollContainerView style={{ maxHeight: height * 0.8 }}>
        <LRVUserProfileView
          data={sections}
          name={name}
          onClick={(page) => {
            // Closing is asked for first, and the page is handed to `afterSheet` instead of being
            // opened here, so that function decides when the navigation runs.
            onClose();
            afterSheet(() => openPage(page));
          }}
          testId={tID('petoverview-screen')}
        />
        <View style={styles.end} />
      </ScrollContainerView>
    </LRVBottomSheet>
  );
}

const styles = StyleSheet.create({ end: { height: 50 } });
