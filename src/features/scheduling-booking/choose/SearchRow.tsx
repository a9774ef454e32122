import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { CardIcon } from '@/components/hospitals/CardIcon';
import { TextView, TouchableView } from '@/foundation/primitives';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

interface SearchRowProps {
  /** Where the listed hospitals are; empty when no place is chosen. */
  placeName: string;
  /** Hospitals are on their way: neither button answers. */
  isLoading: boolean;
  /** Another place can't be chosen. */
  isPlaceFixed: boolean;
  isFiltered: boolean;
  onSearch: () => void;
  onFilter: () => void;
}

/** Where the hospitals are looked for, and which of them are shown. */
export const SearchRow = ({
  placeName,
  isLoading,
  isPlaceFixed,
  isFiltered,
  onSearch,
  onFilter,
}: SearchRowProps) => (
  <View style={styles.row}>
    <TouchableView
      accessibilityRole="button"
      accessibilityLabel={placeName || CommonTexts.ENTER_SEARCH_LOCATION}
      accessibilityHint="Tap here to search for zip or city/state"
      disabled={isPlaceFixed || isLoading}
      testID={tID('home/findlocation-btn')}
      style={[styles.pill, isPlaceFixed && styles.fixed]}
      onPress={onSearch}
    >
      <TextView
        size={15}
        color={placeName && !isPlaceFixed ? text.secondary : text.placeholderTextGray}
        numberOfLines={1}
        style={styles.place}
      >
        {placeName || CommonTexts.ENTER_SEARCH_LOCATION}
      </TextView>
      <CardIcon
        source={isPlaceFixed ? IconAssets.search_disabled : IconAssets.search}
        size={22}
        accessible={false}
        testID={tID('home/header/lorvane-logo')}
      />
    </TouchableView>
    <TouchableView
      accessibilityRole="button"
      accessibilityLabel={CommonTexts.FILTER_APPOINTMENTS}
      accessibilityHint={isFiltered ? 'Filters are applied.' : 'No filters are applied.'}
      disabled={isLoading}
      testID={tID('home/findlocation-btn')}
      style={styles.filter}
      onPress={onFilter}
    >
      <CardIcon source={filterIcon(isLoading, isFiltered)} size={44} accessible={false} />
    </TouchableView>
  </View>
);

function filterIcon(isLoading: boolean, isFiltered: boolean) {
  if (isLoading) return IconAssets.ic_filter_disabled;
  return isFiltered ? IconAssets.ic_filter_applied : IconAssets.ic_filter_enabled;
}

const { background, text } = Theme.colors;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  pill: {
    flex: 1,
    minHeight: 48,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    borderWidth: 1,
    borderRadius: 24,
    borderColor: text.inputBoxBorderGray,
    backgroundColor: background.secondary,
  },
  fixed: { backgroundColor: text.disabledSearchBarGray },
  place: { flex: 1 },
  filter: { width: 44, height: 48, alignItems: 'center', justifyContent: 'center' },
});
