/*
 * Lists the species as check boxes in a PetSheet and reports the label of the one pressed. With an
 * empty list it shows a failure with a retry, or else EmptyList. The sheet's own props pass
 * straight through to PetSheet.
 */
import { LoadFailure } from '@/components/core/LoadFailure';
import type { Progress } from '@/components/core/useLoad';
import { LRVCheckBoxItem } from '@/components/inputs/LRVCheckBoxItem';
import { EmptyList } from '@/components/pet-form/EmptyList';
import { PetSheet, type PetSheetState } from '@/components/pet-form/PetSheet';
import { findSpeciesPictures } from '@/foundation/rules/petPictures';
import { convertToSentenceCase } from '@/foundation/rules/texts';
import { AddPetTexts } from '@/foundation/tables/texts/AddPetTexts';
import type { SpeciesRecord } from '@/store/scheduling/types';

interface SpiecesModalProps extends PetSheetState {
  species: SpeciesRecord[];
  /**
   * Looked at only while there are no species: those already loaded stay in sight even if a later
   * load fails.
   */
  progress: Progress;
  onRetry: () => void;
  /** The label of the species chosen before, or an empty text. */
  chosen: string;
  /**
   * The caller finds the record again by comparing labelOf, so the labels have to differ from one
   * species to the next.
   */
  onChoose: (label: string) => void;
}

/** "Guinea pig" */
export const labelOf = ({ Description }: SpeciesRecord) => convertToSentenceCase(Description);

/** Asks for a pet's species. */
export const SpiecesModal = ({
  species,
  progress,
  onRetry,
  chosen,
  onChoose,
  ...sheet
}: SpiecesModalProps) => (
  <PetSheet title={AddPetTexts.SPECIESTITLE} onSwipeDownStatus {...sheet}>
    {species.map((each) => (
      <LRVCheckBoxItem
        key={each.Identity}
        label={labelOf(each)}
        img={findSpeciesPictures(each.Description)?.icon}
        isSelected={labelOf(each) === chosen}
        testID={labelOf(each)}
        onClick={() => onChoose(labelOf(each))}
      />
    ))}
    {species.length === 0 &&
      (progress === 'failed' ? (
        <LoadFailure what="species" message="We couldn’t load the species." onRetry={onRetry} />
      ) : (
        <EmptyList />
      ))}
  </PetSheet>
);
