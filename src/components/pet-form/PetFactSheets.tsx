/*
 * Lays out five sheets side by side and shows the one whose key equals `sheet`; undefined or an
 * unknown key shows none. Answers come down from the caller, and each sheet sends its own back
 * through `onAnswer`. No sheet closes itself after an answer, so the caller has to change `sheet`.
 */
import { AddPetTexts } from '@/foundation/tables/texts/AddPetTexts';
import { BirthdaySheet } from './BirthdaySheet';
import { ColorSheet } from './ColorSheet';
import { OptionSheet } from './OptionSheet';
import { GENDERS, SPAYED_ANSWERS, type PetAnswers } from './petFacts';
import { WeightSheet } from './WeightSheet';

interface PetFactSheetsProps {
  /** The item type of the row that is being answered. */
  sheet: string | undefined;
  /**
   * Goes to all five sheets, and is called when one is closed without an answer.
   */
  onClose: () => void;
  answers: PetAnswers;
  /**
   * Gets just the fact that was answered, such as `{ gender: 'Male' }`, to be merged into the
   * others. Weight and colour are also sent when their field is left, so the same answer can
   * arrive twice.
   */
  onAnswer: (answers: Partial<PetAnswers>) => void;
  /** Fewer letters are not taken as a colour. */
  minColorLength: number;
  /**
   * Called while rendering, once for each label in GENDERS, so it should be quick and change
   * nothing.
   */
  genderHint: (gender: string) => string;
  /**
   * The sheets for spaying and weight are not listed, because their ids are fixed in the code.
   */
  testIDs: Record<'gender' | 'color' | 'birthday', string>;
}

/** The sheets whose questions are the same for every species. */
export const PetFactSheets = ({
  sheet,
  onClose,
  answers,
  onAnswer,
  minColorLength,
  genderHint,
  testIDs,
}: PetFactSheetsProps) => (
  <>
    <OptionSheet
      visible={sheet === 'gender'}
      onClose={onClose}
      title={AddPetTexts.GENDERTITLE}
      options={GENDERS.map((gender) => ({ ...gender, accessHint: genderHint(gender.label) }))}
      chosen={answers.gender}
      onChoose={(gender) => onAnswer({ gender })}
      testID={testIDs.gender}
    />
    <OptionSheet
      visible={sheet === 'Spayed/Neutered'}
      onClose={onClose}
      title={AddPetTexts.GENDERNEUTRAL}
      closeHint="Tap to close the dropsheet"
      options={SPAYED_ANSWERS}
      chosen={answers.isSpayed}
      onChoose={(isSpayed) => onAnswer({ isSpayed })}
      testID="genderData-list"
    />
    <WeightSheet
      visible={sheet === 'weight'}
      onClose={onClose}
      weight={answers.petWeight}
      onCommit={(petWeight) => onAnswer({ petWeight })}
    />
    <ColorSheet
      visible={sheet === 'color'}
      onClose={onClose}
      color={answers.petColor}
      minLength={minColorLength}
      onCommit={(petColor) => onAnswer({ petColor })}
      testID={testIDs.color}
    />
    <BirthdaySheet
      visible={sheet === 'birthday'}
      onClose={onClose}
      birthday={answers.petBirthday}
      onCommit={(petBirthday) => onAnswer({ petBirthday })}
      testID={testIDs.birthday}
    />
  </>
);
