import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { CardIcon } from '@/components/core/CardIcon';
import { TextView, TouchableView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { FilterOption } from '@/store/records/types';
import { getAlignedLable } from './alignedLabel';
import { SearchField } from './field/SearchField';
import { HighlightTextView } from './HighlightTextView';

const { background, common, text } = Theme.colors;

interface LRVFilterSearchProps {
  /** What is to choose from. The caller narrows it by the text. */
  data: readonly FilterOption[];
  selected?: readonly Pick<FilterOption, 'id'>[];
  /** Asks for the other state of an option. */
  onSelect: (option: FilterOption) => void;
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

  const search = (typed: string) => {
    setQuery(typed);
    onTextChange(typed);
  };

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
            <TextView size={15} align="center" color={text.secondary} style={styles.nothing}>
              {`Nothing found for “${query}”`}
            </TextView>
          ) : null
        }
        style={styles.list}
      />
    </View>
  );
}

interface OptionProps {
  option: FilterOption;
  isSelected: boolean;
  query: string;
  onPress: () => void;
  index: number;
  testID: string;
}

const Option = ({ option, isSelected, query, onPress, index, testID }: OptionProps) => (
  <View style={[styles.halo, isSelected && styles.selectedHalo]}>
    <TouchableView
      accessibilityRole="checkbox"
      accessibilityLabel={
        option.label +
        (isSelected ? ' Selected. Double-tap to deselect.' : ' Not selected. Double-tap to select.')
      }
      accessibilityState={{ checked: isSelected }}
      aria-checked={isSelected}
      activeOpacity={0.6}
      onPress={onPress}
      testID={`${testID}/${index}`}
      style={[styles.option, isSelected && styles.selected]}
    >
      <HighlightTextView
        text={getAlignedLable(option.label)}
        query={query}
        numberOfLines={2}
        size={15}
        font={Theme.fonts.PoppinsMedium}
        color={text.secondary}
        testID={`${testID}/${index}/label`}
        style={styles.label}
      />
      {!!option.info && (
        <TextView
          size={15}
          font={isSelected ? Theme.fonts.PoppinsMedium : Theme.fonts.PoppinsRegular}
          color={text.lowgray}
          testID={tID(`record-filter/date-range-count/${index}`)}
        >
          {` (${option.info})`}
        </TextView>
      )}
      <CardIcon
        source={isSelected ? IconAssets.checkBox_check : IconAssets.checkBox_uncheck}
        size={32}
        accessible={false}
        testID={tID(`${testID}-search-item-icon`)}
      />
    </TouchableView>
  </View>
);

const styles = StyleSheet.create({
  search: { flexShrink: 1, width: '100%' },
  list: { flexShrink: 1, marginTop: 10 },
  nothing: { padding: 12 },
  halo: { padding: 3, borderRadius: 15 },
  selectedHalo: { backgroundColor: common.shadowBlue },
  option: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: common.shadowGrayBorder,
    backgroundColor: background.secondary,
  },
  selected: { borderColor: text.newBlue },
  label: { flex: 1 },
});
