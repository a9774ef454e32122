/*
 * Shows a text field and under it the results from the parent, followed by the preferred and the
 * last visited hospital. Typing updates `text` and goes out through `onTextChange`; matches come
 * back as `data`. A press on a place goes through `select`, which fills the field and hands the
 * record to `onSelect`. The field's text lives here alone, so the parent can't set or clear it
 * through props.
 */
import { useState, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { Icon } from '@/components/core/Icon';
import { TextInputView } from '@/components/inputs/field/TextInputView';
import type { SearchResult } from '@/components/inputs/LRVSearch';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { HospitalRecord } from '@/store/hospitals/types';
import { LocationListItem } from './LocationListItem';

interface LocationSearchComponentProps {
  /** What was found for the typed text. */
  data?: SearchResult[];
  placeholder?: string;
  /**
   * Called for each change typed, without delay, but not when a press fills the field. Choosing a
   * place therefore doesn't ask for a new search.
   */
  onTextChange: (text: string) => void;
  /**
   * Gets the record itself with no mark of its kind, so the caller has to tell a search result
   * from a hospital by its fields.
   */
  onSelect: (place: SearchResult | HospitalRecord) => void;
  onFocus?: () => void;
  /**
   * Shown only with a truthy `HospitalId`; a record whose id is 0 or missing counts as no
   * hospital.
   */
  PreferredHospital?: HospitalRecord;
  LastVistedHospital?: HospitalRecord;
  testID: string;
}

/** Searches for a place, with short ways to the hospitals one knows. */
export function LocationSearchComponent({
  data = [],
  placeholder,
  onTextChange,
  onSelect,
  onFocus,
  PreferredHospital: preferred,
  LastVistedHospital: lastVisited,
  testID,
}: LocationSearchComponentProps) {
  const [text, setText] = useState('');

  // The title is passed separately because the records differ: a result has a `name`, while a
  // hospital's title is put together by `titleOf`.
  const select = (place: SearchResult | HospitalRecord, title: string) => {
    setText(title);
    onSelect(place);
  };

  // Builds a heading and one row for a hospital. `id` is the test id of the row; the heading
  // brings its own in `heading`, whose values would also override `isUsedAsHeader`.
  const shortWay = (
    hospital: HospitalRecord,
    id: string,
    heading: ComponentProps<typeof LocationListItem>,
  ) => (
    <>
      <LocationListItem isUsedAsHeader {...heading} />
      <LocationListItem
        title={titleOf(hospital)}
        testID={id}
        onItemPress={() => select(hospital, titleOf(hospital))}
      />
    </>
  );

  // The `id` of a result is its React key and has to be unique within `data`. Results aren't
  // compared with the two hospitals, so a place can show up in both groups.
  return (
    <View style={styles.search}>
      <View style={styles.box}>
        <Icon
          source={IconAssets.map_Pin}
          size={22}
          tintColor={Theme.colors.background.orange}
          accessibilityLabel="Map Icon"
          accessibilityHint="This is the Map icon of search"
          testID={tID(`${testID}-map-icn`)}
        />
        <TextInputView
          value={text}
          onChangeText={(typed) => {
            // The field is controlled by `text`, so without this the typed letters wouldn't stay.
            setText(typed);
            onTextChange(typed);
          }}
          onFocus={onFocus}
          placeholder={placeholder}
          accessibilityLabel={placeholder}
          returnKeyType="done"
          testID={testID}
          style={styles.input}
        />
        <Icon
          source={IconAssets.ic_filter_search}
          size={22}
          accessibilityLabel="Search Icon"
          accessibilityHint="This is the image of search icon"
          testID={tID(`${testID}-search-icn`)}
        />
      </View>
      <ScrollContainerView>
        {data.map((result, index) => (
          <LocationListItem
            key={result.id}
            title={result.name}
            testID={`${testID}/${index}`}
            onItemPress={() => select(result, result.name)}
          />
        ))}
        {!!preferred?.HospitalId &&
          shortWay(preferred, 'preferred-hospital', {
            title: CommonTexts.MY_PREFEERED,
            icon: IconAssets.ic_favorite,
            testID: 'preferred-hospital-title',
          })}
        {!!lastVisited?.HospitalId &&
          titleOf(lastVisited) !== titleOf(preferred) &&
          shortWay(lastVisited, 'lastvisited-hospital', {
            title: CommonTexts.LAST_VISITED,
            icon: IconAssets.ic_hospital_solid,
            testID: 'lastvisited-title',
          })}
      </ScrollContainerView>
    </View>
  );
}

/**
 * Serves as the row's title, as the text put in the field and as the measure of sameness:
 * "Midtown" and "CA" give "Midtown, CA". Two hospitals with equal name and state count as one,
 * whatever their ids.
 */
const titleOf = (hospital?: HospitalRecord) =>
  hospital ? `${hospital.HospitalName}, ${hospital.State}` : '';

const styles = StyleSheet.create({
  search: { flex: 1, gap: 8 },
  box: {
    minHeight: 48,
    paddingHorizontal: 14,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: Theme.colors.common.grayLocationSearchBorder,
    borderRadius: 24,
  },
  input: { flex: 1, minWidth: 0, paddingHorizontal: 10, backgroundColor: 'transparent' },
});
