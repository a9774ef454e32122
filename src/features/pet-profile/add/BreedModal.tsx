/*
 * Offers the breeds of one species, sorted by name, and leaves the search, the list and the mixed
 * mark to BreedSheet. The breeds come from the store, while the choice and the state of the sheet
 * belong to the caller and return to it through the callbacks.
 */
import { useMemo } from 'react';
import type { Progress } from '@/components/core/useLoad';
import { BreedSheet } from '@/components/pet-form/BreedSheet';
import type { PetSheetState } from '@/components/pet-form/PetSheet';
import { byAlphabet } from '@/foundation/rules/texts';
import { tID } from '@/foundation/theme/scaling';
import { useAppSelector } from '@/store';
import type { BreedRecord } from '@/store/scheduling/types';

interface BreedModalProps extends PetSheetState {
  speciesId: number | undefined;
  progress: Progress;
  onRetry: () => void;
  breed: string;
  isMixed: boolean;
  onPick: (breed: BreedRecord, isMixed: boolean) => void;
  onToggleMixed: (isMixed: boolean) => void;
}

/** Asks for the breed of a pet whose species is chosen. */
export function BreedModal({ speciesId, breed, ...sheet }: BreedModalProps) {
  const all = useAppSelector((state) => state.ADDPET_REDUCER.BREEDS);
  // filter makes a new array, so sorting it in place doesn't touch the list in the store. The
  // result is kept until the breeds or the species change.
  const breeds = useMemo(
    () =>
      all
        .filter(({ SpeciesId }) => SpeciesId === speciesId)
        .sort((one, other) => byAlphabet(one.Name, other.Name)),
    [all, speciesId],
  );
  return (
    <BreedSheet
      // A search among dogs finds no cat.
      key={speciesId}
      {...sheet}
      onSwipeDownStatus
      breeds={breeds}
      chosen={breed}
      testIDs={{
        search: tID('addpet/breed/seach'),
        mixedBox: tID('breed/optemailaction-btn'),
        mixedImage: tID('breed/optemailcheck-img'),
        mixedLabel: tID('breed/mixedBreed-lbl'),
        row: ({ Name }) => Name,
      }}
    />
  );
}
