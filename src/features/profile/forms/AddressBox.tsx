/*
 * Draws a tappable card with a title and a postal address, and a radio button at its end. The card
 * and the radio button call the same onChoose, so a tap on either picks the address. It keeps no
 * state: the parent holds the choice and hands it back as isChosen, which sets the border, the
 * icon and aria-checked together.
 */
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { TextView, TouchableView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { PostalAddress } from '@/store/profile/types';

const { background, common, text } = Theme.colors;

interface AddressBoxProps {
  title: string;
  address: PostalAddress;
  isChosen: boolean;
  /**
   * The label and the hint end up in the `radio` rest props, so they describe the inner button and
   * not the surrounding card.
   */
  accessibilityLabel: string;
  accessibilityHint: string;
  testID: string;
  /**
   * Also called on a tap when the box is already chosen, so the handler has to set the choice and
   * not toggle it.
   */
  onChoose: () => void;
}

/** One of two ways to write an address. */
export const AddressBox = ({
  title,
  address: { AddressLine1, City, State, ZipCode },
  isChosen,
  testID,
  onChoose,
  ...radio
}: AddressBoxProps) => (
  // A finger may tap anywhere in the box. A screen reader reads the address, then finds the radio button.
  <TouchableView
    accessible={false}
    focusable={false}
    activeOpacity={1}
    style={[styles.box, isChosen && styles.chosen]}
    onPress={onChoose}
  >
    <View style={styles.words}>
      <TextView size={15} font={Theme.fonts.PoppinsSemiBold} color={text.secondary}>
        {title}
      </TextView>
      <TextView size={15} color={text.secondary}>
        {AddressLine1}
      </TextView>
      <TextView size={15} color={text.secondary}>{`${City}, ${State} ${ZipCode}`}</TextView>
    </View>
    <TouchableView
      {...radio}
      accessibilityRole="radio"
      aria-checked={isChosen}
      style={styles.radio}
      testID={tID(testID)}
      onPress={onChoose}
    >
      <Icon
        source={isChosen ? IconAssets.circular_check : IconAssets.circular_unCheck}
        size={28}
        accessible={false}
      />
    </TouchableView>
  </TouchableView>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 12,
    paddingRight: 4,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: text.lightSilver,
    backgroundColor: background.secondary,
  },
  chosen: { borderColor: common.borderBlue },
  words: { flex: 1, gap: 2 },
  radio: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
