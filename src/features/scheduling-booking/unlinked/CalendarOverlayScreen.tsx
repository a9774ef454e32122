import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageColumn } from '@/components/containers/PageColumn';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { dayCell, MonthDays, weekdays } from '@/components/inputs/MonthDays';
import { SwipeContainerView } from '@/components/overlays/SwipeContainerView';
import { ModalFrame } from '@/components/unlinked/ModalPage';
import { ContinueButton } from '@/components/wizard/ContinueButton';
import { TextView } from '@/foundation/primitives';
import { formatDate } from '@/foundation/rules/dates';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { column } from '@/foundation/theme/column';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goBack, goTo } from '@/navigation';
import { useAppDispatch } from '@/store';
import { setSelectedAppointmentDate } from '@/store/scheduling/slice';

/** Asks for the day of the visit. */
export default function CalendarOverlayScreen() {
  const dispatch = useAppDispatch();
  const today = new Date();
  const [day, setDay] = useState(() => formatDate(today, 'isoDay'));

  const proceed = () => {
    goBack();
    goTo('ChoseLocations', { shouldTrackFocus: true });
  };

  return (
    <SwipeContainerView
      flex={1}
      distance={100}
      testID={tID('records/filter/pan-gesture')}
      onSwipeDown={proceed}
    >
      <ModalFrame>
        <View style={styles.weekdays}>
          {weekdays.map((weekday) => (
            <View key={weekday} style={dayCell}>
              <TextView size={12} font={Theme.fonts.PoppinsMedium}>
                {weekday.toUpperCase()}
              </TextView>
            </View>
          ))}
        </View>
        <ScrollContainerView testID="calendar-list">
          <PageColumn style={styles.months}>
            {[0, 1, 2].map((monthsAhead) => {
              const month = new Date(today.getFullYear(), today.getMonth() + monthsAhead, 1);
              return (
                <View key={monthsAhead} style={styles.month}>
                  <TextView {...monthTitle}>
                    {`${formatDate(month, 'month')} ${formatDate(month, 'year')}`}
                  </TextView>
                  <MonthDays month={month} chosen={day} onChoose={setDay} />
                </View>
              );
            })}
            <TextView size={15} align="center" color={Theme.colors.text.secondary}>
              {CommonTexts.SCHEDULE_IN_ADVANCE_MSG}
            </TextView>
          </PageColumn>
        </ScrollContainerView>
        <View style={styles.bar}>
          <PageColumn style={styles.foot}>
            <ContinueButton
              title={CommonTexts.SELECT_DATE}
              accessibilityHint="Tap to see the times of this day."
              testID={tID('records/filter/applyfilters')}
              onPress={() => {
                dispatch(setSelectedAppointmentDate(day));
                proceed();
              }}
            />
          </PageColumn>
        </View>
      </ModalFrame>
    </SwipeContainerView>
  );
}

const monthTitle = {
  size: 15,
  font: Theme.fonts.PoppinsMedium,
  color: Theme.colors.text.secondary,
  align: 'center',
  accessibilityRole: 'header',
  style: { width: '100%' },
} as const;

const styles = StyleSheet.create({
  weekdays: {
    ...column,
    flexDirection: 'row',
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderColor: Theme.colors.common.horizontalGray,
  },
  months: { gap: 20, paddingBottom: 20 },
  month: { flexDirection: 'row', flexWrap: 'wrap' },
  foot: { paddingTop: 16 },
  bar: {
    backgroundColor: Theme.colors.background.secondary,
    boxShadow: '0 -1px 6px rgba(0, 0, 0, 0.15)',
  },
});
