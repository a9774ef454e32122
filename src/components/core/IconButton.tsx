import type { ComponentProps } from 'react';
import { StyleSheet, type ImageSourcePropType } from 'react-native';
import { TouchableView } from '@/foundation/primitives';
import { Icon } from './Icon';

interface IconButtonProps extends Omit<ComponentProps<typeof TouchableView>, 'children'> {
  icon: ImageSourcePropType;
  /** Of the icon, in points. */
  size: number;
  iconTestID?: string;
}

/** An icon to press; around it there is room for a finger. */
export const IconButton = ({ icon, size, iconTestID, style, ...button }: IconButtonProps) => (
  <TouchableView accessibilityRole="button" {...button} style={[styles.button, style]}>
    <Icon source={icon} size={size} accessible={false} testID={iconTestID} />
  </TouchableView>
);

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
