import { IconAssets } from '@/components/assets';
import { LRVButton } from '@/components/core/LRVButton';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { tID } from '@/foundation/theme/scaling';

/** "Enable location services", above a list of hospitals that would be better with the device's position. */
export const LocErrorView = ({ onPress }: { onPress: () => void }) => (
  <LRVButton
    type="buttonWithOrangeIcon"
    title={CommonTexts.ENABLE_LOCATION_SERVICE}
    height={50}
    iconSrc={IconAssets.deviceSettings}
    iconPosition="right"
    iconSize="extraLarge"
    paddingRight={7}
    accessibilityHint="Tap to open device settings."
    testID={tID('login/scheduleAppointment')}
    onPress={onPress}
  />
);
