import { StyleSheet, View, type AccessibilityProps } from 'react-native';
import { IconAssets } from '@/components/assets';
import { IconButton } from '@/components/core/IconButton';
import type { End } from '@/components/core/useSend';
import { DateBadge } from '@/components/timeline/DateBadge';
import { TextView, TouchableView } from '@/foundation/primitives';
import {
  canConfirm,
  cardDate,
  hospitalTime,
  isConfirmed,
  visitKind,
} from '@/foundation/rules/appointments';
import { breakable } from '@/foundation/rules/texts';
import { cardFrame } from '@/foundation/theme/cardFrame';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { UpcomingAppointment } from '@/store/appointments/types';
import { ConfirmButton, ConfirmedBadge } from './VisitActions';
import { VisitKindLine } from './VisitKindLine';

interface UpcomingVisitCardProps {
  appointment: UpcomingAppointment;
  /** Tells also how the visit takes place. */
  hasKind?: boolean;
  /** What a screen reader says for "Confirm". */
  confirmLabel?: string;
  /** What a screen reader says for the arrow. */
  arrow?: Pick<AccessibilityProps, 'accessibilityHint' | 'accessibilityLabel'>;
  onPress: () => void;
  onConfirm: (end: End) => void;
}

/** An upcoming visit on the pages of its pet: when, why and where, and whether it is confirmed. */
export function UpcomingVisitCard({
  appointment,
  hasKind,
  confirmLabel,
  arrow,
  onPress,
  onConfirm,
}: UpcomingVisitCardProps) {
  const { ParentReason: reason, HospitalShortName: hospital } = appointment;
  const { spoken: date, time } = cardDate(appointment);
  const kind = visitKind(appointment);
  const mayConfirm = canConfirm(appointment);
  const facts = [`Appointment card ${date}`, reason, hospital, time, hasKind && kind];

  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <TouchableView
          accessibilityRole="button"
          accessibilityLabel={`${facts.filter(Boolean).join('. ')}${mayConfirm ? '\nconfirm' : ''}`}
          accessibilityHint="Tap to navigate to details screen"
          activeOpacity={0.6}
          testID={tID('petDetails/touch')}
          style={styles.visit}
          onPress={onPress}
        >
          <DateBadge date={hospitalTime(appointment)} />
          <View style={styles.texts}>
            <TextView size={15} line-h={20} font={PoppinsBold} color={text.secondary}>
              {breakable(reason)}
            </TextView>
            <TextView {...plain}>{hospital}</TextView>
            <TextView {...plain}>{time}</TextView>
            {hasKind && <VisitKindLine kind={kind} />}
          </View>
        </TouchableView>
        <IconButton
          icon={IconAssets.ForwordIconNew}
          size={20}
          accessibilityLabel="Caret icon"
          accessibilityHint="Tap to navigate to details screen"
          {...arrow}
          testID={tID('appointment/view-details')}
          onPress={onPress}
        />
      </View>
      {mayConfirm && (
        <ConfirmButton
          label={confirmLabel}
          onPress={onConfirm}
          testID={tID('petDetails/confirm-btn')}
        />
      )}
      {isConfirmed(appointment) && <ConfirmedBadge testID={tID('petdetails/confirmed-btn')} />}
    </View>
  );
}

const { text } = Theme.colors;
const { PoppinsBold } = Theme.fonts;
const plain = { size: 14, color: text.darkGray } as const;

const styles = StyleSheet.create({
  card: {
    ...cardFrame,
    gap: 10,
    padding: 10,
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  visit: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, minWidth: 0, gap: 2 },
});
