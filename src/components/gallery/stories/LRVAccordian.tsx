/*
 * Shows the accordion in its two uses: with a heading and content handed in, and with an
 * appointment from which it draws a visit. The three visits share one appointment and differ in
 * their flags alone, so what looks different between them comes from the flags.
 */
import { View } from 'react-native';
import { LRVAccordian } from '@/components/appointments/LRVAccordian';
import { IconAssets, ImageAssets } from '@/components/assets';
import { TextView } from '@/foundation/primitives';
import type { UpcomingAppointment } from '@/store/appointments/types';
import { longName, sampleHospital } from '../sampleHospitals';

const content = (
  <View style={{ padding: 12 }}>
    <TextView size={14}>What stands below the heading.</TextView>
  </View>
);

/**
 * The first card starts open and has both an icon and a dot, the second has a long heading and a
 * text without a dot, the third is inactive.
 */
export const Cards = () => (
  <>
    <LRVAccordian
      heading="Comprehensive exam"
      status="active"
      imgIconSource={ImageAssets.dog_2}
      indicatorImage={IconAssets.gray_dot}
      indicatorText="Due in 3 months"
      content={content}
      expandedView
      testID="exam"
    />
    <LRVAccordian
      heading="Vaccinations that every puppy in Sacramento County needs"
      status="active"
      indicatorText="Up to date"
      content={content}
      testID="vaccinations"
    />
    <LRVAccordian
      heading="Dental"
      status="inactive"
      content={content}
      typeAccordion
      testID="dental"
    />
  </>
);

/**
 * `Reasons` packs two reasons into one text, separated by a comma; the slashes belong to the
 * reasons. The long names of patient and hospital test how the lines wrap.
 */
const appointment: UpcomingAppointment = {
  AppointmentId: '1',
  AppointmentTime: '2027-03-04T09:00:00',
  PatientName: 'Sir Barksalot the Third of Willowbrook',
  ParentReason: 'Illness',
  Reasons: 'Coughing/sneezing,Vomiting/diarrhea',
  HospitalShortName: 'Midtown',
  IsDropOff: true,
  Hospital: sampleHospital(longName),
};

export const UpcomingVisit = () => (
  <LRVAccordian
    appointment={appointment}
    shouldShowConfirmButton
    showConfirmButton
    index={0}
    testID="visit"
  />
);

/**
 * `showLoader` is set together with the confirm button, as while a confirmation is under way.
 */
export const OpenAndConfirming = () => (
  <LRVAccordian
    appointment={appointment}
    expandedView
    shouldShowConfirmButton
    showConfirmButton
    showLoader
    index={1}
    testID="open-visit"
  />
);

/**
 * Here `isAppointmentConfirmed` takes the place of `showConfirmButton`.
 */
export const Confirmed = () => (
  <LRVAccordian
    appointment={appointment}
    shouldShowConfirmButton
    isAppointmentConfirmed
    index={2}
    testID="confirmed-visit"
  />
);
