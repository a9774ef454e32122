/*
 * Lays out the search pill beside the filter button. It keeps no state: the props decide the text,
 * the icons and whether a press is answered, and presses go up through onSearch and onFilter.
 * Loading disables both controls, while a fixed place disables the pill alone, so filters can
 * still be opened then.
 */
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { TouchableView } from '@/foundation/primitives';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { tID } from '@/foundation/theme/scaling';
import { SearchPill } from './SearchPill';

interface SearchRowProps {
  /** Where the listed hospitals are; empty when no place is chosen. */
  placeName: string;
  /** Hospitals are on their way: neither button answers. */
  isLoading: boolean;
  /** Another place can't be chosen. */
  isPlaceFixed: boolean;
  /**
   * Changes just the icon and the spoken hint of the filter button; nothing is filtered here.
   */
  isFiltered: boolean;
  /**
   * Doesn't run while loading or with a fixed place, as SearchPill disables itself for either.
   */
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
    <SearchPill
      text={placeName || CommonTexts.ENTER_SEARCH_LOCATION}
      isPlaceholder={!placeName}
      isFixed={isPlaceFixed}
      disabled={isLoading}
      icon={isPlaceFixed ? IconAssets.search_disabled : IconAssets.search}
      iconTestID={tID('home/header/lorvane-logo')}
      accessibilityHint="Tap here to search for zip or city/state"
      testID={tID('home/findlocation-btn')}
      onPress={onSearch}
    />
    <TouchableView
      accessibilityRole="button"
      accessibilityLabel={CommonTexts.FILTER_APPOINTMENTS}
      accessibilityHint={isFiltered ? 'Filters are applied.' : 'No filters are applied.'}
      disabled={isLoading}
      testID={tID('home/findlocation-btn')}
      style={styles.filter}
      onPress={onFilter}
    >
      <Icon source={filterIcon(isLoading, isFiltered)} size={44} accessible={false} />
    </TouchableView>
  </View>
);

/**
 * Loading is tested first and wins: with both flags true the disabled icon is shown, matching the
 * button that doesn't answer.
 */
function filterIcon(isLoading: boolean, isFiltered: boolean) {
  if (isLoading) return IconAssets.ic_filter_disabled;
  return isFiltered ? IconAssets.ic_filter_applied : IconAssets.ic_filter_enabled;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  filter: { width: 44, height: 48, alignItems: 'center', justifyContent: 'center' },
});
