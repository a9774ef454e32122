import { IconAssets } from '@/components/assets';
import { LRVButton } from '@/components/core/LRVButton';
import { openDialPad } from '@/foundation/device/contact';
import { CreateAccountTexts } from '@/foundation/tables/texts/CreateAccountTexts';
import { tID } from '@/foundation/theme/scaling';

/** The way on when the app finds no hospital. */
export const CallCustomerService = () => (
  <LRVButton
    type="buttonWithOrangeIcon"
    title={CreateAccountTexts.CALL_CUSTOMER_SERVICE}
    height={48}
    iconSrc={IconAssets.call_Icon}
    iconPosition="right"
    iconSize="mediumLarge"
    paddingRight={7}
    accessibilityHint="Tap to call customer service."
    testID={tID('createAccount/verifyIDFailed/customer-service-btn')}
    onPress={() => openDialPad(CreateAccountTexts.SUPPORT_NUMBER)}
  />
);
