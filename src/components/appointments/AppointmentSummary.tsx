/*
 * Draws a card for one upcoming appointment that has a short and an expanded form. The parent owns
 * isExpanded and flips it in onToggle. Collapsed, the card shows the time, the pet, the main
 * reason and the address; expanded, it adds the detailed reasons, the kind of visit, the
 * hospital's name and its phone number. Pressing the information icon draws nothing here: the card
 * measures where the icon is and passes that to onToolTipClick, so that the parent can place its
 * explanation.
 */
import { useRef, type ReactNode, type RefObject } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { reasonLabel } from '@/components/hospitals/reasonLabel';
import { openDirections } from '@/foundation/device/openDirections';
import { TextView, TouchableView } from '@/foundation/primitives';
import { hospitalTime, visitKind, visitKindIcons } from '@/foundation/rules/appointments';
import { clockText, formatDate } from '@/foundation/rules/dates';
import { getHospitalAddress } from '@/foundation/rules/hospitals';
import { formatPhoneNumber } from '@/foundation/rules/phone';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { openLink } from '@/platform/links';
import type { UpcomingAppointment } from '@/store/appointments/types';

/**
 * Taken apart at the top because strong and the styles further down read these values while the
 * module loads.
 */
const { background, common, text } = Theme.colors;
const { PoppinsBold, PoppinsMedium } = Theme.fonts;

export interface AppointmentSummaryProps {
  appointment: UpcomingAppointment;
  /**
   * Not shown on the card; it goes into what a screen reader says about the toggle.
   */
  heading: string;
  isExpanded: boolean;
  onToggle: () => void;
  /** The container that the information icon's place is measured in. */
  parentContainerRef?: RefObject<View | null>;
  /** Takes the icon's place on the page, and how far down the container it is. */
  onToolTipClick?: (x: number, y: number, offset: number, isDropOff: boolean) => void;
  /**
   * Put in front of most test IDs in the card, so that several summaries can be told apart. Those
   * of the visit kind and of the map link are fixed.
   */
  testID: string;
}

/** An upcoming appointment: when, who, why and where. */
export function AppointmentSummary({
  appointment,
  heading,
  isExpanded,
  onToggle,
  parentContainerRef,
  onToolTipClick,
  testID,
}: AppointmentSummaryProps) {
  const { HospitalShortName: hospitalName, Hospital: hospital } = appointment;
  // May be empty: the clock text is then left blank instead of being worked out from nothing.
  const time = hospitalTime(appointment);
  // Serves both as the text on the card and as the key into visitKindIcons, so a new kind needs an
  // icon there too.
  const kind = visitKind(appointment);
  // The formatted number is what the user reads and also what goes into the tel: link. It falls
  // back to an empty text when formatting gives null or undefined.
  const phone = formatPhoneNumber(hospital?.PhoneNumber) ?? '';
  // Attached to the information button, which exists only while the card is expanded; collapsed,
  // current is null.
  const info = useRef<View>(null);

  // Needs two measurements, since the parent wants the place on the page and the distance down its
  // container. The second runs inside the callback of the first, so both results are at hand when
  // onToolTipClick is called. With an unscrolled container that starts at 100 on the page and an
  // icon 240 below its top, offset is 240 and pageY is 340.
  const explainKind = () => {
    const container = parentContainerRef?.current;
    // Without a mounted container there is nothing to measure against, so the press does nothing.
    if (!container) return;
    info.current?.measureLayout(container, (_left, offset) =>
      info.current?.measure((_x, _y, _width, _height, pageX, pageY) =>
        onToolTipClick?.(pageX, pageY, offset, Boolean(appointment.IsDropOff)),
      ),
    );
  };

  return (
    <View style={styles.summary}>
      <View style={styles.bar} />
      <Row
        icon={IconAssets.ic_clock_appointments}
        label="clock icon"
        hint="This is the clock icon of the upcoming appointment"
        testID={`${testID}/clock-img`}
      >
        <TextView
          {...strong}
          testID={tID(`${testID}/clock-img-appointmentdate-text`)}
        >{` ${formatDate(time, 'weekdayAndDate')}    ${time ? clockText(time) : ''} `}</TextView>
      </Row>

      <View style={[styles.row, styles.divided]}>
        <View style={styles.texts}>
          <TextView {...strong} testID={tID(`${testID}/pet_name-txt`)}>
            {`${appointment.PatientName}'s visit`}
          </TextView>
        </View>
        <TouchableView
          accessibilityRole="button"
          accessibilityLabel={`Toggle ${isExpanded ? 'Hide' : 'view edit'} ${heading}`}
          accessibilityHint={`Tap here to toggle ${isExpanded ? 'Hide' : 'view edit'}${heading}`}
          aria-expanded={isExpanded}
          testID={`${testID}/${isExpanded ? 'toggleHide' : 'toggleview-edit'}-img`}
          style={styles.link}
          onPress={onToggle}
        >
          <TextView
            size={14}
            font={PoppinsMedium}
            color={text.deepOrange}
            testID={tID(`${testID}/${isExpanded ? 'Hide' : 'view_edit'}-txt`)}
          >
            {isExpanded ? 'Hide >' : 'View/Edit >'}
          </TextView>
        </TouchableView>
      </View>

      <Row
        isDivided
        icon={IconAssets.ic_care}
        label="care icon"
        hint="This is the care icon of the appointmenmt"
        testID={`${testID}/care-img`}
      >
        <TextView {...strong} testID={tID(`${testID}/appoiintment-type-txt`)}>
          {appointment.ParentReason}
        </TextView>
        {isExpanded && (
          <>
            <TextView size={14} testID={tID(`${testID}/appointment-reasons-txt`)}>
              {reasonLabel(appointment)}
            </TextView>
            <View style={styles.kind}>
              <Icon
                source={visitKindIcons[kind]}
                size={20}
                accessibilityLabel="indicator image for appointment type"
                accessibilityHint="This icon is the indicator image for appointment type"
                testID={tID('appointments/indicate_image_icon')}
              />
              <TextView size={14} testID={tID('appointments/indicate_appointment_type_text')}>
                {kind}
              </TextView>
              <TouchableView
                ref={info}
                accessibilityRole="button"
                accessibilityLabel="info icon tooltip view"
                accessibilityHint="This icon is the tooptip view for appointment type"
                testID={tID('appointments/info_tooltip_icond')}
                style={styles.info}
                onPress={explainKind}
              >
                <Icon source={IconAssets.icon_info_tooltip} size={20} accessible={false} />
              </TouchableView>
            </View>
          </>
        )}
      </Row>

      <Row
        isDivided
        icon={IconAssets.ic_location_appointment}
        label="location icon"
        hint="This is the location map icon of the appointment"
        testID={`${testID}/map-img`}
      >
        {isExpanded && (
          <TextView {...strong} testID={tID(`${testID}/hospital-name-txt`)}>
            {hospitalName}
          </TextView>
        )}
        <Link
          title={getHospitalAddress(appointment)}
          label={`${hospitalName} location`}
          hint={`Tap here to open ${hospitalName} location in map`}
          testID="dasboard/map-btn"
          titleTestID={`${testID}/hospital-address-img`}
          onPress={() => openDirections(hospital?.GoogleMapUrl ?? '')}
        />
      </Row>

      {isExpanded && (
        <>
          <Row
            icon={IconAssets.ic_phone_grey}
            label="phone icon"
            hint="This is the phone icon of the appointment"
            testID={`${testID}/phone-img`}
          >
            <Link
              title={phone}
              label="call hospital"
              hint="Tap here to call hospital"
              testID={`${testID}/phone-number-btn`}
              titleTestID={`${testID}/phone-number-img`}
              onPress={() => openLink(`tel:${phone}`)}
            />
          </Row>
          <View style={styles.divided} />
        </>
      )}
    </View>
  );
}

