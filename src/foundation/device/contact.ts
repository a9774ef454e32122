import { trimPhoneNumber } from '@/foundation/rules/phone';
import { openLink } from '@/platform/links';

/** All three answer false where nothing on the device takes the address. */
export const openDialPad = (phone: string) => openLink(`tel:${trimPhoneNumber(phone)}`);
export const openSMSChat = (phone: string) => openLink(`sms:${trimPhoneNumber(phone)}`);
export const openEmail = (address: string) => openLink(`mailto:${address}`);
