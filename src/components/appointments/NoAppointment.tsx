import { LRVButton } from '@/components/core/LRVButton';
import { AppointmentTexts } from '@/foundation/tables/texts/AppointmentTexts';
import { tID } from '@/foundation/theme/scaling';
import { NeedAppointment } from './NeedAppointment';

/** Stands where upcoming visits would be, with the way to the first one. */
export const NoAppointment = ({ onSchedule }: { onSchedule: () => void }) => (
  <NeedAppointment
    message={AppointmentTexts.APPOINTMENT_DESC}
    pictureTestID="dashboard/calendar-icon"
  >
    <LRVButton
      type="borderedFilledOrange"
      title="Make an appointment"
      height={48}
      accessibilityHint="Tap here to make an appointment"
      testID={tID('dashboard/make-appointment-btn')}
      onPress={onSchedule}
    />
  </NeedAppointment>
);