/**
 * The look shared by the card's bold lines, spread into each TextView. The const assertion keeps
 * the exact values as types instead of widening them to number and string.
 */
const strong = { size: 14, font: PoppinsBold, color: text.secondary } as const;

interface RowProps {
  icon: ImageSourcePropType;
  label: string;
  hint: string;
  /**
   * Draws a line above the row. The phone row goes without one, so that it reads as one block with
   * the hospital above it.
   */
  isDivided?: boolean;
  children: ReactNode;
  /**
   * Given plain, because Row passes it through tID itself.
   */
  testID: string;
}

/**
 * Puts an icon beside a column that takes the remaining width. Several children stack below each
 * other there, as the reasons and the visit kind do.
 */
const Row = ({ icon, label, hint, isDivided, children, testID }: RowProps) => (
  <View style={[styles.row, isDivided && styles.divided]}>
    <Icon
      source={icon}
      size={24}
      accessibilityLabel={label}
      accessibilityHint={hint}
      testID={tID(testID)}
    />
    <View style={styles.texts}>{children}</View>
  </View>
);

interface LinkProps {
  title: string;
  label: string;
  hint: string;
  testID: string;
  /**
   * Goes on the text inside, while testID goes on the pressable area around it, so a test can
   * press the one and read the other.
   */
  titleTestID: string;
  onPress: () => void;
}

/**
 * The label replaces the visible title for a screen reader, which hears "call hospital" instead of
 * the digits.
 */
const Link = ({ title, label, hint, testID, titleTestID, onPress }: LinkProps) => (
  <TouchableView
    accessibilityRole="link"
    accessibilityLabel={label}
    accessibilityHint={hint}
    testID={tID(testID)}
    style={styles.link}
    onPress={onPress}
  >
    <TextView size={14} color={text.newBlue} text-dl="underline" testID={tID(titleTestID)}>
      {title}
    </TextView>
  </TouchableView>
);

/**
 * Hiding the overflow clips the coloured bar to the card's rounded corners. The divided style is a
 * top border: on a row it separates that row from the one before, and on the empty view after the
 * phone row it draws the closing line. The heights of 44 keep the links and the information button
 * large enough to press, though their text and icon are smaller.
 */
const styles = StyleSheet.create({
  summary: { borderRadius: 12, overflow: 'hidden' },
  bar: { height: 3, backgroundColor: background.orange },
  row: {
    minHeight: 48,
    paddingHorizontal: 16,
    paddingVertical: 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
  },
  divided: { borderTopWidth: 1, borderColor: common.horizontalGray },
  texts: { flex: 1 },
  link: { minHeight: 44, justifyContent: 'center' },
  kind: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  info: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
