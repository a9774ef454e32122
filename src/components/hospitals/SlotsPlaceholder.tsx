/*
 * Imitates the two panels of a loaded day: the first open with a row of pale buttons, the second
 * closed with a bar for its heading. It borrows `panelStyles` and the slot sizes from the real
 * parts, so that the card keeps its height when the times arrive.
 */
import { StyleSheet, View } from 'react-native';
import { LottieAnimations } from '@/components/assets/LottieAnimations';
import { LottiePlayer } from '@/components/core/LottiePlayer';
import { TextView } from '@/foundation/primitives';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { Theme } from '@/foundation/theme/Theme';
import { panelStyles } from './LRVTimeslotsAccordian';
import { slotHeight, slotWidth } from './slotSize';

/** Stands where a hospital's times will be, as high as they. */
export const SlotsPlaceholder = () => (
  <>
    <View style={panelStyles.panel}>
      <View style={panelStyles.header}>
        <TextView size={14}>{CommonTexts.CHECKING_AVAILABILITY}</TextView>
        <LottiePlayer
          source={LottieAnimations.loader_animation}
          loop
          speed={0.7}
          style={styles.loader}
        />
      </View>
      <View style={[panelStyles.content, styles.slots]}>
        <View style={styles.slot} />
        <View style={styles.slot} />
        <View style={styles.slot} />
        <View style={styles.slot} />
      </View>
    </View>
    <View style={panelStyles.panel}>
      <View style={panelStyles.header}>
        <View style={styles.heading} />
      </View>
    </View>
  </>
);

const { common } = Theme.colors;

/**
 * Each pale button and its margins fill one slot's box: the width less 6 plus 6, and 56 less 12
 * plus 12 in height. Four of them may be wider than the card, so the row cuts off what sticks out.
 */
const styles = StyleSheet.create({
  loader: { width: 20, height: 20 },
  slots: { flexDirection: 'row', overflow: 'hidden' },
  slot: {
    width: slotWidth - 6,
    height: slotHeight - 12,
    marginTop: 12,
    marginRight: 6,
    borderRadius: 20,
    backgroundColor: common.lighterGray,
  },
  heading: { width: 130, height: 14, borderRadius: 7, backgroundColor: common.lighterGray },
});
