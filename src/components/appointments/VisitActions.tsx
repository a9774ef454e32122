import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets, ImageAssets } from '@/components/assets';
import { CardIcon } from '@/components/core/CardIcon';
import { LRVDotsAnimation } from '@/components/core/LRVDotsAnimation';
import { TextView, TouchableView } from '@/foundation/primitives';
import { isConfirmed, joinState } from '@/foundation/rules/appointments';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { UpcomingAppointment } from '@/store/appointments/types';

interface VisitActionsProps {
  appointment: UpcomingAppointment;
  mayConfirm: boolean;
  /** Its confirmation is under way. */
  isConfirming: boolean;
  /** Its room is being looked for. */
  isJoining?: boolean;
  onConfirm: () => void;
  onJoin: () => void;
  /** Begins the test ids. */
  testID: string;
}

/** Ends the card of an upcoming visit: what there is to do about it now. */
export function VisitActions({
  appointment,
  mayConfirm,
  isConfirming,
  isJoining,
  onConfirm,
  onJoin,
  testID,
}: VisitActionsProps) {
  const join = joinState(appointment);

  return (
    <>
      {mayConfirm && (
        <ConfirmButton
          isConfirming={isConfirming}
          onPress={onConfirm}
          testID={tID(`${testID}/confirm`)}
        />
      )}
      {isConfirmed(appointment) && <ConfirmedBadge testID={tID(`${testID}/confirmed-btn`)} />}
      {join === 'now' && isJoining && <LRVDotsAnimation height={44} borderRadius={12} />}
      {join === 'now' && !isJoining && (
        <TouchableView
          accessibilityRole="button"
          accessibilityLabel="Join Virtual Visit"
          accessibilityHint="Tap to join this virtual appointment"
          testID={tID(`${testID}/join-now`)}
          style={[styles.action, styles.button]}
          onPress={onJoin}
        >
          <ActionText color={white}>Join now</ActionText>
          <ActionIcon source={IconAssets.ic_virtual} tintColor={white} />
        </TouchableView>
      )}
      {join === 'soon' && (
        <View
          accessible
          accessibilityLabel="Virtual Visit"
          accessibilityHint="You can join this virtual appointment soon"
          style={[styles.action, styles.soon]}
        >
          <ActionText color={gray}>Join soon</ActionText>
          <ActionIcon source={IconAssets.ic_virtual} tintColor={gray} />
        </View>
      )}
    </>
  );
}

interface ConfirmButtonProps extends Pick<VisitActionsProps, 'isConfirming' | 'testID'> {
  /** What a screen reader says for it. */
  label?: string;
  onPress: () => void;
}

export const ConfirmButton = ({
  label = 'Confirm Appointment',
  isConfirming,
  onPress,
  testID,
}: ConfirmButtonProps) =>
  isConfirming ? (
    <LRVDotsAnimation height={44} borderRadius={12} />
  ) : (
    <TouchableView
      accessibilityRole="button"
      accessibilityLabel={label}
      accessibilityHint="Tap to confirm this appointment"
      testID={testID}
      style={[styles.action, styles.button]}
      onPress={onPress}
    >
      <ActionText color={white}>Confirm</ActionText>
      <ActionIcon source={IconAssets.ic_confirm} />
    </TouchableView>
  );

export const ConfirmedBadge = ({ testID, textID }: { testID: string; textID?: string }) => (
  <View style={[styles.action, styles.confirmed]}>
    <ActionText color={green} testID={textID}>
      Confirmed
    </ActionText>
    <ActionIcon source={ImageAssets.ic_greencheck} testID={testID} />
  </View>
);

interface ActionTextProps {
  color: string;
  testID?: string;
  children: ReactNode;
}

const ActionText = ({
  color,
  testID = tID('dashboard/happy-birthday-txt'),
  children,
}: ActionTextProps) => (
  <TextView size={14} font={Theme.fonts.PoppinsBold} color={color} testID={testID}>
    {children}
  </TextView>
);

const ActionIcon = (props: Omit<ComponentProps<typeof CardIcon>, 'size'>) => (
  <CardIcon size={20} accessible={false} testID={tID('dashboard/ic_paw-imgtwo')} {...props} />
);

const { background, common, text } = Theme.colors;
const { white, darkGray: gray } = text;
const green = background.stongGreen;

const styles = StyleSheet.create({
  action: {
    minHeight: 30,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderRadius: 12,
  },
  button: { minHeight: 44, backgroundColor: background.deepOrange },
  confirmed: { backgroundColor: background.sendClientID },
  soon: { backgroundColor: common.lightGrey },
});
