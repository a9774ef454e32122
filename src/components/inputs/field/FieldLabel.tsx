import type { ReactNode, RefObject } from 'react';
import { Pressable, type StyleProp, type TextInput, type ViewStyle } from 'react-native';
import { keepFocus } from '@/components/overlays/keepFocus';

interface FieldLabelProps {
  field: RefObject<TextInput | null>;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID: string;
}

/** What stands above a field. A tap puts the cursor into it; a screen reader goes there by itself. */
export const FieldLabel = ({ field, ...others }: FieldLabelProps) => (
  <Pressable
    {...keepFocus}
    {...others}
    accessible={false}
    tabIndex={-1}
    onPress={() => field.current?.focus()}
  />
);
