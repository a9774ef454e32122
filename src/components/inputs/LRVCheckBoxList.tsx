import type { ImageSourcePropType } from 'react-native';
import { LRVCheckBoxItem } from './LRVCheckBoxItem';

interface CheckBoxRow {
  label: string;
  img?: ImageSourcePropType;
  selected?: boolean;
  accessLebel?: string;
  accessHint?: string;
}

interface LRVCheckBoxListProps {
  data: readonly CheckBoxRow[];
  /** Gets the place of the pressed row. The caller marks it as selected. */
  onClick?: (index: number) => void;
  /** "addPet": the rows say themselves whether they are selected. */
  from?: 'addPet';
  testID?: string;
}

/** Rows to choose from. */
export const LRVCheckBoxList = ({ data, onClick, from, testID = '' }: LRVCheckBoxListProps) =>
  data.map(({ label, img, selected, accessLebel = '', accessHint }, index) => (
    <LRVCheckBoxItem
      key={index}
      label={label}
      img={img}
      isSelected={selected}
      accessLebel={from && !selected ? `${accessLebel} unselected` : accessLebel}
      accessHint={from && selected ? 'Selected' : accessHint}
      onClick={() => onClick?.(index)}
      testID={`${testID}/pet${index}`}
    />
  ));
