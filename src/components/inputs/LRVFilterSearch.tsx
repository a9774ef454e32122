/*
 * Puts a search field over a scrolling list of check boxes. Typed text is kept here for the bold
 * marks and the "nothing found" line, and is passed to the caller, who answers with a narrower
 * `data`. Ticks take the same round trip: a press hands the option to `onSelect`, and the box
 * changes when `selected` comes back changed. Each row joins the label, with the found part in
 * bold, and the option's count.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useAnnouncement } from '@/components/core/useAnnouncement';
import { TextView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { FilterOption } from '@/store/records/types';
import { getAlignedLable } from './alignedLabel';
import { SearchField } from './field/SearchField';
import { HighlightTextView } from './HighlightTextView';
import { OptionBox, OptionCount } from './OptionBox';

interface LRVFilterSearchProps {
  /** What is to choose from. The caller narrows it by the text. */
  data: readonly FilterOption[];
  /**
   * Matched by `id` alone, so these needn't be the same objects as in `data`. Ids without an
   * option in `data` are simply not shown.
   */
  selected?: readonly Pick<FilterOption, 'id'>[];
  /** Asks the caller to tick an option, or to untick it. */
  onSelect: (option: FilterOption) => void;
  /**
   * Called on each change of the text, also with '' when the field is cleared.
   */
  onTextChange: (text: string) => void;
  onFocus?: () => void;
  testID: string;
}

/** A search field over check boxes. */
export function LRVFilterSearch({
  data,
  selected = [],
  onSelect,
  onTextChange,
  onFocus,
  testID,
}: LRVFilterSearchProps) {
  const [query, setQuery] = useState('');
  // Speaks only when a search has emptied the list; with no text, empty `data` stays silent, just
  // as the list then shows no message.
  useAnnouncement(query !== '' && data.length === 0 && 'Nothing found');

  // The one way in which the text changes, so the bold marks here and the caller's narrowing work
  // from the same string.
  const search = (typed: string) => {
    setQuery(typed);
    onTextChange(typed);
  };

  // `extraData` names what the rows depend on besides `data`, so a tick or a new query redraws
  // them even if `data` is the same. With "handled", a tap on an option counts while the keyboard
  // is up instead of only closing it; dragging the list closes it.
  return (
    <View style={styles.search}>
      <SearchField
        value={query}
        onChange={search}
        onFocus={onFocus}
        placeholder="Search"
        focusedPlaceholder="Typing"
        buttonLabel={query ? 'Cancel icon' : 'Search icon'}
        testID={testID}
      />
      <FlatList
        data={data}
        extraData={[selected, query]}
        keyExtractor={({ id }) => String(id)}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        renderItem={({ item, index }) => (
          <Option
            option={item}
            isSelected={selected.some(({ id }) => id === item.id)}
            query={query}
            onPress={() => onSelect(item)}
            index={index}
            testID={testID}
          />
        )}
        ListEmptyComponent={
          query ? (
            <TextView
              size={15}
              align="center"
              color={Theme.colors.text.secondary}
              style={styles.nothing}
            >
              {`Nothing found for “${query}”`}
            </TextView>
          ) : null
        }
        style={styles.list}
        contentContainerStyle={styles.options}
      />
    </View>
  );
}

interface OptionProps {
  option: FilterOption;
  isSelected: boolean;
  query: string;
  onPress: () => void;
  /**
   * The place in the narrowed list, used for test ids only. It shifts with each search, which is
   * why the list's keys come from the option's `id`.
   */
  index: number;
  testID: string;
}

/**
 * The spoken label carries the tick state and what a double-tap does. A missing label is read as
 * '', so that "undefined" isn't spoken.
 */
const Option = ({ option, isSelected, query, onPress, index, testID }: OptionProps) => (
  <OptionBox
    isSelected={isSelected}
    accessibilityLabel={
      (option.label ?? '') +
      (isSelected ? ' Selected. Double-tap to deselect.' : ' Not selected. Double-tap to select.')
    }
    onPress={onPress}
    testID={`${testID}/${index}`}
    iconTestID={tID(`${testID}-search-item-icon`)}
  >
    <HighlightTextView
      text={getAlignedLable(option.label)}
      query={query}
      numberOfLines={2}
      size={15}
      font={Theme.fonts.PoppinsMedium}
      color={Theme.colors.text.secondary}
      testID={`${testID}/${index}/label`}
      style={styles.label}
    />
    <OptionCount
      count={option.info}
      isSelected={isSelected}
      testID={tID(`record-filter/date-range-count/${index}`)}
    />
  </OptionBox>
);

/**
 * `flexShrink` lets the list give way and scroll where space is short, rather than push past its
 * parent.
 */
const styles = StyleSheet.create({
  search: { flexShrink: 1, width: '100%' },
  // A list cuts off what is outside it: here is room for the boxes' halo.
  list: { flexShrink: 1, marginTop: 10, marginHorizontal: -3 },
  options: { paddingHorizontal: 3 },
  nothing: { padding: 12 },
  label: { flex: 1 },
});
