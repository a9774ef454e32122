import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { Loading } from '@/components/core/Loading';
import { openPhoneSetting } from '@/foundation/device/locationPermission';
import { ImageView, TextView, TouchableView } from '@/foundation/primitives';
import { HomeTexts } from '@/foundation/tables/texts/HomeTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { FieldButton } from './field/FieldButton';
import { SearchField } from './field/SearchField';
import { LocationServiceCard } from './LocationServiceCard';

const { common, text } = Theme.colors;

export interface SearchResult {
  id: string | number;
  name: string;
}

interface LRVSearchProps<Result extends SearchResult> {
  placeholder?: string;
  resultData?: readonly Result[];
  /** Gets every change of the text. */
  onSearch: (text: string) => void;
  onSelect: (result: Result) => void;
  /**
   * "default" lists its results before anything is typed, the others search for places. Once one
   * is chosen the list goes, but with "google_auto_complete".
   */
  searchType?: 'default' | 'get_nearest_hospitals' | 'google_auto_complete';
  testID: string;
  /** Ends the list with a card that asks for the location service. */
  isLocationEnabled?: boolean;
  /** Grey rows until there are results. */
  loading?: boolean;
  onFocused?: () => void;
  autoFocus?: boolean;
  showBack?: boolean;
  onPressBack?: () => void;
}

/** A search field with its results. The caller does the searching. */
export function LRVSearch<Result extends SearchResult>({
  placeholder,
  resultData = [],
  onSearch,
  onSelect,
  searchType = 'default',
  testID,
  isLocationEnabled,
  loading,
  onFocused,
  autoFocus,
  showBack,
  onPressBack,
}: LRVSearchProps<Result>) {
  const [query, setQuery] = useState('');
  const [isListOpen, setIsListOpen] = useState(true);
  const isForPlaces = searchType !== 'default';

  const search = (typed: string) => {
    setQuery(typed);
    setIsListOpen(true);
    onSearch(typed);
  };

  const select = (result: Result) => {
    setQuery(result.name);
    setIsListOpen(searchType === 'google_auto_complete');
    onSelect(result);
  };

  const hasList = isListOpen && (isForPlaces ? query !== '' : resultData.length > 0);

  return (
    <View style={styles.search}>
      <SearchField
        value={query}
        onChange={search}
        onFocus={onFocused}
        autoFocus={autoFocus}
        placeholder={placeholder}
        {...(isForPlaces && spokenPlaces)}
        start={
          showBack && (
            <FieldButton
              icon={IconAssets.ic_blue_back_arrow}
              label="back"
              hint="Tap here to go back"
              testID={tID('Filter/clear')}
              iconTestID={tID(`${testID}-search-icn`)}
              onPress={onPressBack}
            />
          )
        }
        {...endButtons[isForPlaces ? (query ? 'clear' : 'search') : 'filter']}
        testID={testID}
      />
      {hasList && (
        <ScrollContainerView keyboardShouldPersistTaps="always" style={styles.list}>
          {loading && resultData.length === 0 ? (
            <Loading>
              {Array.from({ length: 12 }, (_, index) => (
                <View key={index} style={styles.waiting} />
              ))}
            </Loading>
          ) : (
            resultData.map((result, index) => (
              <TouchableView
                key={result.id}
                style={styles.row}
                accessibilityRole="button"
                accessibilityLabel={`Select ${result.name}`}
                accessibilityHint={`Tap here to select ${result.name}`}
                testID={`${testID}/${index}`}
                onPress={() => select(result)}
              >
                {isForPlaces && (
                  <ImageView
                    source={IconAssets.location_Pin}
                    w={20}
                    h={20}
                    accessible={false}
                    testID={tID(`${testID}-search-icn`)}
                  />
                )}
                <TextView
                  size={15}
                  font={Theme.fonts.PoppinsMedium}
                  color={text.secondary}
                  style={styles.name}
                  testID={`${testID}/${index}/name`}
                >
                  {result.name}
                </TextView>
                <ImageView
                  source={IconAssets.ForwardIcon}
                  w={10}
                  h={10}
                  accessible={false}
                  testID={tID(`${testID}-forward-icn`)}
                />
              </TouchableView>
            ))
          )}
          {isLocationEnabled && (
            <LocationServiceCard
              title={HomeTexts.FIND_NEAR_BY_LOCATION}
              buttonTxt={HomeTexts.ENABLE_LOCATION_SERVICE}
              onClick={openPhoneSetting}
            />
          )}
        </ScrollContainerView>
      )}
    </View>
  );
}

const spokenPlaces = {
  spokenName: 'Search',
  spokenHint: 'Tap here to search for zip or city/state',
};

/** What the button at the field's end is for. */
const endButtons = {
  filter: { buttonLabel: 'Clear', buttonHint: 'Tap here to clear the filter' },
  clear: { buttonLabel: 'Clear Search', buttonHint: 'Tap to clear search input' },
  search: { buttonLabel: 'Search Icon', buttonHint: 'Tap to search hospital' },
};

const row = {
  minHeight: 48,
  marginBottom: 8,
  borderRadius: 12,
};

const styles = StyleSheet.create({
  search: { flexShrink: 1, width: '100%' },
  list: { marginTop: 17 },
  row: {
    ...row,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: common.shadowGrayBorder,
  },
  name: { flex: 1 },
  waiting: { ...row, backgroundColor: common.animatedLoader },
});
