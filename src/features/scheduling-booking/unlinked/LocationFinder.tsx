import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { usePlaceSearch } from '@/components/hospitals/usePlaceSearch';
import { LRVSearch } from '@/components/inputs/LRVSearch';
import { ModalFrame } from '@/components/unlinked/ModalPage';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TouchableView } from '@/foundation/primitives';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { column } from '@/foundation/theme/column';
import { tID } from '@/foundation/theme/scaling';
import { goBack, goTo } from '@/navigation';
import { startTrace } from '@/platform/performance';
import { useAppDispatch, useAppSelector } from '@/store';
import { locatePlace, type Place } from '@/store/hospitals/places';
import { setVisitHospital, setVisitPlace } from '@/store/scheduling/slice';

/** Searches for the place around which hospitals are listed. */
export default function LocationFinder() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isClient = useAppSelector((state) => state.PERSIST_REDUCER.IS_AUTHORIZED);
  const { places, isSearching, searchPlaces } = usePlaceSearch('en');

  const [trace] = useState(() => startTrace('MakeAppointmentGuest.WhenAndWhereSearchLocation'));
  useEffect(() => {
    trace.stop();
    fireAnalyticEvent(isClient ? 'client_appt_locationsearch' : 'guest_appt_locationsearch');
  }, [trace, isClient]);

  const choose = async ({ id }: Place) => {
    const position = await locatePlace(id, 'en');
    // The sheet may have been closed meanwhile.
    if (!position || !navigation.isFocused()) return;
    dispatch(setVisitHospital(null));
    dispatch(setVisitPlace(position));
    goBack();
    goTo('ChoseLocations');
  };

  return (
    <ModalFrame>
      <View style={styles.page}>
        <TouchableView
          accessibilityRole="button"
          accessibilityLabel="Close"
          accessibilityHint=""
          testID={tID('whenAndwhere/Close-btn')}
          style={styles.close}
          onPress={goBack}
        >
          <Icon
            source={IconAssets.close}
            size={22}
            accessible={false}
            testID={tID('whenAndwhere/close-icon')}
          />
        </TouchableView>
        <LRVSearch
          placeholder={CommonTexts.ENTER_SEARCH_LOCATION}
          // This kind of search keeps its results: when a place can't be found on the map, another one can be chosen.
          searchType="google_auto_complete"
          resultData={places}
          loading={isSearching}
          testID={tID('findnearby/searchbtn')}
          onSearch={searchPlaces}
          onSelect={choose}
        />
      </View>
    </ModalFrame>
  );
}

const styles = StyleSheet.create({
  page: { ...column, flex: 1, paddingHorizontal: 20 },
  close: {
    alignSelf: 'flex-end',
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    marginRight: -10,
  },
});
