import { StyleSheet, View } from 'react-native';
import { CallHospitalButton, ConfirmedBadge } from '@/components/appointments/VisitActions';
import { VisitButton } from '@/components/appointments/VisitButton';
import { IconAssets } from '@/components/assets';
import { ButtonRow } from '@/components/core/ButtonRow';
import { LRVDotsAnimation } from '@/components/core/LRVDotsAnimation';
import { useSendInPassing, type End } from '@/components/core/useSend';
import { TextView } from '@/foundation/primitives';
import {
  isConfirmed,
  mayStillConfirm,
  roomState,
  visitKind,
} from '@/foundation/rules/appointments';
import { AppointmentsConstants } from '@/foundation/tables/texts/AppointmentsConstants';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { UpcomingAppointment } from '@/store/appointments/types';

interface VisitButtonsProps {
  visit: UpcomingAppointment;
  /** Absent where the visit can't be moved in the app. */
  onReschedule?: () => void;
  /** The visit's details, which moving it needs, are still on their way. */
  isRescheduleLoading: boolean;
  onCancel: () => void;
  onConfirm: (end: End) => void;
  onJoin: (end: End) => void;
}

/** Everything that can be done with the visit now. */
export function VisitButtons({
  visit,
  onReschedule,
  isRescheduleLoading,
  onCancel,
  onConfirm,
  onJoin,
}: VisitButtonsProps) {
  const [isConfirming, confirm] = useSendInPassing(onConfirm);
  const [isJoining, join] = useSendInPassing(onJoin);
  const room = visitKind(visit) === 'Virtual' ? roomState(visit.AppointmentTimeUtc) : undefined;

  return (
    <View style={styles.actions}>
      <ButtonRow>
        {isRescheduleLoading && <LRVDotsAnimation />}
        {onReschedule && (
          <VisitButton
            type="buttonWithBlueIconDarkBlueText"
            title={CommonTexts.RESCHEDULE}
            iconSrc={IconAssets.ic_calendar_small}
            accessibilityLabel="Reschedule appointment"
            accessibilityHint="Tap to Reschedule appointment"
            testID={tID('Wellness_Plans')}
            onPress={onReschedule}
          />
        )}
        <VisitButton
          type="buttonWithRedIconNew"
          title={CommonTexts.CANCEL}
          iconSrc={IconAssets.cancel_red}
          accessibilityLabel="Cancel appointment"
          accessibilityHint="Tap to cancel appointment"
          testID={tID('Wellness_Plans')}
          onPress={onCancel}
        />
      </ButtonRow>

      {isConfirmed(visit) && (
        <ConfirmedBadge
          testID={tID('Appointment/confirmed-btn')}
          textID={tID('Appointment/confirmed-txt')}
        />
      )}
      {mayStillConfirm(visit) && (
        <VisitButton
          type="borderedFilledOrange"
          title={CommonTexts.CONFIRM}
          iconSrc={IconAssets.ic_confirm}
          paddingLeft={8}
          isWaiting={isConfirming}
          accessibilityLabel="Confirm appointment"
          accessibilityHint="Tap to Confirm appointment"
          testID="continue-btn"
          onPress={confirm}
        />
      )}

      {room === 'now' && (
        <VisitButton
          type="borderedFilledOrange"
          title="Join now"
          isWaiting={isJoining}
          accessibilityHint="Tap to join your virtual appointment"
          testID="continue-btn"
          onPress={join}
        />
      )}
      {room === 'soon' && (
        <View style={styles.withNote}>
          <VisitButton
            disabled
            type="disabledWithFilled"
            title="Join soon"
            accessibilityHint={VIRTUAL.MESSAGE}
            testID="continue-btn"
          />
          <Note>{VIRTUAL.MESSAGE}</Note>
        </View>
      )}
      {room === 'over' && (
        <View style={styles.withNote}>
          <CallHospitalButton visit={visit} testID={tID('appointment-details/call-btn')} />
          <Note>{VIRTUAL.OVER}</Note>
        </View>
      )}
    </View>
  );
}

const { VIRTUAL } = AppointmentsConstants.VISIT;

const Note = ({ children }: { children: string }) => (
  <TextView size={13} align="center" color={Theme.colors.text.darkGray}>
    {children}
  </TextView>
);

const styles = StyleSheet.create({
  actions: { gap: 12 },
  withNote: { gap: 6 },
});
