/*
 * Puts the heading and the download button above the invoice itself, with placeholders for both
 * until the visit has loaded. A loaded visit takes one of three ways: a notice that nothing is on
 * file, a notice for an invoice shared by several pets, or the lines and totals with their
 * footnotes. The download is offered in all three, because it is rendered apart from that choice.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { VisitCard } from '@/components/appointments/VisitCard';
import { CopyText } from '@/components/core/CopyText';
import { Placeholder } from '@/components/core/Placeholder';
import { Section } from '@/components/core/Section';
import { sectionTitleLook } from '@/components/core/SectionTitle';
import { NoDataSheet } from '@/components/records/NoDataSheet';
import { NothingOnFile } from '@/components/records/NothingOnFile';
import { PdfButton } from '@/components/records/PdfButton';
import { TextView } from '@/foundation/primitives';
import { recordConstants } from '@/foundation/tables/texts/recordConstants';
import { cardFrame } from '@/foundation/theme/cardFrame';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { PetItem } from '@/store/home/types';
import type { VisitSummary } from '@/store/records/types';
import { useVisitPapers } from '../sections/useVisitPapers';
import { InvoiceLines } from './InvoiceLines';
import { InvoiceTotals } from './InvoiceTotals';
import { SavingsCard } from './SavingsCard';

interface InvoiceViewProps {
  pet: PetItem | null | undefined;
  /** Missing while the visit loads. */
  visit: VisitSummary | null;
  /** Begins the ids of the page. */
  testID: string;
}

/** What a visit cost, and the invoice to download. */
export const InvoiceView = ({ pet, visit, testID }: InvoiceViewProps) => (
  <Section>
    <View style={styles.row}>
      <View style={styles.title}>
        <CopyText {...sectionTitleLook} copied="Invoice" testID={`${testID}/app-invoice-lbl`}>
          Invoice:
        </CopyText>
      </View>
      <View style={styles.download}>
        {visit ? <InvoiceDownload pet={pet} visit={visit} /> : <Placeholder height={40} />}
      </View>
    </View>
    {visit ? <Invoice pet={pet} visit={visit} testID={testID} /> : <Placeholder height={220} />}
  </Section>
);

/**
 * A component of its own, so that the hook runs only once there is a visit, and the parent can
 * still swap it for a placeholder.
 */
function InvoiceDownload({ pet, visit }: Pick<InvoiceViewProps, 'pet' | 'visit'>) {
  const papers = useVisitPapers({ pet, visit, place: 'invoice' });
  return (
    <>
      <PdfButton
        title="Download invoice"
        hint="Tap to Download invoice details"
        progress={papers.progressOf('Invoice')}
        spoken={{
          running: 'Invoice download in progress',
          done: 'Invoice downloaded successfully',
        }}
        testID="download-btn"
        partIDs={{
          text: 'item-status-download-type-txt',
          icon: 'download-icon-img',
          doneText: 'dashboard/happy-birthday-txt',
          doneIcon: 'confirmed-btn',
        }}
        onPress={() => papers.download('Invoice')}
      />
      <NoDataSheet {...papers.noData} />
    </>
  );
}

/**
 * Narrows visit to a loaded one; the parent has ruled out null before it renders this.
 */
interface InvoiceProps extends InvoiceViewProps {
  visit: VisitSummary;
}

function Invoice({ pet, visit, testID }: InvoiceProps) {
  if (isEmpty(visit)) {
    return (
      <VisitCard>
        <NothingOnFile isOnCard />
      </VisitCard>
    );
  }
  // The order of the two checks is free: an invoice marked as shared can't pass isEmpty, which
  // demands false.
  if (visit.IsMultiplePatientInvoice) return <SharedInvoice />;

  // Holds the saved sum only for a plan's invoice. On any other, or with a sum of null, both the
  // card and the dagger footnote are left out.
  const saved = visit.IsVwpInvoice && visit.InvoiceTotalSaved;

  return (
    <>
      {saved && (
        <SavingsCard saved={saved} isAccessPlan={pet?.IsLorvaneAccessPlan} testID={testID} />
      )}
      <View style={styles.invoice}>
        <InvoiceLines visit={visit} hasPlan={pet?.IsVWP} testID={testID} />
        <InvoiceTotals visit={visit} />
      </View>
      {saved && (
        <Footnote spoken={`Dagger ${savingsNote(saved)}`}>{`† ${savingsNote(saved)}`}</Footnote>
      )}
      <Footnote spoken={`Asterisk ${TAX_NOTE}`}>{`* ${TAX_NOTE}`}</Footnote>
    </>
  );
}

/**
 * Empty means three things at once: no described line, no total, and a clear statement that the
 * invoice isn't shared. An IsMultiplePatientInvoice of undefined is not enough, so such a visit
 * still shows its totals.
 */
function isEmpty({
  InvoiceLineItems: lines,
  InvoiceTotalAmount: total,
  IsMultiplePatientInvoice,
}: VisitSummary) {
  // Missing lines count as lines, since their absence doesn't prove that there were none. An empty
  // list does count as none, and of a filled one only the first description is looked at.
  const hasLines = !lines || Boolean(lines[0]?.Description);
  // Compares texts, so only null and exactly "$0.00" mean no total; an undefined one passes as a
  // total.
  const hasTotal = total !== null && total !== '$0.00';
  return !hasLines && !hasTotal && IsMultiplePatientInvoice === false;
}

/** Stands for the invoice of several pets, which doesn't say which line belongs to which pet. */
const SharedInvoice = () => (
  <VisitCard>
    <View
      accessible
      accessibilityLabel={`${recordConstants.MULTIPETTITLE} ${recordConstants.MULTIPETDESCRIPTION}`}
      style={styles.notice}
    >
      <TextView
        size={17}
        font={Theme.fonts.PoppinsSemiBold}
        color={Theme.colors.text.secondary}
        testID={tID('records-nothing-on-file-txt')}
      >
        {recordConstants.MULTIPETTITLE}
      </TextView>
      <TextView size={15} testID={tID('records-no-content-message-txt')}>
        {recordConstants.MULTIPETDESCRIPTION}
      </TextView>
    </View>
  </VisitCard>
);

/**
 * Used twice for each footnote, once to be read and once to be spoken, so both carry the same sum.
 */
const savingsNote = (saved: string) =>
  `Because your pet is on a Lorvane plan, you saved ${saved} today. This savings calculation does not reflect any enrollment fees or monthly payments you have paid to Lorvane, other than those made at this visit reflected by this invoice.`;

/**
 * Explains the asterisk that InvoiceLines puts behind a description with a TaxAmount. The note is
 * shown even when no line bears the mark.
 */
const TAX_NOTE = 'Indicates taxable service / product.';

/**
 * Takes the spoken text separately, so that a screen reader says "Dagger" or "Asterisk" where the
 * page shows the sign.
 */
const Footnote = ({ spoken, children }: { spoken: string; children: ReactNode }) => (
  <TextView size={13} color={Theme.colors.text.darkGray} accessibilityLabel={spoken}>
    {children}
  </TextView>
);

/**
 * The invoice's frame is spread first, so the values after it win. Hidden overflow cuts the
 * coloured background of the totals off at the frame's edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 8 },
  title: { flex: 2 },
  download: { flex: 3 },
  notice: { gap: 8 },
  invoice: {
    ...cardFrame,
    marginVertical: 4,
    overflow: 'hidden',
  },
});
