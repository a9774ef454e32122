/*
 * Draws a card that starts the booking of a visit, or nothing. It brings together the chosen pet,
 * the pet's preventive care status and its visits from different parts of the state. The card
 * appears when vaccines or parasite control are marked red, no preventive care visit is booked and
 * the pet can be booked for. A press reports the start of a booking and hands the pet to the
 * booking wizard.
 */
import { StyleSheet, View } from 'react-native';
import { usePetVisits } from '@/components/appointments/usePetVisits';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { beginBooking } from '@/components/wizard/beginBooking';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView, TouchableView } from '@/foundation/primitives';
import { isBookable } from '@/foundation/rules/petKinds';
import { recordConstants } from '@/foundation/tables/texts/recordConstants';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { useAppSelector } from '@/store';

const { BOADERANDGROOMER_APPOINT_TITLE: TITLE, BOADERANDGROOMER_APPOINT_DESC: REASON } =
  recordConstants;
const BOOK = 'Make an appointment';

/** Offers a visit to the vet while the pet lacks what boarders ask for and nothing is booked. */
export function NeedsVet() {
  // The pet to book for comes from here, while its status and the name in the text come from
  // MYPETS_DETAILS. Both have to be about the same pet.
  const pet = useAppSelector((state) => state.HOME_REDUCER.PetItem);
  const care = useAppSelector((state) => state.MY_PET_REDUCER.MYPETS_DETAILS);
  const visits = usePetVisits();
  const { Vaccinations, ParasiteControl } = care?.PreventiveCareModule ?? {};
  // One red area is enough. The case of the colour doesn't matter, so 'RED' counts, while 'yellow'
  // or a missing status doesn't.
  const isOverdue = [Vaccinations, ParasiteControl].some(
    (area) => area?.StatusColor?.toLowerCase() === 'red',
  );
  // Matches a part of the reason, so 'Preventive Care, exam' counts as booked and 'Surgery'
  // doesn't. A visit without a reason is passed over.
  const isBooked = visits.some(({ ParentReason }) => ParentReason?.includes('Preventive Care'));
  // Comes after the hooks, which React needs to run in the same order at each render. The check of
  // pet also lets book use its ID below without another test.
  if (!isOverdue || isBooked || !pet || !isBookable(pet)) return null;

  const text = `${care?.Name ?? ''} ${REASON}`;
  // The event goes out first, so the start is counted before the wizard takes over. returnTo names
  // the screen that the wizard is to come back to.
  const book = () => {
    fireAnalyticEvent('client_appt_start_step1');
    beginBooking({ petId: pet.PatientGuid, returnTo: 'PetDetailsScreen' });
  };

  return (
    <TouchableView
      accessibilityRole="button"
      accessibilityLabel={`${TITLE}, ${text}, ${BOOK}`}
      accessibilityHint="Tap here to Make an appointment"
      activeOpacity={0.6}
      testID={tID('mypets/records/boarder-groomer/makeappointment')}
      style={styles.card}
      onPress={book}
    >
      <TextView size={16} line-h={22} font={PoppinsBold} color={Theme.colors.text.secondary}>
        {TITLE}
      </TextView>
      <TextView size={14} color={Theme.colors.text.secondary}>
        {text}
      </TextView>
      <View style={styles.bar}>
        <TextView size={15} flex-s={1} font={PoppinsBold} color={Theme.colors.text.white}>
          {BOOK}
        </TextView>
        <Icon source={IconAssets.closeCalnderRed} size={32} accessible={false} />
      </View>
    </TouchableView>
  );
}

const { PoppinsBold } = Theme.fonts;

const styles = StyleSheet.create({
  card: {
    gap: 6,
    padding: 14,
    borderRadius: 16,
    backgroundColor: Theme.colors.common.shadowOrange,
  },
  bar: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    marginTop: 4,
    paddingLeft: 16,
    paddingRight: 6,
    borderRadius: 15,
    backgroundColor: Theme.colors.background.deepOrange,
  },
});
