import { StyleSheet, View } from 'react-native';
import { TextView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';
import type { RecentVisit } from '@/store/visits/types';
import { money } from '../invoice/InvoiceLines';

/** What the visit cost, line by line, with a plan and without. */
export const InvoiceTable = ({ visit }: { visit: RecentVisit }) => (
  <View>
    <RowView isStrong data={['Description', 'Regular fee', 'Your fee']} />
    {visit.InvoiceLineItems?.map(({ Description, RegularFee, YourFee }, index) => (
      <RowView key={index} data={[Description, money(RegularFee), money(YourFee)]} />
    ))}
    <RowView
      isStrong
      data={[
        'Total',
        total(visit.InvoiceTotalRegularFeeAmount),
        total(visit.InvoiceTotalYourFeeAmount),
      ]}
    />
  </View>
);

interface RowViewProps {
  /** The texts of the cells, from left to right. */
  data: (string | null)[];
  /** For headings and sums. */
  isStrong?: boolean;
}

const RowView = ({ data, isStrong }: RowViewProps) => (
  <View accessible style={[styles.row, !isStrong && styles.line]}>
    {data.map((text, index) => (
      <View key={index} style={{ flex: WIDTHS[index] }}>
        <TextView
          size={isStrong ? 13 : 12}
          font={isStrong ? Theme.fonts.PoppinsMedium : Theme.fonts.PoppinsRegular}
          color={Theme.colors.text.secondary}
          align={index === 0 ? 'left' : 'right'}
        >
          {text}
        </TextView>
      </View>
    ))}
  </View>
);

const WIDTHS = [6, 3.5, 2.5];

/** The services send a sum as a text, with or without the dollar sign. */
const total = (amount: string | null | undefined) => (amount ? `$${amount.replace('$', '')}` : '');

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingVertical: 10 },
  line: { borderBottomWidth: 1, borderColor: Theme.colors.common.horizontalGray },
});
