/*
 * Takes a weight as typed text and hands it on as text, never as a number. Each change goes
 * through filterWeight, which needs the text before the change so that it can fall back on it.
 * Leaving the field and pressing the button run the same `commit`, so one weight can be reported
 * twice.
 */
import { IconAssets } from '@/components/assets';
import { LRVTextInput } from '@/components/inputs/LRVTextInput';
import { AddPetTexts } from '@/foundation/tables/texts/AddPetTexts';
import { tID } from '@/foundation/theme/scaling';
import { DoneButton } from './DoneButton';
import { filterWeight } from './petFacts';
import { PetSheet, type PetSheetState } from './PetSheet';
import { useTypedAnswer } from './useTypedAnswer';

interface WeightProps {
  weight: string;
  onCommit: (weight: string) => void;
}

/** Asks for a pet's weight in pounds. */
export const WeightSheet = ({ weight, onCommit, ...sheet }: WeightProps & PetSheetState) => (
  <PetSheet
    title={AddPetTexts.WEIGHTTITLE}
    closeHint="Closes the What is your pet’s weight dropsheet"
    {...sheet}
  >
    <WeightField weight={weight} onCommit={onCommit} />
  </PetSheet>
);

function WeightField({ weight, onCommit }: WeightProps) {
  const { typed, setTyped, field } = useTypedAnswer(weight);
  // "12." is handed on as "12", because petFactsSchema refuses a point at the end, while "12.5"
  // stays as it is. An empty field reports nothing, so the caller keeps the weight it had.
  const commit = () => {
    // A point that no digit has followed is left out.
    if (typed) onCommit(typed.replace(/\.$/, ''));
  };

  return (
    <>
      <LRVTextInput
        inputRef={field}
        value={typed}
        onChangetext={(text) => setTyped(filterWeight(text, typed))}
        onBlur={commit}
        placeholder={AddPetTexts.ENTER_WEIGHT}
        keyboardType="decimal-pad"
        applyInputBorder
        isValid={typed !== ''}
        showErrorMessage={false}
        isSuffix
        iconSrc={IconAssets.IbsIcon}
        accessibilityLbl="Pet weight. Text field"
        accessibilityHintText="Enter your pet’s weight"
        testID={tID('AddPet/textInput/Weight')}
      />
      <DoneButton
        disabled={!typed}
        accessibilityLabel="Confirm weight"
        testID={tID('calendar-confirm-btn')}
        onPress={commit}
      />
    </>
  );
}
