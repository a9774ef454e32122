import { StyleSheet } from 'react-native';
import { CallHospital } from '@/components/appointments/CallHospital';
import { useOwnHospital } from '@/components/appointments/useOwnHospital';
import { IconAssets } from '@/components/assets';
import { CardButton } from '@/components/core/CardButton';
import { ContainerView, TextView, TouchableView } from '@/foundation/primitives';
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
  const petName = useAppSelector((state) => state.HOME_REDUCER.PetItem?.Name) ?? '';
  const { advice, reason } = careKinds[area];
  if (area === 'Dental') return <DentalVisit advice={advice(petName)} onClose={onClose} />;

  const book = () => onBook(reason);
  return (
    <TouchableView accessible={false} focusable={false} style={styles.card} onPress={book}>
      <TextView size={15} color={Theme.colors.text.secondary}>
        {advice(petName)}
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

/** Teeth are looked after by appointment over the telephone. */
function DentalVisit({ advice, onClose }: { advice: string; onClose: () => void }) {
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
          <CallHospital hospital={hospital} isPreferred={isPreferred} />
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
