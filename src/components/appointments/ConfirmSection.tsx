import { StyleSheet, View } from 'react-native';
import { ImageAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { LRVButton } from '@/components/core/LRVButton';
import { TextView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

export interface ConfirmSectionProps {
  showConfirmButton?: boolean;
  isAppointmentConfirmed?: boolean;
  /** The request is under way. */
  showLoader?: boolean;
  onButtonPress?: () => void;
  /** The card's place in its list. */
  index?: number;
}

/** Confirms an appointment, and tells afterwards that it is confirmed. */
export function ConfirmSection({
  showConfirmButton,
  isAppointmentConfirmed,
  showLoader,
  onButtonPress,
  index,
}: ConfirmSectionProps) {
  if (showConfirmButton) {
    return (
      <View style={styles.button}>
        <LRVButton
          type={showLoader ? 'disabledGreyNextBtnWithLoader' : 'bordered'}
          title={showLoader ? 'Confirming...' : 'Confirm appointment'}
          height={44}
          disabled={showLoader}
          showLoader={showLoader}
          showLoaderTitle={showLoader}
          testID={tID(`lrvAppointment/${index}/confirm-appointment`)}
          onPress={onButtonPress}
        />
      </View>
    );
  }
  if (!isAppointmentConfirmed) return null;
  return (
    <View style={styles.confirmed}>
      <TextView
        size={14}
        font={Theme.fonts.PoppinsBold}
        testID={tID(`view-appointments/${index}/client-infor-header-txt`)}
      >
        Confirmed
      </TextView>
      <Icon
        source={ImageAssets.ic_greencheck}
        size={25}
        testID={tID('shipping_address/success/icon')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  button: { marginVertical: 16, marginHorizontal: 47 },
  confirmed: {
    marginVertical: 8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
  },
});
