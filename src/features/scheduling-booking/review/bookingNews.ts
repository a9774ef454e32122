import { getFormattedPhoneNumber } from '@/foundation/rules/phone';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { goTo } from '@/navigation';
import { ask } from '@/platform/alert';
import { openLink } from '@/platform/links';
import type { BookingState } from '@/store/scheduling/state';
import { slotFacts } from './visitFacts';

/** Tells what has become of a booking, when the user is on another page or expects another time. */
export function tellOf({ SELECTED_SLOT, VISIT_HOSPITAL }: BookingState, title: string) {
  const { day, time } = slotFacts(SELECTED_SLOT, '');
  const message = [day, time, VISIT_HOSPITAL?.HospitalName].filter(Boolean).join(', ');
  ask({ title, message, buttons: [{ text: 'Okay' }] });
}

/** Says that the chosen time is gone, and leads to the free times, which are loaded anew there. */
export function askForOtherTime() {
  ask({
    title: CommonTexts.TIME_TAKEN,
    message: CommonTexts.CHOOSE_ANOTHER_TIME,
    buttons: [{ text: 'Okay', onPress: () => goTo('ChoseLocations', { shouldTrackFocus: true }) }],
    cancelable: false,
  });
}

/** Says that the visit may be booked. Where the app can't look for it, only the hospital knows. */
export function tellThatItMayBeBooked(
  { SELECTED_SLOT, VISIT_HOSPITAL }: BookingState,
  canLook: boolean,
) {
  const { day, time } = slotFacts(SELECTED_SLOT, '');
  if (canLook) {
    const message = `We got no clear answer. Please try again: we’ll look for ${day}, ${time}, before we book anything.`;
    return ask({ title: CommonTexts.MAY_BE_BOOKED, message, buttons: [{ text: 'Okay' }] });
  }
  const { HospitalName = 'the hospital', PhoneNumber } = VISIT_HOSPITAL ?? {};
  const number = getFormattedPhoneNumber(PhoneNumber);
  ask({
    title: CommonTexts.MAY_BE_BOOKED,
    message: `We got no clear answer. Please call ${HospitalName}${number ? ` at ${number}` : ''} to check on ${day}, ${time}, before you book again.`,
    buttons: [
      { text: 'Okay' },
      ...(number ? [{ text: 'Call', onPress: () => openLink(`tel:${number}`) }] : []),
    ],
  });
}
