import { IconAssets } from '@/components/assets';
import { openDialPad } from '@/foundation/device/contact';
import { CreateAccountTexts } from '@/foundation/tables/texts/CreateAccountTexts';
import { tID } from '@/foundation/theme/scaling';
import { CardButton } from './CardButton';

/** Somebody to talk to where the app itself knows no way on. */
export const CallCustomerService = () => (
  <CardButton
    type="buttonWithOrangeIcon"
    title={CreateAccountTexts.CALL_CUSTOMER_SERVICE}
    iconSrc={IconAssets.ic_call_rounded}
    accessibilityHint="Tap to call customer service."
    testID={tID('createAccount/verifyIDFailed/customer-service-btn')}
    onPress={() => openDialPad(CreateAccountTexts.SUPPORT_NUMBER)}
  />
);
