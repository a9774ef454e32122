/*
 * Draws an icon above a title in a bordered square that acts as a single button, its border colour
 * telling whether it is chosen.
 */
import { type ImageSourcePropType } from 'react-native';
import { ContainerView, ImageView, TextView, TouchableView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';

const { background, common, text } = Theme.colors;

/**
 * The hint, testID and onPress are not taken out by name but spread onto the touchable, and so
 * would be any prop added here.
 */
interface SquareTileProps {
  title: string;
  icon: ImageSourcePropType;
  /**
   * Left out, it counts as not chosen for the border, and aria-selected stays undefined rather
   * than false.
   */
  isChosen?: boolean;
  accessibilityHint: string;
  testID: string;
  iconTestID: string;
  onPress: () => void;
}

/** A large answer to a question that has two. */
export const SquareTile = ({
  title,
  icon,
  isChosen,
  iconTestID,
  ...touchable
}: SquareTileProps) => (
  <TouchableView
    accessibilityRole="button"
    accessibilityLabel={title}
    aria-selected={isChosen}
    {...touchable}
  >
    <ContainerView
      w={145}
      h={145}
      flex-ai="center"
      flex-jc="center"
      border-w={4}
      border-r={10}
      border-c={isChosen ? background.darkOrange : common.shadowOrange}
    >
      <ImageView source={icon} w={52} h={52} resizeMode="contain" testID={iconTestID} />
      <TextView size={18} font={Theme.fonts.PoppinsBold} color={text.secondary}>
        {title}
      </TextView>
    </ContainerView>
  </TouchableView>
);
