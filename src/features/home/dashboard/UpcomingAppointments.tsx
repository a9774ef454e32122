/*
 * Shows the section of upcoming visits and decides between cards, placeholders, a failure card and
 * an invitation to book. The store tells whether visits are known, and the progress from the
 * parent matters mainly when none are. The cards sit in a horizontal list that ends with a card
 * for booking another visit.
 */
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { NoAppointment } from '@/components/appointments/NoAppointment';
import { useClock } from '@/components/appointments/useClock';
import { useVisitActions } from '@/components/appointments/useVisitActions';
import { IconAssets } from '@/components/assets';
import { LoadFailure } from '@/components/core/LoadFailure';
import { Placeholder } from '@/components/core/Placeholder';
import { SectionTitle } from '@/components/core/SectionTitle';
import type { Progress } from '@/components/core/useLoad';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { AppointmentTexts } from '@/foundation/tables/texts/AppointmentTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { useAppSelector } from '@/store';
import { AppointmentCard } from '../cards/AppointmentCard';
import { cardSize } from '../cards/cardSize';
import { ScheduleCard } from '../cards/ScheduleCard';

interface UpcomingAppointmentsProps {
  progress: Progress;
  onRetry: () => void;
  onSchedule: () => void;
}

/** The visits that are coming up, and the way to the next one. */
export function UpcomingAppointments({ progress, onRetry, onSchedule }: UpcomingAppointmentsProps) {
  // APPOINTMENTS may be missing as well as empty; both count as having no visits.
  const hasAppointments = useAppSelector((state) =>
    Boolean(state.SCHEDULE_REDUCER.APPOINTMENTS?.length),
  );

  // The order of the checks matters: known visits come first, so a reload doesn't replace them
  // with placeholders, and the last return is reached only once loading has succeeded with nothing
  // found.
  const content = () => {
    // Known visits show at once, and stay while they are loaded anew.
    if (hasAppointments) {
      // After a failed reload the old cards stay usable, with a notice above them that they may be
      // out of date.
      return (
        <>
          {progress === 'failed' && (
            <LoadFailure
              what="appointments"
              message={AppointmentTexts.MAY_BE_OLD}
              onRetry={onRetry}
            />
          )}
          <Cards onSchedule={onSchedule} />
        </>
      );
    }
    if (progress === 'loading') {
      return (
        <View style={styles.cards}>
          <Placeholder {...cardSize} />
          <Placeholder {...cardSize} />
        </View>
      );
    }
    if (progress === 'failed') return <LoadFailure what="appointments" onRetry={onRetry} />;
    return <NoAppointment onSchedule={onSchedule} />;
  };

  return (
    <View style={styles.section}>
      <SectionTitle icon={IconAssets.ic_calendar} testID={tID('dashboard/nopetmessage-txt')}>
        Upcoming appointments
      </SectionTitle>
      {content()}
    </View>
  );
}

const gap = 12;
/**
 * The distance from one card's start to the next. The list's layout and its first batch both rely
 * on it, so it must match what a cell really takes up: the card plus the right padding of
 * styles.card.
 */
const cardStep = cardSize.width + gap;

/** A client may have dozens of visits: the row draws the cards near the window. */
function Cards({ onSchedule }: { onSchedule: () => void }) {
  // The fallback stands outside the selector: inside, it would return a new array on each call and
  // cause needless renders.
  const appointments = useAppSelector((state) => state.SCHEDULE_REDUCER.APPOINTMENTS) ?? [];
  const pets = useAppSelector((state) => state.HOME_REDUCER.AllPetList);
  // These are the event names for the home page; the hook's handlers are shared by all the cards
  // in the row.
  const { show, confirm, join } = useVisitActions({
    show: 'home_view_appointmentdetails',
    confirm: 'Appt_Confirm_Click',
    join: ['Appt_Join_Now_Click', 'VirtualVisit_Join'],
  });
  const { width } = useWindowDimensions();
  useClock();

  // getItemLayout lets the list place cards without measuring them: with a step of 300, card 2
  // starts at 600. The first batch is rounded up to fill the window, so a width of 390 gives 2
  // cards. A visit whose pet isn't in the list gets no pet.
  return (
    <FlatList
      horizontal
      data={appointments}
      keyExtractor={({ AppointmentId }) => AppointmentId}
      renderItem={({ item: appointment }) => (
        <View style={styles.card}>
          <AppointmentCard
            appointment={appointment}
            pet={pets.find(({ PatientGuid }) => PatientGuid === appointment.Patient?.PatientId)}
            onPress={() => show(appointment)}
            onConfirmAppointment={(end) => confirm(appointment, end)}
            onPressJoinBtn={(end) => join(appointment, end)}
          />
        </View>
      )}
      ListFooterComponent={
        <ScheduleCard
          onPress={() => {
            fireAnalyticEvent('Appt_Schedule_Click');
            onSchedule();
          }}
        />
      }
      ListFooterComponentStyle={styles.last}
      getItemLayout={(_, index) => ({ length: cardStep, offset: cardStep * index, index })}
      initialNumToRender={Math.ceil(width / cardStep)}
      windowSize={5}
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.inset}
    />
  );
}

/**
 * The section and the row each reach 20 past their parent's padding, so cards scroll to the
 * section's edges. The inset of 20 then lines the first card up with the title.
 */
const styles = StyleSheet.create({
  section: {
    gap: 12,
    marginHorizontal: -20,
    paddingHorizontal: 20,
    paddingVertical: 20,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: Theme.colors.common.horizontalGray,
  },
  row: { marginHorizontal: -20 },
  card: { flexDirection: 'row', paddingRight: gap },
  last: { flexDirection: 'row' },
  cards: { flexDirection: 'row', gap },
  inset: { paddingHorizontal: 20 },
});
