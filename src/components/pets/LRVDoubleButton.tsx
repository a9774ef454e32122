import type { FC } from 'react';
import type { ImageSourcePropType } from 'react-native';

interface LRVDoubleButtonProps {
  title?: string;
  title2?: string;
  titleFont?: string;
  titleFontSize?: number;
  titleColor?: string;
  leftAction?: () => void;
  rightAction?: () => void;
  imgLeftSrc?: ImageSourcePropType;
  imgRightSrc?: ImageSourcePropType;
  leftIconName?: string;
  rightIconName?: string;
  leftBorderC?: string;
  rightBorderC?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  /** Title of the call button below. */
  bottomButton?: string;
  testID?: string;
}

/** A question with two pictures as answers. */
export const LRVDoubleButton: FC<LRVDoubleButtonProps> = () => null;
