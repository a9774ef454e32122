/*
 * Shows what an emergency page offers: a web search, up to three hospitals and a way to the
 * hospital finder. The store supplies the search result, the preferred and the last visited
 * hospital, and from these the component chooses one list. While the location is off, a card to
 * enable it takes the place of that list. The web search is opened right here; the other choices
 * go to the callbacks, so the host decides what a tap leads to.
 */
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { CardButton } from '@/components/core/CardButton';
import { Title } from '@/components/core/Title';
import { LRVLocationListView } from '@/components/hospitals/LRVLocationListView';
import { LocationServiceCard } from '@/components/inputs/LocationServiceCard';
import { TextView } from '@/foundation/primitives';
import { settings } from '@/foundation/settings';
import { HomeTexts } from '@/foundation/tables/texts/HomeTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { openLink } from '@/platform/links';
import { useAppSelector } from '@/store';
import type { HospitalRecord } from '@/store/hospitals/types';

interface EmergencyMedicalProps {
  locationListViewItemOnClick: (hospital: HospitalRecord) => void;
  onEnableLocation: () => void;
  locationsNearYouOnClick: () => void;
}

/** Where to turn in an emergency: the web, the nearest hospitals, the hospital finder. */
export function EmergencyMedical({
  locationListViewItemOnClick,
  onEnableLocation,
  locationsNearYouOnClick,
}: EmergencyMedicalProps) {
  // Decides only between the list and the card; the buttons for the web search and the finder
  // stand there either way.
  const isLocationOn = useAppSelector((state) => state.PERSIST_REDUCER.IS_LOCATION_ENABLED);
  const searched = useAppSelector((state) => state.SCHEDULE_REDUCER.NEAREST_HOSPITALS);
  const preferred = useAppSelector((state) => state.HOME_REDUCER.PreferredHospital);
  const lastVisited = useAppSelector((state) => state.HOME_REDUCER.LastVistedHospital);
  // True if the two distances of each hospital differ by less than a mile and at least one
  // distance from the phone is not 0. 2 and 2 miles pass; 2 and 130 mean that another city was
  // searched. An empty list gives false.
  const isNearby = areAroundDevice(searched);
  // Also true if both are missing, as undefined equals undefined; the list below then comes out
  // empty. With only a last visited hospital it is false, and that one is kept.
  const isOneHospital = preferred?.HospitalId === lastVisited?.HospitalId;
  // The preferred hospital comes first, and a hospital that is both preferred and last visited is
  // listed once.
  const own = [preferred, isOneHospital ? null : lastVisited].filter((each) => each !== null);
  // A search around the phone wins. After a search elsewhere the user's own hospitals are closer
  // to hand, and without any of those the search result is still better than nothing. The
  // "Nearest" mark follows `isNearby`, not this choice, so a list used for want of a better one
  // goes without it.
  const hospitals = isNearby || own.length === 0 ? searched : own;

  // With the location on but no hospital known, the heading stands without a list, and the finder
  // below is the way on.
  return (
    <ScrollContainerView>
      <Title testID={tID('home/EmergencyModel/emerg-txt')}>{HomeTexts.IS_THIS_EMERGENCY}</Title>
      <TextView
        size={15}
        line-h={20}
        color={Theme.colors.text.secondary}
        style={styles.advice}
        testID={tID('home/EmergencyModel/lifeThreat-txt')}
      >
        {HomeTexts.LIFETHREATENMEDICALEMERGENCY}
      </TextView>
      <View style={styles.button}>
        <CardButton
          type="borderShadowblue"
          title="Search the web for help options"
          height={41}
          iconSrc={IconAssets.helpOption}
          accessibilityLabel="Search the web for help options. "
          accessibilityHint="Opens external browser."
          testID={tID('login/scheduleAppointment')}
          onPress={() => openLink(`${settings.webSearch}emergency+vet+near+me`)}
        />
      </View>
      {isLocationOn ? (
        <>
          <TextView
            size={15}
            font={Theme.fonts.PoppinsBold}
            color={Theme.colors.text.secondary}
            style={styles.heading}
            testID={tID('findnearby/chosehospital/closest')}
          >
            {HomeTexts.WANT_TO_TALK}
          </TextView>
          {hospitals.length > 0 && (
            <LRVLocationListView
              data={hospitals.slice(0, 3)}
              showNearest={isNearby}
              isLoggedInUser={false}
              prefferredID={preferred?.HospitalId}
              lastVisitedID={lastVisited?.HospitalId}
              testId={tID('schedule/whereandwhere/choselocations/locationlist')}
              onClick={locationListViewItemOnClick}
            />
          )}
        </>
      ) : (
        <LocationServiceCard
          title={HomeTexts.NEAR_BY_LOCATION}
          buttonTxt={HomeTexts.ENABLE_LOCATION_SERVICE}
          topZero
          onClick={onEnableLocation}
        />
      )}
      <View style={styles.button}>
        <CardButton
          type="buttonWithBlueIcon"
          title="Find Lorvane locations near you"
          iconSrc={IconAssets.searchIcon}
          accessibilityLabel="Find Lorvane Location"
          accessibilityHint="Tap to find Lorvane location."
          testID={tID('login/scheduleAppointment')}
          onPress={locationsNearYouOnClick}
        />
      </View>
    </ScrollContainerView>
  );
}

/**
 * Whether the hospitals were searched around the phone, not around a place that the user has looked for:
 * then the miles from both are the same. Without a position all are 0 miles away.
 */
const areAroundDevice = (hospitals: HospitalRecord[]) =>
  hospitals.some((hospital) => hospital.DistanceFromDeviceLocation) &&
  hospitals.every(
    ({ Distance, DistanceFromDeviceLocation: fromDevice }) =>
      Math.abs((Distance ?? 0) - (fromDevice ?? 0)) < 1,
  );

const styles = StyleSheet.create({
  advice: { marginTop: 8 },
  button: { marginVertical: 24 },
  heading: { marginBottom: 6 },
});
