import type { FC, Ref } from 'react';
import type { ImageSourcePropType, PressableProps, View } from 'react-native';

interface LRVPressableProps extends Pick<
  PressableProps,
  | 'accessibilityHint'
  | 'accessibilityLabel'
  | 'disabled'
  | 'onPress'
  | 'onPressIn'
  | 'onPressOut'
  | 'testID'
> {
  title: string;
  /** Variant of the surface and of the first line. */
  type?: string;
  /** Two lines: the time, split from its "a.m.", and the kind of slot. */
  isSlotType?: boolean;
  slotTypeText?: string;
  textType?: string;
  height?: number;
  iconSrc?: ImageSourcePropType;
  iconPosition?: 'left' | 'right';
  iconSize?: 'small' | 'default';
  paddingLeft?: number;
  showLoader?: boolean;
  ref?: Ref<View>;
}

/** A button that is made for time slots. */
export const LRVPressable: FC<LRVPressableProps> = () => null;
