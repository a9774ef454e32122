/*
 * Offers the pets for a choice in a horizontal row and passes the chosen id on through `onChoose`.
 * Two lists from the store feed it: `PetList` fills the row, and `AllPetList` supplies the
 * archived pets and decides whether placeholders are drawn instead. A tile after the pets toggles
 * the archived ones, which then follow it.
 */
import { useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { LRVPetListView } from '@/components/pets/LRVPetListView';
import { TextView } from '@/foundation/primitives';
import { ResourceTexts } from '@/foundation/tables/texts/ResourceTexts';
import { pxToPercent, tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { useAppSelector } from '@/store';

/** As large as the pets beside it. */
const TILE = pxToPercent(130);

interface Props {
  /**
   * `isArchived` tells which of the two lists was tapped; it isn't read from the pet again.
   */
  onChoose: (patientGuid: string, isArchived: boolean) => void;
}

/** The client's pets side by side; the archived ones follow on demand. */
export function PetRow({ onChoose }: Props) {
  const pets = useAppSelector((state) => state.HOME_REDUCER.PetList);
  const allPets = useAppSelector((state) => state.HOME_REDUCER.AllPetList);
  // Local to the row, so the archived pets are folded away again after a remount.
  const [showsArchived, setShowsArchived] = useState(false);
  // Keeps the pets whose `HidePet` is truthy. Of five pets with two hidden ones this leaves two;
  // with none the archive tile isn't drawn at all.
  const archived = allPets.filter(({ HidePet }) => HidePet);

  // The `accessible` wrapper joins the two placeholders into one element, so a screen reader says
  // "Loading" once instead of meeting two nameless boxes.
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {allPets.length === 0 ? (
        <View
          accessible
          accessibilityRole="progressbar"
          accessibilityLabel="Loading"
          style={styles.loading}
        >
          <View style={[styles.tile, styles.skeleton]} />
          <View style={[styles.tile, styles.skeleton]} />
        </View>
      ) : (
        <LRVPetListView
          data={pets}
          isPetListFromHome
          onClick={(id) => onChoose(id, false)}
          testID={tID('resource/petlistview')}
        />
      )}
      {archived.length > 0 && (
        <Pressable
          style={[styles.tile, styles.archive]}
          onPress={() => setShowsArchived(!showsArchived)}
          accessibilityRole="button"
          accessibilityState={{ expanded: showsArchived }}
          aria-expanded={showsArchived}
          accessibilityLabel={ResourceTexts.ARCHIEVED}
          accessibilityHint={
            showsArchived ? 'Tap to hide archived pets' : 'Tap to show archived pets'
          }
          testID={tID('resource/ARCHIEVED')}
        >
          <Image source={IconAssets.ic_archiveIcon} style={styles.icon} accessible={false} />
          <TextView size={14} color={Theme.colors.text.secondary}>
            {ResourceTexts.ARCHIEVED}
          </TextView>
        </Pressable>
      )}
      {showsArchived && (
        <LRVPetListView
          data={archived}
          isPetListFromHome
          grayscale
          onClick={(id) => onChoose(id, true)}
          testID={tID('resource/showBreedList')}
        />
      )}
    </ScrollView>
  );
}

/**
 * `tile` is shared by the placeholders and the archive tile, so a change of TILE resizes both.
 */
const styles = StyleSheet.create({
  row: { gap: 12, paddingVertical: 4 },
  loading: { flexDirection: 'row', gap: 12 },
  tile: { width: TILE, height: TILE, borderRadius: 16 },
  skeleton: { backgroundColor: Theme.colors.background.lightGray },
  archive: {
    gap: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 3,
    borderColor: Theme.colors.common.gray,
  },
  icon: { width: 48, height: 48 },
});
