import type { ImageSourcePropType } from 'react-native';
import { ImageView } from '@/foundation/primitives';

interface LRVIconsProps {
  iconName: ImageSourcePropType;
  /** Without a size the icon fills its box. */
  w?: number;
  h?: number;
  /** "-icn" is added to the test id. */
  testID?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

/** An icon; without a label it only decorates the text beside it. */
export function LRVIcons({ iconName, testID = 'generic', ...others }: LRVIconsProps) {
  return (
    <ImageView
      accessibilityRole={others.accessibilityLabel ? 'image' : undefined}
      accessibilityIgnoresInvertColors
      source={iconName}
      resizeMode="contain"
      testID={`${testID}-icn`}
      {...others}
    />
  );
}
