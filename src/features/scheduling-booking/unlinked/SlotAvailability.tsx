import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { CardIcon } from '@/components/core/CardIcon';
import { LRVButton } from '@/components/core/LRVButton';
import { DoctorList } from '@/components/hospitals/DoctorList';
import type { OnTimeSlot } from '@/components/hospitals/slotEntries';
import { DateDialog } from '@/components/inputs/DateDialog';
import { useSheet } from '@/components/overlays/useSheet';
import { VisitPetCover } from '@/components/unlinked/VisitPetCover';
import { stepButtons } from '@/components/wizard/stepButtons';
import { useStartingPoint } from '@/components/wizard/useStartingPoint';
import { WizardPage } from '@/components/wizard/WizardPage';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView, TouchableView } from '@/foundation/primitives';
import { addDays, formatDate, readDate } from '@/foundation/rules/dates';
import { bookingDays } from '@/foundation/rules/slots';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goTo, useHeaderAction } from '@/navigation';
import { startTrace } from '@/platform/performance';
import { useAppDispatch, useAppSelector } from '@/store';
import { initNextAvailabilityAppointments } from '@/store/hospitals/requests';
import {
  setSelectedAppointmentDate,
  setSelectedSlot,
  setSlotsCheckInTime,
  setVisitHospital,
} from '@/store/scheduling/slice';
import { EMPTY_SLOT } from '@/store/scheduling/state';
import { AppointmentTypesSheet } from '../choose/AppointmentTypesSheet';
import { ChosenTime } from './ChosenTime';
import { NextAvailability } from './NextAvailability';
import { SlotHospital } from './SlotHospital';

