/*
 * Shows three rows about a visit: its reason with the doctor, its date and time, and the hospital.
 * The component prepares the texts and Row lays each pair out beside an icon chosen by key. A row
 * stays when its second text is missing, so the card keeps its three rows even for a visit of
 * which little is known.
 */
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { TextView } from '@/foundation/primitives';
import { formatDate, readDate } from '@/foundation/rules/dates';
import { HomeTexts } from '@/foundation/tables/texts/HomeTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { VisitSummary } from '@/store/records/types';

interface VisitDetailContentProps extends Pick<
  VisitSummary,
  'AppointmentReasonText' | 'DoctorName' | 'VisitDate' | 'VisitTime'
> {
  /**
   * Passed separately, because it is nested in the visit's Location and can't be picked as a field
   * of its own.
   */
  HospitalName?: string;
}

/** Why the visit was, with whom, when and where. */
export const VisitDetailContent = ({
  AppointmentReasonText,
  DoctorName,
  VisitDate,
  VisitTime,
  HospitalName,
}: VisitDetailContentProps) => (
  <View>
    <Row
      icon="doctor"
      title={AppointmentReasonText}
      titleTestID="visit-summary-viewModel/title"
      text={DoctorName}
      textTestID="visit-sumary-viewModel/title/subtitle/"
    />
    <Row
      icon="clock"
      title={HomeTexts.DATE_TIME}
      titleTestID="visit-summary-viewModel/date"
      text={VisitDate && timeText(VisitDate, VisitTime)}
      textTestID="visit-summary-viewModel/dateTime"
    />
    <Row
      icon="location"
      title={HomeTexts.LOCATION}
      titleTestID="visit-summary-viewModel/location-title"
      text={HospitalName}
      textTestID="visit-summary-viewModel/location-subtitle"
      testID={tID('visit-summary-viewModel/location')}
    />
  </View>
);

/** "Mar 3, 2024 at 10:30 a.m. ", or only the day. */
function timeText(date: string, time: string | null | undefined) {
  // If formatting yields an empty result, the date is shown as it was received and doesn't vanish.
  const day = formatDate(readDate(date), 'shortDay') || date;
  // Turns 10:00 AM into 10:00 a.m.; a time already written in small letters passes through
  // unchanged. The space at the end is part of the text the summary test compares. Null and an
  // empty time both leave the day alone.
  return time ? `${day} at ${time.replace('AM', 'a.m.').replace('PM', 'p.m.')} ` : day;
}

/**
 * What one row needs; both texts may be missing, their test IDs may not.
 */
interface RowProps {
  /**
   * Also spoken in the hint, so the key of an icon is visible to users of a screen reader.
   */
  icon: keyof typeof icons;
  title: string | null | undefined;
  titleTestID: string;
  text: string | null | undefined;
  textTestID: string;
  /**
   * For the row as a whole. Unlike the two for the texts it is used as given, so the caller
   * applies tID.
   */
  testID?: string;
}

/**
 * Title and text are cut after two lines and one line. The double negation makes an empty text
 * count as absent, so no blank line is left under the title.
 */
const Row = ({ icon, title, titleTestID, text, textTestID, testID }: RowProps) => (
  <View testID={testID} style={styles.row}>
    <Icon
      size={24}
      source={icons[icon].source}
      accessibilityLabel={icons[icon].label}
      accessibilityHint={`Image of ${icon}`}
      testID={tID(icons[icon].testID)}
    />
    <View style={styles.texts}>
      <TextView
        size={15}
        font={Theme.fonts.PoppinsSemiBold}
        color={Theme.colors.text.secondary}
        numberOfLines={2}
        testID={tID(titleTestID)}
      >
        {title}
      </TextView>
      {!!text && (
        <TextView size={13} numberOfLines={1} testID={tID(textTestID)}>
          {text}
        </TextView>
      )}
    </View>
  </View>
);

/**
 * The keys are the permitted values of the icon prop, so an entry added here becomes usable in Row
 * without another change.
 */
const icons = {
  doctor: {
    source: IconAssets.ic_doctor_appointment,
    label: 'doctor of Icon',
    testID: 'visit-summary/doctor-icn',
  },
  clock: {
    source: IconAssets.ic_clock_appointments,
    label: 'clock Icon',
    testID: 'visit-summary-viewModel/clock',
  },
  location: {
    source: IconAssets.ic_location_appointment,
    label: 'location of  Icon',
    testID: 'visit-summary/location',
  },
};

/**
 * The line is on top of a row, so the first row is also set off from the card title.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 14,
    borderTopWidth: 1,
    borderColor: Theme.colors.common.horizontalGray,
  },
  texts: { flex: 1, minWidth: 0 },
});
