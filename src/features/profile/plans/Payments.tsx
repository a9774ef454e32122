/*
 * Turns the payment details in the store into four tiles: renewal, day of the last payment, its
 * amount and the preferred day. It takes no props and loads nothing, so PaymentDetails renders it
 * only once the details are loaded. Each tile is read out as one piece, with wording that may
 * differ from what is on the screen.
 */
import { StyleSheet, View } from 'react-native';
import { TextView } from '@/foundation/primitives';
import { formatDate, readDate, utcClock } from '@/foundation/rules/dates';
import { MY_PET_TEXTS as texts } from '@/foundation/tables/texts/MY_PET_TEXTS';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { useAppSelector } from '@/store';

/** What was paid last for the open pet's plan, and how that goes on. */
export function Payments() {
  const payment = useAppSelector((state) => state.MY_PET_REDUCER.PAYMENT_DETAILS);
  const paidAt = readDate(payment.last_payment);
  // Without a readable date the empty value goes on to formatDate, and utcClock is not called.
  const lastDay = paidAt && utcClock(paidAt);
  // An undefined renewal leaves the tile empty instead of claiming a "No"; true gives "Yes" and
  // false gives "No".
  const renewal = payment.auto_renewal === undefined ? '' : payment.auto_renewal ? 'Yes' : 'No';

  return (
    <View style={styles.tiles}>
      <Tile
        label={texts.AUTO_RENEW}
        value={renewal}
        spoken={`${texts.AUTO_RENEW}, ${renewal}`}
        id="renewal-status"
      />
      <Tile
        label={texts.LAST_PAYMENT}
        value={formatDate(lastDay, 'shortDay')}
        spoken={`${texts.LAST_PAYMENT}, ${formatDate(lastDay, 'longDay')}`}
        id="last-payment"
      />
      <Tile
        label={texts.AMOUNT_OF_LAST_PAYMENT}
        value={payment.amount_of_last_payment}
        id="last-payment-amount"
      />
      <Tile
        label={texts.PREFERRED_PAYMENT_DAY}
        value={`${payment.preferred_payment_day}`}
        id="preferred-payment-day"
      />
    </View>
  );
}

interface TileProps {
  label: string;
  value: string;
  /**
   * Needed where the label and value don't read well aloud, such as a short date that is spoken in
   * its long form. Left out, it becomes the label, a space and the value.
   */
  spoken?: string;
  id: string;
}

const Tile = ({ label, value, spoken = `${label} ${value}`, id }: TileProps) => (
  <View accessible accessibilityLabel={spoken} style={styles.tile}>
    <TextView size={14} color={Theme.colors.text.secondary}>
      {label}
    </TextView>
    <TextView
      size={16}
      font={Theme.fonts.PoppinsBold}
      color={Theme.colors.text.secondary}
      testID={tID(`MyPets/Highlights/PaymentDetails/${id}-txt`)}
    >
      {value}
    </TextView>
  </View>
);

/**
 * Two tiles of 45% fit in a row and grow to fill it; a third would not fit, so the four make two
 * rows.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  tile: {
    flexBasis: '45%',
    flexGrow: 1,
    minHeight: 92,
    justifyContent: 'space-between',
    gap: 8,
    padding: 14,
    borderRadius: 16,
    backgroundColor: Theme.colors.background.veryLightBlue,
  },
});
