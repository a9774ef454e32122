import { useMemo } from 'react';
import type { Progress } from '@/components/core/useLoad';
import { BreedSheet } from '@/components/pet-form/BreedSheet';
import type { PetSheetState } from '@/components/pet-form/PetSheet';
import { byAlphabet, convertToSentenceCase } from '@/foundation/rules/texts';
import { useAppSelector } from '@/store';
import type { BreedRecord } from '@/store/scheduling/types';

interface BreedModalProps extends PetSheetState {
  /** Without a species there are no breeds to choose from. */
  speciesId: number | undefined;
  /** How far the lists of species and breeds are. */
  progress: Progress;
  onRetry: () => void;
  breed: string;
  isMixed: boolean;
  onItemClick: (breed: string, isMixed: boolean) => void;
  testID: string;
}

/** Asks for the breed of a dog or a cat. */
export function BreedModal({ speciesId, breed, onItemClick, testID, ...sheet }: BreedModalProps) {
  const all = useAppSelector((state) => state.SCHEDULE_REDUCER.BREEDS);
  const breeds = useMemo(() => breedsOf(speciesId, all), [speciesId, all]);
  return (
    <BreedSheet
      // Another species begins with an empty search: what was typed for a dog finds no cat.
      key={speciesId}
      {...sheet}
      breeds={breeds}
      chosen={breed}
      forgetsSearch
      onPick={({ Name }, isMixed) => onItemClick(Name, isMixed)}
      testIDs={{
        panel: `${testID}/main-container`,
        search: `${testID}/breed/seach`,
        mixedBox: `${testID}/breed/optemailaction-btn`,
        mixedImage: `${testID}/breed/optemailcheck-img`,
        mixedLabel: `${testID}/breed/mixedBreed-lbl`,
        row: () => `${testID}/breed/item-name`,
      }}
    />
  );
}

const breedsOf = (speciesId: number | undefined, breeds: BreedRecord[]) =>
  breeds
    .filter((breed) => breed.SpeciesId === speciesId)
    .map((breed) => ({ ...breed, Name: convertToSentenceCase(breed.Name) }))
    .sort((one, other) => byAlphabet(one.Name, other.Name));
