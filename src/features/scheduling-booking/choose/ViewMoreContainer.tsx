/*
 * Picks what ends the list of hospitals from the number shown and the state of the search. Five or
 * more bring the button for further hospitals, one to four bring nothing, and none brings a
 * message with the given children, but only after a finished search.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageAssets } from '@/components/assets';
import { ImageView, TextView } from '@/foundation/primitives';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { useAppSelector } from '@/store';
import type { HospitalRecord } from '@/store/hospitals/types';
import { MoreHospitalsButton } from '../shared/MoreHospitalsButton';

interface ViewMoreContainerProps {
  /** The shown hospitals. */
  data: HospitalRecord[];
  /**
   * Loading more is left to the parent; the button merely passes the press on.
   */
  viewMore: () => void;
  /** What the user can do when no hospital is left to show. */
  children: ReactNode;
}

/** Stands below the list of hospitals: a button for more of them, or the word that there are none. */
export function ViewMoreContainer({ data, viewMore, children }: ViewMoreContainerProps) {
  // Both parts are needed: before loading ends an empty list proves nothing, and without a place
  // there was no search. Selecting a boolean also spares renders when other parts of the state
  // change.
  const isSearched = useAppSelector(
    ({ SCHEDULE_REDUCER: { VISIT_PLACE, IS_NEAREST_HOSPITALS_LOADED } }) =>
      IS_NEAREST_HOSPITALS_LOADED && VISIT_PLACE !== null,
  );

  if (data.length > 4) {
    return (
      <MoreHospitalsButton
        accessibilityHint="To select this provider"
        testID={tID('whenandwhere/calendar-left')}
        textTestID={tID('schedule/whenandwhere/choselocations/viewMore')}
        onPress={viewMore}
      />
    );
  }
  // Keeps the message from flashing up early: 3 hospitals give null, and so do 0 while loading; 0
  // after a search go on to the message.
  if (data.length > 0 || !isSearched) return null;
  return (
    <View style={styles.nothing}>
      <TextView size={15} color={Theme.colors.text.secondary} align="center">
        {CommonTexts.NO_HOSPITAL_AVAILABLE}
      </TextView>
      <ImageView
        source={ImageAssets.sad_puppy}
        resizeMode="contain"
        accessibilityLabel="Calendar Icon"
        accessibilityHint="Image of calendar"
        testID={tID('noavailable/appointment-icon')}
        style={styles.picture}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  nothing: { gap: 12, paddingTop: 8 },
  picture: { alignSelf: 'center', width: 260, height: 180, flexGrow: 0 },
});
