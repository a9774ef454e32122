/*
 * Draws a slot's time and kind as a button, with a count in the corner when several doctors share
 * the time. The outer box has the fixed size from `slotSize`, which `SlotRow` also uses to work
 * out offsets, so a box of another width would put its scrolling out of step.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { LRVPressable } from '@/components/inputs/LRVPressable';
import { TextView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';
import { slotHeight, slotWidth } from './slotSize';

interface SlotButtonProps extends Pick<
  ComponentProps<typeof LRVPressable>,
  'accessibilityLabel' | 'onPress' | 'testID'
> {
  time: string;
  kind: string;
  /** How many doctors offer this time; one is not worth a word. */
  doctors?: number;
}

/** A time that can be booked. */
export const SlotButton = ({ time, kind, doctors = 1, ...others }: SlotButtonProps) => (
  <View style={styles.box}>
    <LRVPressable
      isSlotType
      title={time}
      slotTypeText={kind}
      type="borderedBlueSlotsSelectedLight"
      textType="timeSlotTypeTextSelectedLight"
      // Its least height, 44 points, on tablets too.
      height={1}
      accessibilityHint="Tap here to select this slot"
      {...others}
    />
    {doctors > 1 && (
      <TextView size={12} font={Theme.fonts.PoppinsBold} style={styles.badge}>
        {doctors}
      </TextView>
    )}
  </View>
);

/**
 * The button sits at the bottom of the box: of 56 points it takes 44 and leaves 12 above. The
 * badge, 22 high, thus overlaps it by 10, and ignores touches so that a tap there still reaches
 * the button.
 */
const styles = StyleSheet.create({
  box: { width: slotWidth, height: slotHeight, paddingRight: 6, justifyContent: 'flex-end' },
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    minWidth: 22,
    height: 22,
    lineHeight: 22,
    borderRadius: 11,
    overflow: 'hidden',
    textAlign: 'center',
    color: Theme.colors.text.white,
    backgroundColor: Theme.colors.background.deepOrange,
    pointerEvents: 'none',
  },
});
