/*
 * Lists the sums of an invoice above a coloured bar with the total. The amounts arrive as finished
 * texts and are neither added up nor formatted here. The regular fee appears only on a plan's
 * invoice, where the fee beside it is called "Your fee" instead of "Fee".
 */
import { StyleSheet, View } from 'react-native';
import { TextView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';
import type { VisitSummary } from '@/store/records/types';

/** The sums, as the services write them. */
export function InvoiceTotals({ visit }: { visit: VisitSummary }) {
  const { IsVwpInvoice } = visit;
  // An empty text stands in for a missing sum; without it the spoken label would contain
  // "undefined" or "null".
  const regular = visit.InvoiceTotalRegularFeeAmount ?? '';
  const yours = visit.InvoiceTotalYourFeeAmount ?? '';
  const tax = visit.InvoiceTotalTaxAmount ?? '';
  const total = visit.InvoiceTotalAmount ?? '';

  // The whole block is one accessible element, so a screen reader speaks this single label instead
  // of each name and amount.
  return (
    <View
      accessible
      accessibilityLabel={
        IsVwpInvoice
          ? ` Regular fee ${regular}. Your fee ${yours}. Sales tax ${tax} Total ${total}`
          : `fee ${yours}. Total ${total}`
      }
    >
      <View style={styles.sums}>
        {IsVwpInvoice && <Sum name="Regular fee" amount={regular} />}
        <Sum name={IsVwpInvoice ? 'Your fee' : 'Fee'} amount={yours} />
        <Sum name="Sales tax" amount={tax} />
      </View>
      <View style={styles.total}>
        <Sum isTotal name="Total" amount={total} />
      </View>
    </View>
  );
}

interface SumProps {
  name: string;
  amount: string;
  isTotal?: boolean;
}

/**
 * One row for both places: isTotal makes it larger, and white to stand out on the blue bar.
 */
function Sum({ name, amount, isTotal }: SumProps) {
  const look = {
    size: isTotal ? 17 : 14,
    color: isTotal ? Theme.colors.text.white : Theme.colors.text.secondary,
  };
  return (
    <View style={styles.sum}>
      <TextView {...look} font={isTotal ? Theme.fonts.PoppinsBold : Theme.fonts.PoppinsRegular}>
        {name}
      </TextView>
      <TextView {...look} font={Theme.fonts.PoppinsBold}>
        {amount}
      </TextView>
    </View>
  );
}

const styles = StyleSheet.create({
  sums: {
    gap: 6,
    paddingVertical: 12,
    paddingHorizontal: 14,
    backgroundColor: Theme.colors.background.aliceBlue,
  },
  total: {
    paddingVertical: 12,
    paddingHorizontal: 14,
    backgroundColor: Theme.colors.common.blue,
  },
  sum: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
});
