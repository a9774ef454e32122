import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MonthCalendar } from '@/components/inputs/MonthCalendar';
import { SwipeContainerView } from '@/components/overlays/SwipeContainerView';
import { ModalPage } from '@/components/unlinked/ModalPage';
import { ContinueButton } from '@/components/wizard/ContinueButton';
import { TextView } from '@/foundation/primitives';
import { formatDate } from '@/foundation/rules/dates';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goBack, goTo } from '@/navigation';
import { useAppDispatch } from '@/store';
import { setSelectedAppointmentDate } from '@/store/scheduling/slice';

/** Asks for the day of the visit. */
export default function CalendarOverlayScreen() {
  const dispatch = useAppDispatch();
  const [day, setDay] = useState(() => formatDate(new Date(), 'isoDay'));

  const proceed = () => {
    goBack();
    goTo('ChoseLocations', { shouldTrackFocus: true });
  };

  return (
    <SwipeContainerView flex={1} testID={tID('records/filter/pan-gesture')} onSwipeDown={proceed}>
      <ModalPage>
        <MonthCalendar chosen={day} onChoose={setDay} testID="calendar-list" />
        <TextView size={15} align="center" color={Theme.colors.text.secondary}>
          {CommonTexts.SCHEDULE_IN_ADVANCE_MSG}
        </TextView>
        <View style={styles.button}>
          <ContinueButton
            title={CommonTexts.SELECT_DATE}
            accessibilityHint="Tap to see the times of this day."
            testID={tID('records/filter/applyfilters')}
            onPress={() => {
              dispatch(setSelectedAppointmentDate(day));
              proceed();
            }}
          />
        </View>
      </ModalPage>
    </SwipeContainerView>
  );
}

const styles = StyleSheet.create({ button: { width: '100%', maxWidth: 440 } });
