/*
 * Shows a searchable list of breeds with a tick box for a mixed breed, and reports the row that is
 * pressed together with the tick. BreedSheet holds the search text, while BreedList holds the tick
 * and filters the breeds anew on each render. Picking a breed doesn't close the sheet here; the
 * caller does that by changing `visible`. Loading is the caller's too: the list only reads
 * `progress` and asks for another attempt through `onRetry`.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { LoadFailure } from '@/components/core/LoadFailure';
import type { Progress } from '@/components/core/useLoad';
import { LRVCheckBoxItem } from '@/components/inputs/LRVCheckBoxItem';
import { LRVTextInput } from '@/components/inputs/LRVTextInput';
import { ImageView, TextView, TouchableView } from '@/foundation/primitives';
import { AddPetTexts } from '@/foundation/tables/texts/AddPetTexts';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { Theme } from '@/foundation/theme/Theme';
import type { BreedRecord } from '@/store/scheduling/types';
import { EmptyList } from './EmptyList';
import { PetSheet, type PetSheetState } from './PetSheet';

const MIXED_BREED = 'Mixed breed (optional)';

interface BreedSheetProps extends PetSheetState {
  /** The breeds of the pet's species, in the order to show. */
  breeds: BreedRecord[];
  /** How far the breeds are. */
  progress: Progress;
  /** Loads them again after a failure. */
  onRetry: () => void;
  /** The name of the breed picked before, or an empty text. */
  chosen: string;
  /**
   * Only the first value of the box: a change of this while the list is mounted doesn't move the
   * tick.
   */
  isMixed: boolean;
  /**
   * Gets the tick as it stands in the box, which can differ from the `isMixed` that was passed in.
   */
  onPick: (breed: BreedRecord, isMixed: boolean) => void;
  /** What was searched for is gone once a breed is picked. */
  forgetsSearch?: boolean;
  /** The box was ticked or unticked; without a breed that changes only the next pick. */
  onToggleMixed?: (isMixed: boolean) => void;
  testIDs: {
    panel?: string;
    search: string;
    mixedBox: string;
    mixedImage: string;
    mixedLabel: string;
    row: (breed: BreedRecord) => string;
  };
}

/** Asks for a pet's breed. What was searched for is still there when the sheet opens again. */
export function BreedSheet({ visible, onClose, onSwipeDownStatus, ...breeds }: BreedSheetProps) {
  // Held here and not in BreedList, whose own state is lost whenever the sheet's content is
  // unmounted.
  const [search, setSearch] = useState('');
  return (
    <PetSheet
      title={AddPetTexts.BREEDTITLE}
      closeHint="Closes the What is your pet’s breed? dropsheet"
      visible={visible}
      onClose={onClose}
      onSwipeDownStatus={onSwipeDownStatus}
      hasOwnScroll
    >
      <BreedList {...breeds} search={search} setSearch={setSearch} />
    </PetSheet>
  );
}

interface BreedListProps extends Omit<BreedSheetProps, keyof PetSheetState> {
  search: string;
  setSearch: (text: string) => void;
}

/**
 * An empty list has three meanings. With no breeds and a failed load it offers another attempt.
 * With breeds that the search has all ruled out, or a finished load that brought none, it gives a
 * reason. Otherwise the load is still under way, and EmptyList without a reason shows a spinner.
 * Breeds that are already there stay listed even if `progress` says "failed".
 */
function BreedList({
  breeds,
  progress,
  onRetry,
  chosen,
  isMixed,
  onPick,
  forgetsSearch,
  onToggleMixed,
  testIDs,
  search,
  setSearch,
}: BreedListProps) {
  // Follows the window when it is turned or resized: 800 high gives a panel of 560, which
  // flexShrink lets become smaller where there is less room.
  const { height } = useWindowDimensions();
  const [isTicked, setIsTicked] = useState(isMixed);
  // Both sides are compared in lower case and anywhere in the name, so "RET" finds "Golden
  // Retriever". An empty search is part of every name and leaves the whole list.
  const wanted = search.toLowerCase();

  // Both calls use the tick of the current render, so the box and the caller get the same value:
  // from false, the box turns true and the caller hears true.
  const toggle = () => {
    setIsTicked(!isTicked);
    onToggleMixed?.(!isTicked);
  };

  return (
    // The sheet stays as high as it is while a search makes the list shorter.
    <View testID={testIDs.panel} style={[styles.panel, { height: height * 0.7 }]}>
      <LRVTextInput
        value={search}
        onChangetext={setSearch}
        placeholder={AddPetTexts.BREEDSRCHPLACE}
        maxLength={30}
        applyInputBorder
        showErrorMessage={false}
        isSuffix
        iconStatus
        iconSrc={search ? IconAssets.cancelIcon : IconAssets.search}
        iconPress={() => setSearch('')}
        accessibilityLblImage={search ? 'Clear search' : 'Search'}
        accessibilityHintImage={search ? 'Tap to clear the search' : ''}
        accessibilityLbl="Search bar. Text Field"
        accessibilityHintText="Tap to search"
        testID={testIDs.search}
      />
      <TouchableView
        flex-d="row"
        flex-ai="center"
        style={styles.mixed}
        accessibilityRole="checkbox"
        accessibilityLabel={MIXED_BREED}
        accessibilityHint="Tap to select"
        aria-checked={isTicked}
        testID={testIDs.mixedBox}
        onPress={toggle}
      >
        <ImageView
          source={isTicked ? IconAssets.checkBox_check : IconAssets.checkBox_uncheck}
          w={32}
          h={32}
          resizeMode="contain"
          accessible={false}
          testID={testIDs.mixedImage}
        />
        <TextView size={15} color={Theme.colors.text.secondary} testID={testIDs.mixedLabel}>
          {MIXED_BREED}
        </TextView>
      </TouchableView>
      <FlatList
        data={breeds.filter(({ Name }) => Name.toLowerCase().includes(wanted))}
        keyExtractor={({ Identity }) => `${Identity}`}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        initialNumToRender={12}
        renderItem={({ item }) => (
          <LRVCheckBoxItem
            label={item.Name}
            isSelected={item.Name === chosen}
            testID={testIDs.row(item)}
            onClick={() => {
              // Clears the text in BreedSheet, so the next opening starts with the full list.
              // Without the flag the search stays as it was.
              if (forgetsSearch) setSearch('');
              onPick(item, isTicked);
            }}
          />
        )}
        ListEmptyComponent={
          breeds.length === 0 && progress === 'failed' ? (
            <LoadFailure what="breeds" message="We couldn’t load the breeds." onRetry={onRetry} />
          ) : (
            <EmptyList
              reason={
                breeds.length > 0 || progress === 'loaded'
                  ? CommonTexts.NO_HOSPITAL_AVAILABLE
                  : undefined
              }
            />
          )
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flexShrink: 1 },
  mixed: { gap: 10, minHeight: 44, marginVertical: 12 },
});
