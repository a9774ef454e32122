/*
 * Offers to book a visit about a pet's weight, in a coloured box with a short text and a button.
 * The box and the button share one handler, so it makes no difference which of them is tapped.
 */
import { StyleSheet } from 'react-native';
import { IconAssets } from '@/components/assets';
import { CardButton } from '@/components/core/CardButton';
import { beginBooking } from '@/components/wizard/beginBooking';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView, TouchableView } from '@/foundation/primitives';
import { MY_PET_TEXTS } from '@/foundation/tables/texts/MY_PET_TEXTS';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

/** Offers a visit to talk about a pet's weight. */
export function HealthyWeight({ patientId }: { patientId: string }) {
  // Reports the tap, then starts the booking with this pet already chosen. A tap on the button
  // doesn't run this twice: in React Native the innermost touchable takes the press, and the box
  // around it gets none.
  const schedule = () => {
    fireAnalyticEvent('Pet_Record_Weight_Make_Appt');
    beginBooking({ petId: patientId, returnTo: 'PetDetailsScreen' });
  };

  return (
    // The whole box can be tapped. Keyboards and screen readers find the button in it, which does so, too.
    <TouchableView
      accessible={false}
      focusable={false}
      testID={tID('weight/textarea')}
      style={styles.box}
      onPress={schedule}
    >
      <TextView size={15} color={Theme.colors.text.secondary}>
        {MY_PET_TEXTS.HEALTHY_WEIGHT}
      </TextView>
      <CardButton
        type="buttonIconOrange"
        title={MY_PET_TEXTS.MAKE_AN_APPOINTMENT}
        iconSrc={IconAssets.closeCalnderRed}
        accessibilityHint="Tap to make an appointment"
        testID={tID('schedule/addpet/everythinglookok/screen/makeappointment')}
        onPress={schedule}
      />
    </TouchableView>
  );
}

/**
 * The padding belongs to the box, so a tap beside the text or the button counts as well.
 */
const styles = StyleSheet.create({
  box: {
    gap: 12,
    padding: 16,
    borderRadius: 16,
    backgroundColor: Theme.colors.common.shadowOrange,
  },
});
