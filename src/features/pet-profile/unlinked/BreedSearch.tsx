/*
 * Lists the breeds of the species selected in the store and narrows them by the typed text.
 * Mounting requests the breeds, while the rows come from the reducer, so breeds loaded before can
 * show during the request. Each render filters by species, sorts by name and then applies the
 * search. A tapped row hands its record to onPick; nothing is stored here, so the caller decides
 * what the pick changes and when the list closes.
 */
import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { LoadFailure } from '@/components/core/LoadFailure';
import { useLoad } from '@/components/core/useLoad';
import { LRVTextInput } from '@/components/inputs/LRVTextInput';
import { EmptyList } from '@/components/pet-form/EmptyList';
import { TextView, TouchableView } from '@/foundation/primitives';
import { byAlphabet } from '@/foundation/rules/texts';
import { AddPetTexts } from '@/foundation/tables/texts/AddPetTexts';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { useAppDispatch, useAppSelector } from '@/store';
import { initSetBreeds } from '@/store/pet-profile/requests';
import type { BreedRecord } from '@/store/scheduling/types';

interface BreedSearchProps {
  /**
   * Gets the whole record, so the caller can take both its name and its Identity.
   */
  onPick: (breed: BreedRecord) => void;
  /** The list shows all breeds while none matches the search. */
  isNeverEmpty?: boolean;
  /**
   * Names the search field only; the rows have test ids built from their position in the shown
   * list.
   */
  testID: string;
}

/** The breeds of the chosen species, to search by their names. */
export function BreedSearch({ onPick, isNeverEmpty, testID }: BreedSearchProps) {
  const dispatch = useAppDispatch();
  const speciesId = useAppSelector((state) => state.ADDPET_REDUCER.SELECTED_SPECIES.Identity);
  const allBreeds = useAppSelector((state) => state.ADDPET_REDUCER.BREEDS);
  // Local to this component, so the text is gone once the list is unmounted and a reopened search
  // starts empty.
  const [search, setSearch] = useState('');
  const [progress, loadBreeds] = useLoad((onSuccess, onFailed) => {
    dispatch(initSetBreeds({ onSuccess, onFailed }));
  });
  useEffect(loadBreeds, [loadBreeds]);

  // The filter comes first for a second reason: it returns a new array, and sort reorders in
  // place. Sorting allBreeds directly would change the array held by the store.
  const breeds = allBreeds
    .filter(({ SpeciesId }) => SpeciesId === speciesId)
    .sort((one, other) => byAlphabet(one.Name, other.Name));
  // The match may be anywhere in the name but is case-sensitive: "Lab" finds "Labrador", and so
  // does "rador". An empty search is contained in every name and keeps them all.
  const found = breeds.filter(({ Name }) => Name.includes(search));

  // Runs only when the list has no rows, which has three causes: the load failed, it is still
  // going on, or nothing fits. The first two also need breeds to be empty. If there are 40 breeds
  // and the search matches none, the progress is ignored and the text is shown. With isNeverEmpty
  // those 40 would be listed instead, so this would not run.
  const noBreeds = () => {
    if (breeds.length === 0 && progress === 'failed') {
      return (
        <LoadFailure what="breeds" message="We couldn’t load the breeds." onRetry={loadBreeds} />
      );
    }
    // While loading, no reason is passed, so the text does not appear before the result is known.
    const isLoading = breeds.length === 0 && progress === 'loading';
    return <EmptyList reason={isLoading ? undefined : CommonTexts.NO_HOSPITAL_AVAILABLE} />;
  };

  return (
    <View style={styles.search}>
      <LRVTextInput
        value={search}
        onChangetext={setSearch}
        placeholder={AddPetTexts.ENTER_BREED}
        // The names of breeds begin with capitals.
        autoCapitalize="words"
        applyInputBorder
        isSuffix
        iconSrc={IconAssets.search}
        testID={tID(testID)}
      />
      <FlatList
        data={isNeverEmpty && found.length === 0 ? breeds : found}
        keyExtractor={({ Identity }) => `${Identity}`}
        keyboardShouldPersistTaps="handled"
        ListEmptyComponent={noBreeds}
        renderItem={({ item, index }) => (
          <TouchableView
            accessibilityRole="button"
            accessibilityLabel={`Select ${item.Name}`}
            accessibilityHint={`Tap here to select ${item.Name}`}
            testID={tID(`addpet/breed/${index}/name`)}
            style={styles.breed}
            onPress={() => onPick(item)}
          >
            <TextView
              size={15}
              font={Theme.fonts.PoppinsMedium}
              color={Theme.colors.text.secondary}
              testID={`addpet/breed/${index}/name-txt`}
            >
              {item.Name}
            </TextView>
          </TouchableView>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  search: { flex: 1, gap: 12 },
  breed: {
    minHeight: 48,
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderColor: Theme.colors.common.horizontalGray,
  },
});
