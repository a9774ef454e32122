import { VisitButton } from '@/components/appointments/VisitButton';
import { VisitHospital } from '@/components/appointments/VisitHospital';
import { IconAssets } from '@/components/assets';
import { Title } from '@/components/core/Title';
import { beginBooking } from '@/components/wizard/beginBooking';
import { calendarRecord, goneText } from '@/foundation/rules/appointments';
import { tID } from '@/foundation/theme/scaling';
import type { UpcomingAppointment } from '@/store/appointments/types';

/** In place of a visit that was cancelled or has passed: whom to ask, and the way to another visit. */
export const GoneVisit = ({ visit }: { visit: UpcomingAppointment }) => (
  <>
    <Title testID={tID('appointment-details/title-lbl')}>
      {goneText(calendarRecord(visit)?.startDate)}
    </Title>
    {visit.Hospital && (
      <VisitHospital
        hospital={visit.Hospital}
        distance={visit.Hospital.DistanceFromDeviceLocation}
      />
    )}
    <VisitButton
      type="buttonIconOrange"
      title="Make an appointment"
      iconSrc={IconAssets.closeCalnderRed}
      accessibilityHint="Tap to choose another time"
      testID={tID('appointment-details/makeanappointment-btn')}
      onPress={() =>
        beginBooking({
          petId: visit.Patient?.PatientId,
          hospital: visit.Hospital,
          returnTo: 'AppointmentStack',
        })
      }
    />
  </>
);
