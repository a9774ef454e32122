import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { TextView, TouchableView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';

interface YearSectionProps {
  year: string | number;
  /** How the year starts; then the user opens and closes it. */
  isExpand?: boolean;
  /** The year's place in its list. */
  index: number;
  isFirstItem?: boolean;
  isLastItem?: boolean;
  testID: string;
  /** Drawn only while the year is open. */
  children: ReactNode;
}

/** A year of a long list, that opens and closes. */
export function YearSection({
  year,
  isExpand,
  index,
  isFirstItem,
  isLastItem,
  testID,
  children,
}: YearSectionProps) {
  const [isOpen, setIsOpen] = useState(Boolean(isExpand));

  return (
    <View testID={`${testID}/${index}`}>
      {!isFirstItem && <View style={styles.divider} />}
      <TouchableView
        accessibilityRole="button"
        accessibilityLabel={`${isOpen ? 'Expanded' : 'Collapsed'} ${year}`}
        accessibilityHint={`Tap to ${isOpen ? 'Collapse' : 'Expand'}`}
        aria-expanded={isOpen}
        activeOpacity={0.6}
        onPress={() => setIsOpen(!isOpen)}
        testID={`${testID}/header/${index}`}
        style={styles.header}
      >
        <TextView
          size={24}
          font={Theme.fonts.GTWalsheimBold}
          color={isOpen ? Theme.colors.text.deepOrange : Theme.colors.common.darkBlue}
        >
          {year}
        </TextView>
        <Icon
          source={isOpen ? IconAssets.arrowOrangeUp_new : IconAssets.arrowBlueeDown}
          size={30}
          accessible={false}
          testID={`${testID}/image/${index}`}
        />
      </TouchableView>
      {isOpen && children}
      {isLastItem && <View style={[styles.divider, styles.end]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  divider: { height: 1, backgroundColor: Theme.colors.common.horizontalGray },
  end: { marginBottom: 20 },
  header: {
    minHeight: 62,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
});
