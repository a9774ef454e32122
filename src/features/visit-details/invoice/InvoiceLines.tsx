/*
 * Turns the items of an invoice into rows of a description and one or two fees. The sales tax item
 * is filtered out before the rows are numbered, so the test ids run from 0 without a gap. On a
 * plan's invoice the regular fee is struck through beside the fee that was paid.
 */
import { StyleSheet, View } from 'react-native';
import { TextView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { InvoiceLine, VisitSummary } from '@/store/records/types';

interface InvoiceLinesProps {
  visit: VisitSummary;
  /** The pet is on a wellness plan now. */
  hasPlan?: boolean;
  testID: string;
}

/** What the client paid for, one by one. */
export const InvoiceLines = ({ visit, hasPlan, testID }: InvoiceLinesProps) =>
  (visit.InvoiceLineItems ?? [])
    .filter(({ Description }) => Description !== 'Sales Tax')
    .map((line, index) => (
      <Line
        key={index}
        line={line}
        isPlanInvoice={visit.IsVwpInvoice}
        hasPlan={hasPlan}
        testID={tID(`${testID}/invoice-lineitem-${index}`)}
      />
    ));

interface LineProps {
  line: InvoiceLine;
  isPlanInvoice?: boolean;
  hasPlan?: boolean;
  testID: string;
}

function Line({ line, isPlanInvoice, hasPlan, testID }: LineProps) {
  const { RegularFee, YourFee, TaxAmount } = line;
  // Removes the first pair of dashes only: "Exam--dog--old" becomes "Examdog--old".
  const description = (line.Description ?? '').replace('--', '');
  // Two fees are shown unless both are 0. With 45 and 36.5 the row reads $45.00 struck through,
  // then $36.50; with 0 and 0 it reads a single $0.00.
  const isReduced = isPlanInvoice && (YourFee !== 0 || RegularFee !== 0);

  return (
    <View
      accessible
      accessibilityLabel={` Invoice items ${description}${money(RegularFee)} ${hasPlan ? money(YourFee) : ''}`}
      testID={testID}
      style={styles.line}
    >
      <TextView size={14} color={Theme.colors.text.secondary} style={styles.description}>
        {TaxAmount ? `${description}*` : description}
      </TextView>
      <View style={styles.fees}>
        {isReduced && (
          <TextView size={13} text-dl="line-through" color={Theme.colors.text.darkGray}>
            {money(RegularFee)}
          </TextView>
        )}
        <TextView size={14} font={Theme.fonts.PoppinsSemiBold} color={Theme.colors.text.secondary}>
          {money(isReduced ? YourFee : RegularFee)}
        </TextView>
      </View>
    </View>
  );
}

/**
 * A missing amount gives an empty text, while 0 gives "$0.00". The sign follows the dollar, so -5
 * reads "$-5.00".
 */
export const money = (amount: number | null | undefined) =>
  typeof amount === 'number' ? `$${amount.toFixed(2)}` : '';

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 14,
    borderBottomWidth: 1,
    borderColor: Theme.colors.common.horizontalGray,
  },
  description: { flex: 3 },
  fees: { flex: 1, alignItems: 'flex-end' },
});
