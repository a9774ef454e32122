/*
 * Types the props of a card with an optional title, pictures, content and one action; the
 * component accepts them and draws nothing.
 */
import type { FC, ReactNode } from 'react';
import type { ImageSourcePropType } from 'react-native';

interface LRVCardProps {
  title?: string;
  titleFont?: string;
  titleFontSize?: number;
  /** A small mark after the title, such as "TM". */
  tradeMark?: string;
  iconSrc?: ImageSourcePropType;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  makeAccessibile?: boolean;
  imgBannerSrc?: ImageSourcePropType;
  content?: ReactNode;
  /**
   * Optional as a whole, but once given it needs both `title` and `onClick`; the rest is look and
   * placing.
   */
  action?: {
    title: string;
    onClick: () => void;
    type?: string;
    size?: number;
    color?: string;
    iconSrc?: ImageSourcePropType;
    iconPosition?: 'left' | 'right';
    marginLeft?: number;
    marginRight?: number;
  };
  testID?: string;
}

/** The body of a dialog. */
export const LRVCard: FC<LRVCardProps> = () => null;
