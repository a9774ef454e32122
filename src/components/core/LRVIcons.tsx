import type { ImageSourcePropType } from 'react-native';
import { ImageView } from '@/foundation/primitives';

interface LRVIconsProps {
  iconName: ImageSourcePropType;
  /** Without a size the icon fills its box. */
  w?: number;
  h?: number;
  /** Ends in "-icn" on the screen, whatever it is. */
  testID?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

/** An icon. */
export function LRVIcons({ iconName, testID = 'generic', ...others }: LRVIconsProps) {
  return (
    <ImageView
      accessibilityRole="image"
      accessibilityIgnoresInvertColors
      source={iconName}
      resizeMode="contain"
      testID={`${testID}-icn`}
      {...others}
    />
  );
}
