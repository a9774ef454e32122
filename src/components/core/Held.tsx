import { View, type ViewProps } from 'react-native';
import { useIsHeld } from './useHold';

/** The part of a page that takes nothing new while the page sends: its fields, as a rule. */
export const Held = (props: ViewProps) => (
  <View {...props} style={[props.style, useIsHeld() && { pointerEvents: 'none' }]} />
);
