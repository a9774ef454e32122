/*
 * Draws one heading of the filter as a button, with an icon, the title and an arrow, and its
 * options below while it is open. It holds no state: the parent says whether it is open and
 * changes that in onSelect. The heading's text is also the key for its icon and its spoken label,
 * so a new or reworded heading needs a look at both tables below.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { TextView, TouchableView } from '@/foundation/primitives';
import { getStatus } from '@/foundation/rules/expanders';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

interface AccordianProps {
  /**
   * Shown as it is and looked up in the tables below, so its spelling and capitals count.
   */
  heading: string;
  /**
   * While false, the options are not drawn at all, so whatever state they hold themselves, such as
   * a search text, is lost on closing.
   */
  isOpen: boolean;
  /** Opens or closes the options. */
  onSelect: () => void;
  /** The options, which stand below an open heading. */
  children: ReactNode;
}

/** A heading of the filter, such as "Year", with its options below. */
export function Accordian({ heading, isOpen, onSelect, children }: AccordianProps) {
  // Takes out the first space only: "Vaccine name" becomes "filter/Vaccinename" before tID gets
  // it.
  const id = tID(`filter/${heading.replace(' ', '')}`);
  return (
    <View style={isOpen && styles.open}>
      <TouchableView
        accessibilityRole="button"
        accessibilityLabel={`${heading} ${isOpen ? (expanded[heading] ?? 'Expanded') : 'Collapsed.'}`}
        accessibilityHint={isOpen ? '' : 'Double tap to expand.'}
        aria-expanded={isOpen}
        activeOpacity={0.6}
        onPress={onSelect}
        testID={id}
        style={styles.heading}
      >
        <Icon
          source={icons[heading]}
          size={24}
          accessible={false}
          testID={`${id}-arrowicon-image-active`}
        />
        <TextView
          size={17}
          font={Theme.fonts.PoppinsSemiBold}
          color={Theme.colors.text.secondary}
          testID={`${id}-heading-txt-gray`}
          style={styles.text}
        >
          {heading}
        </TextView>
        <Icon
          source={getStatus('active', isOpen)}
          size={24}
          accessible={false}
          testID={`${id}-arrowicon-image-active`}
        />
      </TouchableView>
      {isOpen && children}
    </View>
  );
}

const icons: Record<string, number> = {
  'Medication name': IconAssets.ic_Pill,
  Year: IconAssets.ic_calendar_small,
  'Test name': IconAssets.ic_Syringe,
  'Vaccine name': IconAssets.ic_Syringe,
  Result: IconAssets.icon_reason_checkMarkOrange,
  Status: IconAssets.icon_reason_checkMarkOrange,
  Location: IconAssets.mapPin,
  'Appointment type': IconAssets.tagsIcon,
  Type: IconAssets.tagsIcon,
};

/**
 * What is read out for an open heading. One that is not listed here, such as "Result", falls back
 * to "Expanded".
 */
const expanded: Partial<Record<string, string>> = {
  Year: ' Expanded. Select one or more years to filter.',
  Location: 'Expanded. Select to filter.',
};

/**
 * An open section may shrink, so a long list of options gives way within the sheet's fixed height;
 * closed headings keep theirs.
 */
const styles = StyleSheet.create({
  open: { flexShrink: 1 },
  heading: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { flex: 1 },
});
