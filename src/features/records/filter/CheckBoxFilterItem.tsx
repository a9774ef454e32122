/*
 * Draws the options of one facet as check boxes, each with its label and the count of its records.
 * What is chosen comes in with the facet and every press goes out through onSelect, so the list
 * itself remembers nothing. The facet's title decides both the number of columns and how labels
 * are written.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { OptionBox, OptionCount } from '@/components/inputs/OptionBox';
import { TextView } from '@/foundation/primitives';
import { convertToSentenceCase } from '@/foundation/rules/texts';
import { recordConstants } from '@/foundation/tables/texts/recordConstants';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { FilterOption, RecordFilterFacet } from '@/store/records/types';

interface CheckBoxFilterItemProps {
  /**
   * Has to be a new object with a new selected array after a change; altering the old array in
   * place would leave the rows as they were.
   */
  facet: RecordFilterFacet;
  /** Chooses an option, or takes that back. */
  onSelect: (option: FilterOption) => void;
}

/** Check boxes for what occurs in the records; years stand two in a row. */
export function CheckBoxFilterItem({ facet, onSelect }: CheckBoxFilterItemProps) {
  // selected is also the list's extraData: the options stay the same array when a box is pressed,
  // and without it the rows would not be drawn again.
  const { accordianTitle, options, selected } = facet;
  // Each option takes 100 / columns percent of the width, so 50% for years and 100% otherwise. A
  // FlatList cannot change its number of columns once it is mounted, so one instance must stay
  // with one facet.
  const columns = accordianTitle === recordConstants.DATE_RANGE ? 2 : 1;

  return (
    <FlatList
      data={options}
      extraData={selected}
      keyExtractor={({ id }) => String(id)}
      numColumns={columns}
      renderItem={({ item, index }) => {
        // Compared by id, so an option counts as chosen even if selected holds another object for
        // it.
        const isSelected = selected.some(({ id }) => id === item.id);
        // Only the text shown and read out is rewritten; onSelect still gets the option with its
        // own label.
        const text =
          accordianTitle === recordConstants.VISIT_TYPE
            ? convertToSentenceCase(item.label)
            : item.label;
        return (
          <View style={[styles.option, { width: `${100 / columns}%` }]}>
            <OptionBox
              isSelected={isSelected}
              accessibilityLabel={
                text +
                (isSelected
                  ? ' selected. Double-tap to de-select.'
                  : ' not selected. Double-tap to select.')
              }
              onPress={() => onSelect(item)}
              testID={tID(`records-filter/date-range-checkbox-image/${index}`)}
              iconTestID={tID(`records-filter/checkbox-label-action-img/${index}`)}
            >
              <TextView
                size={15}
                flex-s={1}
                font={Theme.fonts.PoppinsMedium}
                color={Theme.colors.text.secondary}
                testID={tID(`records-filter/date-range-checkbox-text/${index}`)}
              >
                {text}
              </TextView>
              <View style={styles.count}>
                <OptionCount
                  count={item.info}
                  isSelected={isSelected}
                  testID={tID(`record-filter/date-range-count/${index}`)}
                />
              </View>
            </OptionBox>
          </View>
        );
      }}
      style={styles.list}
    />
  );
}

/**
 * The list reaches 3 beyond its parent on both sides and each option pads 3 back, so the boxes
 * still line up with the headings. It grows no taller than its rows, but may shrink and scroll.
 */
const styles = StyleSheet.create({
  // Wider than its options: a list would cut off the halo around their boxes.
  list: { flexShrink: 1, flexGrow: 0, marginHorizontal: -3 },
  option: { paddingHorizontal: 3 },
  count: { flexGrow: 1 },
});
