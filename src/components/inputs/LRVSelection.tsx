import type { FC } from 'react';
import type { ViewStyle } from 'react-native';

/** Lists of the services write the same fields with capitals. */
export interface SelectionOption {
  id?: string | number;
  value?: string;
  Value?: string | number;
  Text?: string;
}

interface LRVSelectionProps {
  data: readonly SelectionOption[];
  selectedData?: SelectionOption | readonly SelectionOption[] | string | number | null;
  onSelect?: (option: SelectionOption) => void;
  /** Chips without a type. */
  type?: 'Radio' | 'CheckBox';
  multiSelect?: boolean;
  isRadioList?: boolean;
  testID?: string;
  font?: string;
  font_Size?: number;
  color?: string;
  width?: number;
  paddingHorizontal?: number;
  checkBoxLabel?: string;
  hideLabel?: boolean;
  'flex-jc'?: ViewStyle['justifyContent'];
}

/** Radio buttons, check boxes or chips. */
export const LRVSelection: FC<LRVSelectionProps> = () => null;
