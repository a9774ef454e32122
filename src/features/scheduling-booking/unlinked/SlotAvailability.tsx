import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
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
import { TextView } from '@/foundation/primitives';
import { addDays, formatDate, readDate } from '@/foundation/rules/dates';
import { isSameHospital } from '@/foundation/rules/hospitals';
import { bookingDays } from '@/foundation/rules/slots';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goTo, useHeaderAction } from '@/navigation';
import { startTrace } from '@/platform/performance';
import { useAppDispatch, useAppSelector } from '@/store';
import { initNextAvailabilityAppointments } from '@/store/hospitals/requests';
import type { HospitalRecord } from '@/store/hospitals/types';
import {
  setSelectedAppointmentDate,
  setSelectedSlot,
  setSlotsCheckInTime,
  setVisitHospital,
} from '@/store/scheduling/slice';
import { EMPTY_SLOT } from '@/store/scheduling/state';
import { AppointmentTypes } from './AppointmentTypes';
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
  const { sheet, openSheet, closeSheet } = useSheet<'days'>();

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
    if (hospital) dispatch(setVisitHospital(chosen));
    dispatch(setSelectedSlot(slot));
    choice.stop();
  };

  const today = new Date();
  const isToday = date === formatDate(today, 'isoDay');
  const weekday = formatDate(readDate(date), hasEmail ? 'weekday' : 'shortWeekday');
  const later = next > date ? next : undefined;

  const times = isFetched && (
    <View style={styles.times}>
      {day ? (
        <DoctorList day={day} hospital={hospital ?? NO_HOSPITAL} onSelect={choose} />
      ) : (
        <NextAvailability isToday={isToday} next={later} onPress={showDay} />
      )}
    </View>
  );

  return (
    <>
      <WizardPage>
        <VisitPetCover testID="schedule/whenandwhere/slotavailability/coverimage" />
        {!isMoving && (
          <View testID={tID('SlotAvailability/NewSearchContainer')} style={styles.search}>
            <LRVButton
              type="borderedFullWidthMini"
              title="New search"
              iconSrc={IconAssets.search}
              iconPosition="left"
              paddingLeft={12}
              accessibilityHint="Tap here to search for zip or city/state"
              testID={tID('schedule/whenandwhere/slotavailability/newsearch')}
              onPress={() => goTo('Filter')}
            />
          </View>
        )}
        <AppointmentTypes disabled={!isFetched} />
        {!isFetched && (
          <ActivityIndicator accessibilityLabel="Loading" color={Theme.colors.background.orange} />
        )}
        <View style={styles.day} testID={tID('schedule/whenandwhere/slotavailability/datepicker')}>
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
        {hospital ? (
          <SlotHospital
            hospital={hospital}
            isClient={isClient}
            isPreferred={isSameHospital(hospital.HospitalId, preferred)}
            hasDistance={isLocated && !isMoving}
          >
            {times}
          </SlotHospital>
        ) : (
          times
        )}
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

/** Stands for a hospital that isn't known: the times show all the same. */
const NO_HOSPITAL: HospitalRecord = { HospitalId: 0 };

const styles = StyleSheet.create({
  search: { alignItems: 'flex-end' },
  day: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 4,
  },
  times: { gap: 12, padding: 16, paddingTop: 4 },
});
