import type { ImageSourcePropType } from 'react-native';
import { LRVCheckBoxList } from '@/components/inputs/LRVCheckBoxList';
import { PetSheet, type PetSheetState } from './PetSheet';

interface Option {
  label: string;
  img: ImageSourcePropType;
  accessLebel: string;
  accessHint: string;
}

interface OptionSheetProps extends PetSheetState {
  title: string;
  closeHint?: string;
  options: Option[];
  /** The label of the option chosen before, or an empty text. */
  chosen: string;
  onChoose: (label: string) => void;
  testID: string;
}

/** Asks for one of a few answers. */
export const OptionSheet = ({ options, chosen, onChoose, testID, ...sheet }: OptionSheetProps) => (
  <PetSheet {...sheet}>
    <LRVCheckBoxList
      from="addPet"
      data={options.map((option) => ({ ...option, selected: option.label === chosen }))}
      onClick={(place) => onChoose(options[place].label)}
      testID={testID}
    />
  </PetSheet>
);
