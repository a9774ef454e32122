/*
 * Draws an icon in a square at the end of a field, as a button or as mere decoration. `onPress`
 * decides: without it the press is disabled, and role, label and hint are withheld.
 */
import { StyleSheet, type ImageSourcePropType } from 'react-native';
import { ImageView, TouchableView } from '@/foundation/primitives';

interface FieldButtonProps {
  icon: ImageSourcePropType;
  label?: string;
  hint?: string;
  testID: string;
  iconTestID?: string;
  /** Without it the icon is there to be seen only. */
  onPress?: () => void;
}

/** An icon at the end of a field. */
export function FieldButton({ icon, label, hint, testID, iconTestID, onPress }: FieldButtonProps) {
  return (
    <TouchableView
      style={styles.button}
      accessible={!!onPress}
      accessibilityRole={onPress && 'button'}
      accessibilityLabel={onPress && label}
      accessibilityHint={onPress && hint}
      disabled={!onPress}
      testID={testID}
      onPress={onPress}
    >
      <ImageView
        source={icon}
        resizeMode="contain"
        accessible={false}
        testID={iconTestID}
        style={styles.icon}
      />
    </TouchableView>
  );
}

/**
 * The tap area is 44 by 44 around an icon of 22, which leaves 11 on each side.
 */
const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 22, height: 22, flexGrow: 0 },
});
