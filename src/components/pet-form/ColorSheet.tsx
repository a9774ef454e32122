/*
 * Takes a pet's colour as typed text and hands it on once it is long enough. Each change passes
 * filterColor before it is stored, and the stored text decides whether the field counts as valid
 * and the button is enabled. Leaving the field and pressing the button both end in the same
 * `commit`, so `onCommit` must bear being called twice with one text.
 */
import { LRVTextInput } from '@/components/inputs/LRVTextInput';
import { AddPetTexts } from '@/foundation/tables/texts/AddPetTexts';
import { getKeyBoardType } from '@/foundation/theme/platformLayout';
import { DoneButton } from './DoneButton';
import { filterColor } from './petFacts';
import { PetSheet, type PetSheetState } from './PetSheet';
import { useTypedAnswer } from './useTypedAnswer';

interface ColorProps {
  color: string;
  /** Fewer letters are not taken as a colour. */
  minLength: number;
  onCommit: (color: string) => void;
  testID: string;
}

/** Asks for a pet's colour. */
export const ColorSheet = ({ visible, onClose, ...color }: ColorProps & PetSheetState) => (
  <PetSheet title={AddPetTexts.COLORTITLE} visible={visible} onClose={onClose}>
    <ColorField {...color} />
  </PetSheet>
);

function ColorField({ color, minLength, onCommit, testID }: ColorProps) {
  const { typed, setTyped, field } = useTypedAnswer(color);
  // Blanks at the ends don't count: with a minimum of 3, "ab " has a length of 2 and is not
  // enough.
  const isEnough = typed.trim().length >= minLength;

  const commit = () => {
    // The disabled button can't stop a blur, so a text that is too short has to be held back here.
    if (isEnough) onCommit(typed);
  };

  return (
    <>
      <LRVTextInput
        inputRef={field}
        value={typed}
        onChangetext={(text) => setTyped(filterColor(text))}
        onBlur={commit}
        placeholder={AddPetTexts.ENTER_PET_COLOR}
        keyboardType={getKeyBoardType()}
        returnKeyType="done"
        maxLength={20}
        applyInputBorder
        isValid={isEnough}
        showErrorMessage={false}
        accessibilityLbl="Pet Color. Text field"
        accessibilityHintText="Enter your pet’s color"
        testID={testID}
      />
      <DoneButton
        disabled={!isEnough}
        accessibilityLabel="Confirm color"
        testID={`${testID}/done-btn`}
        onPress={commit}
      />
    </>
  );
}
