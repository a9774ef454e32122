/*
 * Sets out what a caller passes for one menu row: only `title` and `link` are required, and the
 * icon on the right can be replaced and styled separately.
 */
import type { FC } from 'react';
import type {
  ImageSourcePropType,
  ImageStyle,
  StyleProp,
  TextProps,
  ViewStyle,
} from 'react-native';

interface LRVUserProfileItemProps {
  title: string;
  link: string;
  /** Chooses the icon. */
  type?: string;
  /**
   * Takes the link alone, not a whole menu item.
   */
  onClick?: (link: string) => void;
  hint?: string;
  titleNumberOfLines?: number;
  titleExtraProps?: TextProps;
  itemExtraStyles?: StyleProp<ViewStyle>;
  customRightIcon?: ImageSourcePropType;
  rightIconExtraStyles?: StyleProp<ImageStyle>;
  rightIconContainerExtraStyles?: StyleProp<ViewStyle>;
  isLoading?: boolean;
  selectDownloadData?: string;
  successDownload?: boolean;
  testID?: string;
}

/** A row of the profile menus. */
export const LRVUserProfileItem: FC<LRVUserProfileItemProps> = () => null;
