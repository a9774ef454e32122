import { useRef, useState } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';
import { IconAssets } from '@/components/assets';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { ImageView, TextView, TouchableView } from '@/foundation/primitives';
import { openPhoneSetting } from '@/foundation/device/locationPermission';
import { HomeTexts } from '@/foundation/tables/texts/HomeTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { FieldButton } from './field/FieldButton';
import { TextInputView } from './field/TextInputView';
import { LocationServiceCard } from './LocationServiceCard';

const { background, common, text } = Theme.colors;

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
  const [isFocused, setIsFocused] = useState(false);
  const field = useRef<TextInput>(null);
  const isForPlaces = searchType !== 'default';

  const search = (typed: string) => {
    setQuery(typed);
    setIsListOpen(true);
    onSearch(typed);
  };

  const clear = () => {
    search('');
    field.current?.focus();
  };

  const select = (result: Result) => {
    setQuery(result.name);
    setIsListOpen(searchType === 'google_auto_complete');
    onSelect(result);
  };

  const hasList = isListOpen && (isForPlaces ? query !== '' : resultData.length > 0);

  return (
    <View style={styles.search}>
      <View style={[styles.ring, isFocused && styles.focusedRing]}>
        <View style={[styles.box, isFocused && styles.focusedBox]}>
          {showBack && (
            <FieldButton
              icon={IconAssets.ic_blue_back_arrow}
              label="back"
              hint="Tap here to go back"
              testID={tID('Filter/clear')}
              onPress={onPressBack}
            />
          )}
          <TextInputView
            ref={field}
            value={query}
            onChangeText={search}
            onFocus={() => {
              setIsFocused(true);
              onFocused?.();
            }}
            onBlur={() => setIsFocused(false)}
            placeholder={placeholder}
            accessibilityLabel={placeholder}
            autoFocus={autoFocus}
            autoComplete="off"
            autoCorrect={false}
            returnKeyType="search"
            color={text.inputBoxTextGray}
            padding-h={showBack ? 4 : 15}
            style={styles.field}
            testID={testID}
          />
          <FieldButton
            icon={query ? IconAssets.cancelIcon : IconAssets.search}
            label={query ? 'Clear Search' : 'Search Icon'}
            hint={query ? 'Tap to clear search input' : 'Tap to search hospital'}
            testID={tID('Filter/clear')}
            onPress={clear}
          />
        </View>
      </View>
      {hasList && (
        <ScrollContainerView keyboardShouldPersistTaps="always" style={styles.list}>
          {loading && resultData.length === 0
            ? Array.from({ length: 12 }, (_, index) => <View key={index} style={styles.waiting} />)
            : resultData.map((result, index) => (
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
              ))}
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

const row = {
  minHeight: 48,
  marginBottom: 8,
  borderRadius: 12,
};

const styles = StyleSheet.create({
  search: { flexShrink: 1, width: '100%' },
  ring: { padding: 3, borderRadius: 15 },
  focusedRing: { backgroundColor: common.shadowBlue },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: text.inputBoxBorderGray,
    backgroundColor: background.secondary,
  },
  focusedBox: { borderColor: common.borderBlue },
  // A browser's field is wider than its box lets it be, unless told otherwise.
  field: { flex: 1, minWidth: 0, minHeight: 46, backgroundColor: background.transparent },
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
