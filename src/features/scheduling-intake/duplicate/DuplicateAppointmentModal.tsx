/*
 * Shows the appointment that a pet already has in a bottom sheet and asks whether to change it or
 * to make another. The parent owns the data and the open state, and gets one of three outcomes
 * back: dismissed, reschedule or schedule new. Each handler reports its own analytics event and
 * then calls the parent, and opening the sheet is reported too. What the parent passes is first
 * reduced to a single appointment, from which the title and the card are built.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { CardButton } from '@/components/core/CardButton';
import { Title } from '@/components/core/Title';
import { LRVBottomSheet } from '@/components/overlays/LRVBottomSheet';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { ImageView, TextView } from '@/foundation/primitives';
import { cardDate, visitKind, visitKindIcons } from '@/foundation/rules/appointments';
import { AppointmentTexts } from '@/foundation/tables/texts/AppointmentTexts';
import { cardFrame } from '@/foundation/theme/cardFrame';
import { Theme } from '@/foundation/theme/Theme';
import type { UpcomingAppointment } from '@/store/appointments/types';

const texts = AppointmentTexts.DUPLICATE_APPOINTMENT_ALERT;
const { text: colors, common } = Theme.colors;
const { PoppinsBold, PoppinsMedium, PoppinsSemiBold } = Theme.fonts;

interface DuplicateAppointmentModalProps {
  /** The appointment that the pet has already; of several the first is shown. */
  appointmentDetails?: UpcomingAppointment | UpcomingAppointment[] | null;
  /** Whether the sheet is open. */
  status: boolean;
  /**
   * Called when the sheet is dismissed, which counts as neither of the two answers below.
   */
  onClose: () => void;
  /** "No, reschedule existing". */
  onClickable: () => void;
  /** "Yes, schedule new". */
  onNavigate: () => void;
}

/** Asks whether a pet that has an appointment for the same needs another one. */
export function DuplicateAppointmentModal({
  appointmentDetails,
  status,
  onClose,
  onClickable,
  onNavigate,
}: DuplicateAppointmentModalProps) {
  // Wrapping and then flattening by one level brings all accepted inputs into one form: a single
  // appointment becomes a list of one, and a list stays as it is. Null, undefined and an empty
  // list all leave no appointment here, which the title and the card allow for.
  const appointment = [appointmentDetails].flat()[0];
  // A missing name leaves its place empty, where the template would otherwise print "undefined".
  const title = `${appointment?.PatientName ?? ''} ${texts.GUEST_FLOW_MSG}`;

  // Reports once each time that status turns true, not on each render. A sheet that is mounted
  // closed reports nothing until it opens.
  useEffect(() => {
    if (status) fireAnalyticEvent('Conflict_Appointment_Bottomsheet');
  }, [status]);

  // The event goes out first, so it is reported whatever the parent does next. Neither this
  // handler nor the two below hide the sheet: it stays until the parent changes status.
  const close = () => {
    fireAnalyticEvent('Conflict_Appointment_Dismissed');
    onClose();
  };
  const reschedule = () => {
    fireAnalyticEvent('Conflict_Appointment_Reschedule');
    onClickable();
  };
  const scheduleNew = () => {
    fireAnalyticEvent('Conflict_Appointment_Schedule_New');
    onNavigate();
  };

  // Without an appointment only the card is left out; the title and both buttons remain, so the
  // question can still be answered.
  return (
    <LRVBottomSheet visible={status} title={title} backDrop={close} isShowHomeIndicator>
      <Title align="center" testID="myschedule/duplicateappointment/modal/title-txt">
        {title}
      </Title>
      {appointment && <AppointmentCard appointment={appointment} />}
      <View style={styles.buttons}>
        <CardButton
          type="buttonWithOrangeIcon"
          title={texts.EDIT_EXISTING_APPOINTMENT_BTN}
          iconSrc={IconAssets.editIcons}
          accessibilityLabel="No, reschedule existing appointment."
          accessibilityHint="Opens the appointment"
          testID="home/addapet-btn"
          onPress={reschedule}
        />
        <CardButton
          type="buttonWithBlueIcon"
          title={texts.MAKE_ADDITIONAL_APPOINTMENT_BTN}
          iconSrc={IconAssets.createAppointment}
          accessibilityLabel="Yes, schedule a new appointment"
          accessibilityHint="Goes on with the new one"
          testID="whatsgoingon/callahospitalnearyou-btn"
          onPress={scheduleNew}
        />
      </View>
    </LRVBottomSheet>
  );
}

/**
 * Puts the date on the left and the facts on the right. The outer View is accessible, so a screen
 * reader takes the card as one element and reads its label as a sentence instead of stopping at
 * each text.
 */
function AppointmentCard({ appointment }: { appointment: UpcomingAppointment }) {
  const { ParentReason, HospitalShortName } = appointment;
  // Splits the date for the eye into month, day and year, and gives it once more in one piece for
  // the label: an appointment at 2027-03-04T13:30:00 is read as "March 4, 2027, 1:30 p.m.".
  const { month, day, year, spoken, time } = cardDate(appointment);
  const kind = visitKind(appointment);
  // Only 'Virtual' is put in lower case, so a label ends in "1:30 p.m. virtual appointment" but in
  // "9 a.m. Drop-off appointment". The icon is still looked up with kind, whose spelling is the
  // key.
  const mode = kind === 'Virtual' ? 'virtual' : kind;

  // A missing reason or hospital becomes an empty string in the label; inside a TextView React
  // simply renders nothing for it.
  return (
    <View
      accessible
      accessibilityLabel={`${ParentReason ?? ''} at ${HospitalShortName ?? ''} ${spoken}, ${time} ${mode} appointment`}
      style={styles.card}
    >
      <View style={styles.date}>
        <TextView size={13} font={PoppinsSemiBold} color={colors.secondary}>
          {month}
        </TextView>
        <TextView size={24} line-h={30} font={PoppinsBold} color={colors.secondary}>
          {day}
        </TextView>
        <TextView size={13} color={colors.secondary}>
          {year}
        </TextView>
      </View>
      <View style={styles.facts}>
        <TextView size={15} font={PoppinsSemiBold} color={colors.secondary}>
          {ParentReason}
        </TextView>
        <TextView size={13} color={colors.txtGray}>
          {HospitalShortName}
        </TextView>
        <TextView size={13} font={PoppinsMedium} color={colors.stongTextOrange}>
          {time}
        </TextView>
        <View style={styles.mode}>
          <ImageView
            source={visitKindIcons[kind]}
            resizeMode="contain"
            accessibilityLabel="Mode Icon"
            accessibilityHint={`Appointment mode is ${mode}`}
            testID="dashboard/mode-icon"
            style={styles.modeIcon}
          />
          <TextView size={13} color={colors.secondary} testID="dashboard/nopetmessage-txt4">
            {mode}
          </TextView>
        </View>
      </View>
    </View>
  );
}

/**
 * The shared frame is spread first, so the entries after it win where both set the same property.
 * The date column keeps its width of 64 and the facts take the rest, while flexGrow 0 holds the
 * icon at 16 by 16.
 */
const styles = StyleSheet.create({
  card: {
    ...cardFrame,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    marginTop: 20,
    padding: 10,
  },
  date: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 64,
    height: 85,
    borderRadius: 12,
    backgroundColor: common.shadowOrange,
  },
  facts: { flex: 1, gap: 2 },
  mode: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  modeIcon: { width: 16, height: 16, flexGrow: 0 },
  buttons: { gap: 12, marginTop: 24 },
});
