/*
 * Draws an offer as a picture beside a title, a text and something that looks like a button. The
 * press belongs to the outer TouchableView, and the inner button is a plain view without a
 * handler. Props that are not taken out by name, such as the spoken label, the hint and onPress,
 * go on to the outer view.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { ImageView, TextView, TouchableView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

interface OfferCardProps {
  picture: ImageSourcePropType;
  title: string;
  /** A small mark after the title. */
  mark?: string;
  /**
   * Placed inside a TextView, so a node given here should be one that can stand within text.
   */
  text: ReactNode;
  button: string;
  /** Draws the button as a text with an arrow. */
  isLink?: boolean;
  /** The button's colour, such as green for a plan that the pet has already. */
  color?: string;
  /**
   * Speaks for the whole card, so it should hold the title, the text and the button's words.
   */
  accessibilityLabel: string;
  accessibilityHint: string;
  /**
   * Passed through tID before use. Cards without one share the default id, so a test that must
   * tell them apart needs its own.
   */
  testID?: string;
  /** Test ids of what stands on the card. */
  partIDs?: { picture?: string; title?: string; text?: string };
  /**
   * Fires for a tap anywhere on the card, not just on the button.
   */
  onPress: () => void;
}

/** Something that may help the pet. The whole card is the button. */
export const OfferCard = ({
  picture,
  title,
  mark,
  text,
  button,
  isLink,
  color = Theme.colors.background.deepOrange,
  testID = 'petDetails/touch-container',
  partIDs = {},
  ...card
}: OfferCardProps) => (
  <TouchableView
    accessibilityRole="button"
    activeOpacity={0.6}
    testID={tID(testID)}
    style={styles.card}
    {...card}
  >
    <ImageView
      source={picture}
      accessible={false}
      resizeMode="contain"
      testID={partIDs.picture && tID(partIDs.picture)}
      style={styles.picture}
    />
    <View style={styles.texts}>
      <TextView
        size={17}
        line-h={22}
        {...strong}
        color={Theme.colors.text.secondary}
        testID={partIDs.title && tID(partIDs.title)}
      >
        {title}
        {mark && (
          <TextView size={11} {...strong} color={Theme.colors.text.secondary}>
            {mark}
          </TextView>
        )}
      </TextView>
      <TextView
        size={14}
        color={Theme.colors.text.secondary}
        testID={partIDs.text && tID(partIDs.text)}
      >
        {text}
      </TextView>
      <View style={[styles.button, isLink ? styles.link : { backgroundColor: color }]}>
        <TextView size={14} {...strong} color={isLink ? color : Theme.colors.text.white}>
          {button}
        </TextView>
        {isLink && <Icon source={IconAssets.orangeForwardArrow} size={16} accessible={false} />}
      </View>
    </View>
  </TouchableView>
);

/**
 * Shared by the title, its mark and the button's words. It may stand below the component because
 * it is read when a card renders, after the module has loaded.
 */
const strong = { font: Theme.fonts.PoppinsBold } as const;

/**
 * The link style comes after button in the style list, so its padding of 0 replaces the 16 and the
 * text lines up with the lines above. A link uses the colour for its words, a filled button for
 * its background with white words. The picture keeps its 84 by 84, and texts takes the rest of the
 * row and may shrink.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    padding: 16,
    borderRadius: 16,
    backgroundColor: Theme.colors.background.veryLightBlue,
  },
  picture: { width: 84, height: 84, flexGrow: 0 },
  texts: { flex: 1, minWidth: 0, gap: 6 },
  button: {
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 8,
    marginTop: 4,
    paddingHorizontal: 16,
    borderRadius: 12,
  },
  link: { paddingHorizontal: 0 },
});
