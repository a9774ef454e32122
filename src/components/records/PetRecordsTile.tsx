/*
 * Draws a card for one kind of test: a label, a line of details and a link that shows the count.
 * It keeps no state, and only the link takes taps, not the card around it.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ContainerView, TextView, TouchableView } from '@/foundation/primitives';
import { pxToPercent, tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

interface PetRecordsTileProps {
  label: string;
  /**
   * Drawn inside a text element that is there even without a value, because its growth pushes the
   * link to the bottom of the card.
   */
  secondaryData?: ReactNode;
  count?: number;
  onClick?: (petKey: string) => void;
  /**
   * Serves as width and as least height, so long texts make the square card taller, not wider.
   */
  size: number;
  testID: string;
}

/** How many tests there are of a kind, with a link to them. */
export const PetRecordsTile = ({
  label,
  secondaryData,
  count = 0,
  onClick,
  size,
  testID,
}: PetRecordsTileProps) => (
  <ContainerView style={[styles.card, { width: size, minHeight: size }]}>
    <TextView
      font={Theme.fonts.PoppinsMedium}
      size={17}
      color={Theme.colors.text.secondary}
      testID={tID(`${testID}/date-txt`)}
    >
      {label}
    </TextView>
    <TextView size={15} style={styles.second} testID={`${testID}/location-txt`}>
      {secondaryData}
    </TextView>
    <TouchableView
      accessibilityRole="button"
      accessibilityLabel={`View ${label}`}
      accessibilityHint={`Tap here to view ${label}`}
      onPress={() => onClick?.('')}
      testID={tID(`${testID}/test-count`)}
      style={styles.link}
    >
      <TextView font={Theme.fonts.PoppinsMedium} size={13} color={Theme.colors.text.deepOrange}>
        {`${count} tests >`}
      </TextView>
    </TouchableView>
  </ContainerView>
);

/**
 * The card needs no bottom padding, as the link's least height of 44 already leaves room below its
 * text.
 */
const styles = StyleSheet.create({
  card: {
    padding: pxToPercent(16),
    paddingBottom: 0,
    borderRadius: pxToPercent(16),
    backgroundColor: Theme.colors.background.secondary,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.2)',
  },
  second: { flexGrow: 1 },
  link: { minHeight: 44, justifyContent: 'center' },
});
