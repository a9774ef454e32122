import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { IconAssets, ImageAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { LRVDotsAnimation } from '@/components/core/LRVDotsAnimation';
import { useSendInPassing, type End } from '@/components/core/useSend';
import { openDialPad } from '@/foundation/device/contact';
import { TextView, TouchableView } from '@/foundation/primitives';
import { isConfirmed, joinState } from '@/foundation/rules/appointments';
import { formatPhoneNumber } from '@/foundation/rules/phone';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { UpcomingAppointment } from '@/store/appointments/types';

interface VisitActionsProps {
  appointment: UpcomingAppointment;
  mayConfirm: boolean;
  onConfirm: ActionButtonProps['onPress'];
  onJoin: ActionButtonProps['onPress'];
  /** Begins the test ids. */
  testID: string;
}

/** Ends the card of an upcoming visit: what there is to do about it now. */
export function VisitActions({
  appointment,
  mayConfirm,
  onConfirm,
  onJoin,
  testID,
}: VisitActionsProps) {
  const join = joinState(appointment);

  return (
    <>
      {mayConfirm && <ConfirmButton onPress={onConfirm} testID={tID(`${testID}/confirm`)} />}
      {isConfirmed(appointment) && <ConfirmedBadge testID={tID(`${testID}/confirmed-btn`)} />}
      {join === 'now' && (
        <ActionButton
          title="Join now"
          icon={IconAssets.ic_virtual}
          tintColor={white}
          accessibilityLabel="Join Virtual Visit"
          accessibilityHint="Tap to join this virtual appointment"
          testID={tID(`${testID}/join-now`)}
          onPress={onJoin}
        />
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
      {join === 'over' && <CallHospitalButton visit={appointment} testID={tID(`${testID}/call`)} />}
    </>
  );
}

interface ConfirmButtonProps extends Pick<ActionButtonProps, 'onPress' | 'testID'> {
  /** What a screen reader says for the button. */
  label?: string;
}

export const ConfirmButton = ({ label = 'Confirm Appointment', ...button }: ConfirmButtonProps) => (
  <ActionButton
    {...button}
    title="Confirm"
    icon={IconAssets.ic_confirm}
    accessibilityLabel={label}
    accessibilityHint="Tap to confirm this appointment"
  />
);

interface CallHospitalButtonProps extends Pick<ActionButtonProps, 'testID'> {
  visit: UpcomingAppointment;
}

/** The number of the visit's hospital, for a client who can no longer join. */
export function CallHospitalButton({ visit, testID }: CallHospitalButtonProps) {
  const phone = formatPhoneNumber(visit.Hospital?.PhoneNumber);
  if (!phone) return null;
  return (
    <ActionButton
      title={phone}
      icon={IconAssets.callIN}
      accessibilityLabel={`Call hospital ${phone}`}
      accessibilityHint="Tap to call hospital."
      testID={testID}
      onPress={(end) => {
        openDialPad(phone);
        end();
      }}
    />
  );
}

interface ActionButtonProps {
  title: string;
  icon: ImageSourcePropType;
  tintColor?: string;
  accessibilityLabel: string;
  accessibilityHint: string;
  testID: string;
  /** Has to end what it begins: until then the button waits. */
  onPress: (end: End) => void;
}

function ActionButton({ title, icon, tintColor, onPress, ...button }: ActionButtonProps) {
  const [isWaiting, press] = useSendInPassing(onPress);
  return (
    <TouchableView
      {...button}
      accessibilityRole="button"
      aria-busy={isWaiting}
      style={isWaiting ? undefined : [styles.action, styles.button]}
      onPress={press}
    >
      {isWaiting ? (
        <LRVDotsAnimation height={44} borderRadius={12} />
      ) : (
        <>
          <ActionText color={white}>{title}</ActionText>
          <ActionIcon source={icon} tintColor={tintColor} />
        </>
      )}
    </TouchableView>
  );
}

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

const ActionIcon = (props: Omit<ComponentProps<typeof Icon>, 'size'>) => (
  <Icon size={20} accessible={false} testID={tID('dashboard/ic_paw-imgtwo')} {...props} />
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