/** The free times of the selected hospital, one day at a time. */
export default function SlotAvailability() {
  const dispatch = useAppDispatch();
  const isClient = useAppSelector((state) => state.PERSIST_REDUCER.IS_AUTHORIZED);
  const hasAccount = useAppSelector((state) => Boolean(state.PERSIST_REDUCER.USER_INFO));
  const hasEmail = useAppSelector((state) => !!state.PERSIST_REDUCER.USER_INFO?.UserEmail);
  const isLocated = useAppSelector((state) => state.PERSIST_REDUCER.IS_LOCATION_ENABLED);
  const preferred = useAppSelector((state) => state.HOME_REDUCER.PreferredHospital?.HospitalId);
  const hospital = useAppSelector((state) => state.SCHEDULE_REDUCER.SELECTED_HOSPITAL);
  const isMoving = useAppSelector((state) => state.SCHEDULE_REDUCER.isReschedule);
  const date = useAppSelector((state) => state.SCHEDULE_REDUCER.SELECTED_APPOINTMENT_DATE);
  const next = useAppSelector((state) => state.SCHEDULE_REDUCER.NEXT_AVAILABILITY_DATE);
  const isFetched = useAppSelector((state) => state.SCHEDULE_REDUCER.IS_FETCHED_SIXTY_DAYS);
  const [day] = useAppSelector(
    (state) => state.SCHEDULE_REDUCER.SLOTS_AVAILABILITY_SELECTED_DATE.data,
  );
  const { sheet, openSheet, closeSheet } = useSheet<'days' | 'types'>();

  const traceName = `MakeAppointment${hasAccount ? '' : 'Guest'}`;
  const [trace] = useState(() => startTrace(`${traceName}.DisplaySlots`));
  useEffect(() => {
    trace.stop();
    dispatch(setSlotsCheckInTime(formatDate(new Date(), 'timestamp')));
  }, [dispatch, trace]);

  useHeaderAction(
    stepButtons({ testID: 'schedule/slotavailability/header', closeTo: useStartingPoint() }),
  );

  const showDay = useCallback(
    (shown: string) => {
      fireAnalyticEvent(isClient ? 'client_appt_nextavail' : 'guest_appt_nextavail');
      dispatch(setSelectedAppointmentDate(shown));
      dispatch(initNextAvailabilityAppointments());
      dispatch(setSelectedSlot(EMPTY_SLOT));
    },
    [dispatch, isClient],
  );
  useFocusEffect(useCallback(() => showDay(formatDate(new Date(), 'isoDay')), [showDay]));

  const choose: OnTimeSlot = (chosen, slot) => {
    if (!slot) return;
    const choice = startTrace(`${traceName}.ChooseSlots`);
    fireAnalyticEvent(hasEmail ? 'client_appt_timeselected' : 'guest_appt_timeselected');
    dispatch(setVisitHospital(chosen));
    dispatch(setSelectedSlot(slot));
    choice.stop();
  };

  const today = new Date();
  const isToday = date === formatDate(today, 'isoDay');
  const weekday = formatDate(readDate(date), hasEmail ? 'weekday' : 'shortWeekday');
  const later = next > date ? next : undefined;

  const times = () => {
    if (!isFetched || !hospital) return null;
    return (
      <View style={styles.times}>
        {day ? (
          <DoctorList day={day} hospital={hospital} onSelect={choose} />
        ) : (
          <NextAvailability isToday={isToday} next={later} onPress={showDay} />
        )}
      </View>
    );
  };

  return (
    <>
      <WizardPage>
        <VisitPetCover testID="schedule/whenandwhere/slotavailability/coverimage" />
        {!isMoving && (
          <View testID={tID('SlotAvailability/NewSearchContainer')} style={styles.search}>
            <LRVButton
              type="noBorderOrange"
              title="New search"
              iconSrc={IconAssets.search}
              iconPosition="left"
              accessibilityHint="Tap here to search for zip or city/state"
              testID={tID('schedule/whenandwhere/slotavailability/newsearch')}
              onPress={() => goTo('Filter')}
            />
          </View>
        )}
        <View style={styles.row}>
          <TextView size={15} color={Theme.colors.text.secondary}>
            {CommonTexts.APPOINTMENT_TYPES}
          </TextView>
          <TouchableView
            accessibilityRole="button"
            accessibilityLabel="Info Icon CTA"
            accessibilityHint="Tap here to see the slot info in tooltip"
            testID={tID('slot_availablity/info_tooltip_btn')}
            style={styles.info}
            onPress={() => openSheet('types')}
          >
            <CardIcon
              source={IconAssets.ic_info_dark}
              size={22}
              testID={tID('slot_availability/info_tooltip_icond')}
            />
          </TouchableView>
        </View>
        {!isFetched && (
          <ActivityIndicator accessibilityLabel="Loading" color={Theme.colors.background.orange} />
        )}
        <View
          style={[styles.row, styles.day]}
          testID={tID('schedule/whenandwhere/slotavailability/datepicker')}
        >
          <TextView
            size={16}
            font={Theme.fonts.PoppinsSemiBold}
            color={Theme.colors.text.secondary}
            flex-s={1}
            accessibilityLiveRegion="polite"
            testID={tID('SlotAvailability/LRVDatepicker/date-txt')}
          >
            {`${isToday ? 'Today' : weekday}, ${formatDate(readDate(date), 'shortDay')}`}
          </TextView>
          <LRVButton
            type="noBorderOrange"
            title="See calendar"
            iconSrc={IconAssets.ic_calendar}
            iconPosition="left"
            accessibilityHint="Tap to choose another day"
            testID={tID('SlotAvailability/LRVDatepicker/SeeCalendar/btn')}
            onPress={() => openSheet('days')}
          />
        </View>
        {hospital && (
          <SlotHospital
            hospital={hospital}
            isClient={isClient}
            isPreferred={hospital.HospitalId === preferred}
            hasDistance={isLocated && !isMoving}
          >
            {times()}
          </SlotHospital>
        )}
        {sheet === 'types' && <AppointmentTypesSheet onClose={closeSheet} />}
        {sheet === 'days' && (
          <DateDialog
            date={readDate(date) ?? today}
            earliest={today}
            latest={addDays(today, bookingDays)}
            onCancel={closeSheet}
            onConfirm={(chosen) => {
              closeSheet();
              showDay(formatDate(chosen, 'isoDay'));
            }}
          />
        )}
      </WizardPage>
      {isFetched && (day || !later) && (
        <ChosenTime clientStep={[5, 7]} testID="schedule/slotavailability/next" />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  search: { alignItems: 'flex-end' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  info: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  day: { justifyContent: 'space-between', flexWrap: 'wrap' },
  times: { gap: 12, padding: 16, paddingTop: 4 },
});
