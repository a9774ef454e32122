import { FlatList, useWindowDimensions } from 'react-native';
import {
  HospitalRow,
  useHospitalHandlers,
  type HospitalHandlers,
} from '@/components/hospitals/HospitalRow';
import { isSameHospital } from '@/foundation/rules/hospitals';
import { tID } from '@/foundation/theme/scaling';
import { useAppSelector } from '@/store';
import type { HospitalRecord } from '@/store/hospitals/types';

interface HospitalPagesProps extends HospitalHandlers {
  hospitals: HospitalRecord[];
  /** The sheet is pulled up: its times scroll up and down, and the hospitals no longer sideways. */
  isRaised: boolean;
  /** Takes the place of the hospital in view, from 0. */
  onTurn: (page: number) => void;
}

/** Hospitals with their times beside each other, to be leafed through. */
export function HospitalPages({ hospitals, isRaised, onTurn, ...given }: HospitalPagesProps) {
  const isClient = useAppSelector((state) => state.PERSIST_REDUCER.IS_AUTHORIZED);
  const preferred = useAppSelector((state) => state.HOME_REDUCER.PreferredHospital?.HospitalId);
  const lastVisited = useAppSelector((state) => state.HOME_REDUCER.LastVistedHospital?.HospitalId);
  const handlers = useHospitalHandlers(given);
  const { width: room } = useWindowDimensions();
  // The next hospital looks in from the side.
  const width = Math.min(room - 24, 480);

  return (
    <FlatList
      horizontal
      pagingEnabled
      snapToInterval={width}
      decelerationRate="fast"
      bounces={false}
      scrollEnabled={!isRaised}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={100}
      onScroll={({ nativeEvent }) => onTurn(Math.round(nativeEvent.contentOffset.x / width))}
      // The last one, too, can come to the front.
      contentContainerStyle={{ paddingRight: room - width }}
      data={hospitals}
      keyExtractor={({ HospitalId }) => String(HospitalId)}
      renderItem={({ item, index }) => (
        // A list of its own: straight inside this one, the times would not scroll sideways.
        <FlatList
          data={[item]}
          scrollEnabled={isRaised}
          showsVerticalScrollIndicator={false}
          style={{ width, paddingLeft: 16 }}
          renderItem={({ item: hospital }) => (
            <HospitalRow
              hospital={hospital}
              distance={hospital.DistanceFromDeviceLocation}
              index={index}
              isLoggedInUser={isClient}
              isPreffered={isSameHospital(hospital.HospitalId, preferred)}
              isLastVisited={isSameHospital(hospital.HospitalId, lastVisited)}
              handlers={handlers}
              testID={`schedule/whereandwhere/showMapOverlayScreen/locationitem/${index}`}
            />
          )}
        />
      )}
      testID={tID('schedule/whereandwhere/showMapOverlayScreen/hospital-list')}
    />
  );
}
