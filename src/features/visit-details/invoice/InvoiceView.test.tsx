/*
 * Renders the invoice view with the real store and checks what can be read on screen. The first
 * table covers the fees of one line, the second the mention of savings, and the third the choice
 * between an empty notice, a shared invoice and the full one. Each case starts from a default
 * visit and changes a few fields.
 */
import { render, screen, within } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/store';
import type { InvoiceLine, VisitSummary } from '@/store/records/types';
import { InvoiceView } from './InvoiceView';

const line = (changes: Partial<InvoiceLine> = {}): InvoiceLine => ({
  Description: 'Office visit',
  RegularFee: 45,
  YourFee: 36.5,
  TaxAmount: 0,
  ...changes,
});

/**
 * The changes are spread last, so an explicit undefined takes a default field away.
 */
function show(changes: Partial<VisitSummary>) {
  const visit: VisitSummary = {
    InvoiceId: '1',
    IsMultiplePatientInvoice: false,
    InvoiceLineItems: [line()],
    InvoiceTotalAmount: '$36.50',
    ...changes,
  };
  render(
    <Provider store={store}>
      <InvoiceView pet={null} visit={visit} testID="visit" />
    </Provider>,
  );
}

/**
 * The pattern needs at least one character, so empty texts drop out: a line with a RegularFee of
 * null yields only its description.
 */
const textsOf = (id: string) =>
  within(screen.getByTestId(id))
    .getAllByText(/./)
    .map(({ props }) => props.children);

const [reduced, plain] = [true, false];

test.each([
  [plain, {}, ['Office visit', '$45.00']],
  [plain, { RegularFee: null }, ['Office visit']],
  [plain, { RegularFee: -5 }, ['Office visit', '$-5.00']],
  [reduced, {}, ['Office visit', '$45.00', '$36.50']],
  [reduced, { YourFee: null }, ['Office visit', '$45.00']],
  [reduced, { YourFee: 0 }, ['Office visit', '$45.00', '$0.00']],
  [reduced, { YourFee: 0, RegularFee: 0 }, ['Office visit', '$0.00']],
  [plain, { Description: 'Exam--dog--old', TaxAmount: 1.2 }, ['Examdog--old*', '$45.00']],
])('a line of an invoice (on a plan: %s) with %j reads %j', (IsVwpInvoice, changes, texts) => {
  // The tax line comes first on purpose: the other line still gets index 0, which shows that
  // filtering precedes numbering.
  const tax = line({ Description: 'Sales Tax' });
  show({ IsVwpInvoice, InvoiceLineItems: [tax, line(changes)] });
  expect(textsOf('com.lorvane.mobile:id/visit/invoice-lineitem-0')).toEqual(texts);
});

test.each([
  ['$12.50', 2],
  [null, 0],
])('an invoice on a plan that saved %s', (InvoiceTotalSaved, mentions) => {
  show({ IsVwpInvoice: true, InvoiceTotalSaved });
  // The caret binds to "Savings" alone; the second alternative finds the footnote below the
  // invoice.
  expect(screen.queryAllByText(/^Savings|you saved \$12\.50 today/)).toHaveLength(mentions);
  expect(screen.queryByLabelText(/null/)).toBeNull();
});

/**
 * Meets two conditions of an empty invoice, a first line without description and a zero total. The
 * third comes from the default in show, and the rows below break one condition at a time.
 */
const nothing = { InvoiceLineItems: [line({ Description: '' })], InvoiceTotalAmount: '$0.00' };

test.each<[string, Partial<VisitSummary>, string]>([
  ['without lines and total', nothing, 'Nothing on file'],
  ['without a total', { InvoiceTotalAmount: '$0.00' }, 'Sales tax'],
  ['that says nothing of other pets', { ...nothing, IsMultiplePatientInvoice: undefined }, 'Total'],
  ['that lacks its lines', { ...nothing, InvoiceLineItems: undefined }, 'Total'],
  [
    'of several pets',
    { ...nothing, IsMultiplePatientInvoice: true },
    'We’re sorry, but the invoice details for this visit can’t be viewed on screen.',
  ],
])('an invoice %s shows what there is, and can be downloaded', (_, changes, text) => {
  show(changes);
  expect(screen.getByText(text)).toBeVisible();
  expect(screen.getByText('Download invoice')).toBeVisible();
});
