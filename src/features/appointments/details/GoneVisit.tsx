import { VisitButton } from '@/components/appointments/VisitButton';
import { VisitHospital } from '@/components/appointments/VisitHospital';
import { IconAssets } from '@/components/assets';
import { Title } from '@/components/core/Title';
import { beginBooking } from '@/components/wizard/beginBooking';
import { AppointmentTexts } from '@/foundation/tables/texts/AppointmentTexts';
import { tID } from '@/foundation/theme/scaling';
import type { UpcomingAppointment } from '@/store/appointments/types';

/** In place of a visit that doesn't take place: whom to ask, and the way to another one. */
export const GoneVisit = ({ visit: { Hospital, Patient } }: { visit: UpcomingAppointment }) => (
  <>
    <Title testID={tID('appointment-details/title-lbl')}>{AppointmentTexts.GONE}</Title>
    {Hospital && (
      <VisitHospital hospital={Hospital} distance={Hospital.DistanceFromDeviceLocation} />
    )}
    <VisitButton
      type="buttonIconOrange"
      title="Make an appointment"
      iconSrc={IconAssets.closeCalnderRed}
      accessibilityHint="Tap to choose another time"
      testID={tID('appointment-details/makeanappointment-btn')}
      onPress={() =>
        beginBooking({
          petId: Patient?.PatientId,
          hospital: Hospital,
          returnTo: 'AppointmentStack',
        })
      }
    />
  </>
);
