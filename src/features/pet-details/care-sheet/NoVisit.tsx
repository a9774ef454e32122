/*
 * Shows the advice for a kind of care that has no booked visit, followed by one of two ways to get
 * one. A pet that can be booked gets a card that starts the booking with the reason of that care.
 * Dental care, a pet that can't be booked or no open pet leads to VisitByPhone, which offers the
 * pet owner's hospital to call and a search for another one.
 */
import { Platform, StyleSheet } from 'react-native';
import { CallHospital } from '@/components/appointments/CallHospital';
import { IconAssets } from '@/components/assets';
import { CardButton } from '@/components/core/CardButton';
import { useOwnHospital } from '@/components/hospitals/useOwnHospital';
import { ContainerView, TextView, TouchableView } from '@/foundation/primitives';
import { isBookable } from '@/foundation/rules/petKinds';
import { formatPhoneNumber } from '@/foundation/rules/phone';
import { MY_PET_TEXTS } from '@/foundation/tables/texts/MY_PET_TEXTS';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goTo } from '@/navigation';
import { useAppSelector } from '@/store';
import { careKinds, type SheetArea } from './careKinds';

interface NoVisitProps {
  area: SheetArea;
  onClose: () => void;
  onBook: (apptType?: number) => void;
}

/** Why the pet should come, and the way to a visit. */
export function NoVisit({ area, onClose, onBook }: NoVisitProps) {
  const pet = useAppSelector((state) => state.HOME_REDUCER.PetItem);
  // Goes to onBook as it is: 1 for vaccinations, 2 for comprehensive exams, 87 for parasite
  // control, and undefined for the preventive checkup, whose booking then begins without a reason.
  const { reason } = careKinds[area];
  // Not every advice uses the name. The empty fallback keeps "undefined" out of those that do.
  const advice = careKinds[area].advice(pet?.Name ?? '');
  // Dental goes to the telephone even when the pet can be booked. The check for a missing pet must
  // come before isBookable(pet).
  if (area === 'Dental' || !pet || !isBookable(pet)) {
    return <VisitByPhone advice={advice} onClose={onClose} />;
  }

  // Shared by the card and its button, so a tap anywhere on the card books. The card itself is
  // hidden from accessibility focus, which leaves the button as the one thing to reach there.
  const book = () => onBook(reason);
  return (
    <TouchableView accessible={false} focusable={false} style={styles.card} onPress={book}>
      <TextView size={15} color={Theme.colors.text.secondary}>
        {advice}
      </TextView>
      <CardButton
        type="buttonIconOrange"
        title={MY_PET_TEXTS.MAKE_AN_APPOINTMENT}
        iconSrc={IconAssets.closeCalnderRed}
        accessibilityHint="Tap to open scheduling flow with pet preselected."
        testID={tID('schedule/addpet/everythinglookok/screen/makeappointment')}
        onPress={book}
      />
    </TouchableView>
  );
}

/** For teeth, and for pets other than dogs and cats, visits are made over the telephone. */
function VisitByPhone({ advice, onClose }: { advice: string; onClose: () => void }) {
  // There may be no hospital. The call text and the number are then left out, and the button reads
  // "Find a location".
  const { hospital, isPreferred } = useOwnHospital();
  const call = `Call your ${isPreferred ? 'preferred' : 'last visited'} hospital to schedule an appointment.`;

  return (
    <ContainerView style={styles.card}>
      <TextView size={15} color={Theme.colors.text.secondary}>
        {advice}
      </TextView>
      {hospital && (
        <>
          <TextView size={15} color={Theme.colors.text.secondary}>
            {call}
          </TextView>
          <CallHospital
            hospital={hospital}
            isPreferred={isPreferred}
            number={{
              accessibilityLabel: `Phone number: ${formatPhoneNumber(hospital.PhoneNumber)}`,
              accessibilityHint: Platform.OS === 'ios' ? 'Double-tap to call.' : '',
            }}
          />
        </>
      )}
      <CardButton
        type="buttonWithBlueIcon"
        title={hospital ? 'Find another location' : 'Find a location'}
        iconSrc={IconAssets.ic_find_another_location}
        accessibilityLabel="Find another location"
        accessibilityHint="Opens location search screen."
        testID={tID('home/show-history-btn')}
        onPress={() => {
          // The sheet stays open as long as it is drawn, so the caller has to be told to close it
          // as well as the search being opened.
          onClose();
          goTo('FindNearByLocation');
        }}
      />
    </ContainerView>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 12,
    padding: 14,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: Theme.colors.common.skyBlue,
    backgroundColor: Theme.colors.background.veryLightBlue,
  },
});
