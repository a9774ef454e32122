import { expectPrinted } from '@/testing/printed';
import { withServices } from '@/testing/withServices';
import { petIds } from '../../../services/data/pets';
import { initFetchPetList, initResetPetDetails } from '../home/requests';
import {
  initFilterAction,
  initGetInvoiceDetails,
  initGetMSRDocumentsDetails,
  initGetMyPetDetails,
  initGetPaperLiteData,
  initGetPetHistoryByDescription,
  initGetRecordCenterDetails,
  initGetRecordsForBoarders,
  initGetWellnessPlanAgreementsForPatient,
} from './requests';
import { shownVisits } from './shownVisits';
import { setTempFiltersData } from './slice';
import type { RecordFilters } from './types';

const { store, signIn, answer, holdBack, switchTo } = withServices();

const held = () => store.getState().MY_PET_REDUCER;
const pet = () => ({
  clientId: store.getState().PERSIST_REDUCER.USER_INFO?.ClientGuid,
  patientId: store.getState().HOME_REDUCER.PetItem?.PatientGuid,
});

function open(petVal: string) {
  const { AllPetList } = store.getState().HOME_REDUCER;
  const petDetails = AllPetList.find(({ PatientGuid }) => PatientGuid === petVal);
  store.dispatch(initResetPetDetails({ petVal, petDetails }));
}

const loadRecords = (options?: { keepsChoices: true }) =>
  answer((on) =>
    initGetRecordCenterDetails({
      ...pet(),
      ...options,
      onSuccess: on('success'),
      onFail: on('failure'),
    }),
  );

beforeAll(async () => {
  await signIn();
  const { ClientGuid: clientId, UserMembershipId: userId } =
    store.getState().PERSIST_REDUCER.USER_INFO ?? {};
  await answer((on) =>
    initFetchPetList({ clientId, userId, onSuccess: on('success'), onFailed: on('failure') }),
  );
});

beforeEach(() => open(petIds.biscuit));
afterEach(() => open(petIds.kiwi));

test('the record center holds the boarder record, whichever comes last', async () => {
  const loadBoarderRecord = () =>
    answer((on) => initGetRecordsForBoarders({ ...pet(), onRecordSuccess: on('success') }));

  expect(await loadRecords()).toEqual(['success']);
  expect(held().PET_RECORD_CENTER_DETAILS?.ModifiedBoarderGrommers).toEqual([null]);
  await loadBoarderRecord();
  const { BOARDERS_DETAILS } = held();
  expect(BOARDERS_DETAILS?.PatientName).toBe('Biscuit');
  expect(held().PET_RECORD_CENTER_DETAILS?.ModifiedBoarderGrommers).toEqual([BOARDERS_DETAILS]);
  await loadRecords();
  expect(held().PET_RECORD_CENTER_DETAILS_FILTER?.ModifiedBoarderGrommers).toEqual([
    BOARDERS_DETAILS,
  ]);
});

test('an empty entry in a list of records is left out', async () => {
  const visit = { InvoiceId: 'INV-1' };
  const body = { VisitDetails: [null, visit], Medications: { 'Mar 5, 2027': [null] } };
  await switchTo('next', { path: 'GetPetRecordCenterDetails', body });
  await loadRecords();
  expect(held().PET_RECORD_CENTER_DETAILS).toMatchObject({
    VisitDetails: [visit],
    ModifiedMedications: [],
  });
});

test('a record center may write null for an empty list', async () => {
  await loadRecords();
  const none = { VisitDetails: null, Vaccines: null, ListLabResults: null, LabResults: null };
  const body = { ...held().PET_RECORD_CENTER_DETAILS, ...none };
  await switchTo('next', { path: 'GetPetRecordCenterDetails', body });
  expect(await loadRecords()).toEqual(['success']);
  expect(held().PET_RECORD_CENTER_DETAILS).toMatchObject({
    VisitDetails: [],
    ModifiedListLabResults: [],
  });
  expect(held().FILTERS[6]?.[0].options).not.toEqual([]);
});

test('a record center without one of its other lists is a failure', async () => {
  await switchTo('next', { path: 'GetPetRecordCenterDetails', body: { VisitDetails: [] } });
  expect(await loadRecords()).toEqual(['failure']);
  expect(held().FILTERS[1]).toBeNull();
  expect(store.getState().HOME_REDUCER.isRecordScreenLoading).toBe(false);
});

describe('filters', () => {
  /** Chooses the first option of the first facet. */
  const chosen = (id: 1 | 4): RecordFilters => {
    const [first, ...others] = held().FILTERS[id] ?? [];
    return { ...held().FILTERS, [id]: [{ ...first, selected: [first.options[0]] }, ...others] };
  };
  const apply = (id: 1 | 4, FILTERS: RecordFilters) => {
    store.dispatch(setTempFiltersData(FILTERS));
    return answer((on) =>
      initFilterAction({ action: 'apply', id, FILTERS, onSuccess: on('success') }),
    );
  };
  const counts = () => [1, 4, 9].map((id) => shownVisits(store.getState(), id).length);

  test('a filter on invoices cuts no other list of visits', async () => {
    await loadRecords();
    const [all] = counts();
    expect(await apply(4, chosen(4))).toEqual(['success', 'apply']);
    const [summaries, invoices, history] = counts();
    expect(invoices).toBeGreaterThan(0);
    expect(invoices).toBeLessThan(all);
    expect([summaries, history]).toEqual([all, all]);

    store.dispatch(initFilterAction({ action: 'clear', id: 4 }));
    expect(counts()).toEqual([all, all, all]);
  });

  test('a reload keeps the choices for the summary reports, and those of the list in front', async () => {
    await loadRecords();
    await apply(1, chosen(1));
    const [reports] = counts();
    await loadRecords();
    expect(counts()[0]).toBe(reports);
    expect(held().FILTERS[1]?.[0].selected).toHaveLength(1);

    store.dispatch(initFilterAction({ action: 'clear', id: 1 }));
    await apply(4, chosen(4));
    const [, invoices] = counts();
    await loadRecords({ keepsChoices: true });
    expect(counts()[1]).toBe(invoices);
    await loadRecords();
    expect(held().FILTERS[4]?.[0].selected).toEqual([]);
    expect(held().TEMP_FILTERS).toBe(held().FILTERS);
  });

  test('what is chosen while the records load stays', async () => {
    await loadRecords();
    const [all] = counts();
    const loaded = loadRecords();
    await apply(4, chosen(4));
    await loaded;
    expect(held().FILTERS[4]?.[0].selected).toHaveLength(1);
    expect(counts()[1]).toBeLessThan(all);
  });

  test('opening another pet leaves nothing to clear', async () => {
    await loadRecords();
    open(petIds.mochi);
    store.dispatch(initFilterAction({ action: 'clear', id: 4 }));
    expect(held().PET_RECORD_CENTER_DETAILS_FILTER).toBeNull();
    expect(held().FILTERS[4]).toBeNull();
  });
});

test('the visit tapped last is shown, also when the first one answers later', async () => {
  await loadRecords();
  const [first, second] = held().PET_RECORD_CENTER_DETAILS?.VisitDetails ?? [];
  const letGo = holdBack(`invoiceId=${first.InvoiceId}`);
  store.dispatch(initGetInvoiceDetails({ ...pet(), invoiceId: first.InvoiceId }));
  await answer((on) =>
    initGetInvoiceDetails({ ...pet(), invoiceId: second.InvoiceId, onSuccess: on('success') }),
  );
  await letGo();
  expect(held().SELECTED_VISIT?.InvoiceId).toBe(second.InvoiceId);

  const failed = await answer((on) =>
    initGetInvoiceDetails({ ...pet(), invoiceId: 'INV-0', onFail: on('failure') }),
  );
  expect(failed).toEqual(['failure']);
  expect(held().SELECTED_VISIT).toBeNull();
});

test('preventive care comes with an order, and reports what is missing', async () => {
  const load = (onError = () => {}) =>
    answer((on) => initGetMyPetDetails({ ...pet(), onSuccess: on('success'), onError }));
  await load();
  expect(held().MYPETS_DETAILS?.Name).toBe('Biscuit');
  expect(held().SORTED_ARRAY.length).toBeGreaterThan(0);

  const onError = jest.fn();
  await switchTo('next', { path: 'GetPreventiveCareForPatient', body: { Name: 'Biscuit' } });
  await load(onError);
  expect(onError).toHaveBeenCalled();
  expect(held().SORTED_ARRAY).toEqual([]);
});

describe('plan payments', () => {
  const load = () =>
    answer((on) =>
      initGetWellnessPlanAgreementsForPatient({
        ...pet(),
        onSuccess: on('success'),
        onFailed: on('failure'),
      }),
    );

  test('come from the last agreement and its renewal', async () => {
    expect(await load()).toEqual(['success']);
    expect(held().PAYMENT_DETAILS).toMatchObject({
      last_payment: '2026-12-15T12:00:00Z',
      amount_of_last_payment: '$54.95',
      next_payment: expect.any(String),
      auto_renewal: true,
      EnPDFLink: 'documents/plan-terms-en.pdf',
    });
  });

  test('show whole, also from a thousand dollars on', async () => {
    const body = [{ AgreementNumber: '1', LastPaymentAmount: '1,054.95' }];
    await switchTo('next', { path: 'GetWellnessPlanAgreementsForPatient', body });
    expect(await load()).toEqual(['success']);
    expect(held().PAYMENT_DETAILS.amount_of_last_payment).toBe('$1054.95');
  });

  test('don’t say that a plan ends when nobody knows', async () => {
    await switchTo('next', { path: 'GetRenewalAndAgreementInformation', body: {} });
    expect(await load()).toEqual(['success']);
    expect(held().PAYMENT_DETAILS.auto_renewal).toBeUndefined();
  });

  test('take the end of the plan from the pet when the renewal is not known', async () => {
    await switchTo('next', { path: 'GetRenewalAndAgreementInformation', status: 500 });
    expect(await load()).toEqual(['success']);
    const plan = store.getState().HOME_REDUCER.PetItem?.PatientSchedulerService;
    expect(held().PAYMENT_DETAILS).toMatchObject({
      renewal_date: plan?.VWPExpirationDate,
      amount_of_last_payment: '$54.95',
      EnPDFLink: '',
    });
  });

  test('fail for a pet without a plan', async () => {
    open(petIds.mochi);
    expect(await load()).toEqual(['failure']);
    expect(held().PAYMENT_DETAILS.amount_of_last_payment).toBe('');
  });
});

test('a failed history shows nothing in place of another one', async () => {
  const load = (description: string) =>
    answer((on) =>
      initGetPetHistoryByDescription({
        ...pet(),
        description,
        type: 'Vaccines',
        onSuccess: on('success'),
        onFail: on('failure'),
      }),
    );
  expect(await load('Rabies')).toEqual(['success']);
  expect(held().PET_HISTORY_BY_DESCRIPTION).toMatchObject({
    description: 'Rabies',
    data: [{ Transactions: expect.any(Array) }],
  });
  expectPrinted('Error fetching pet history by description');
  await switchTo('next', { path: 'GetRecordPetHistoryDetails', status: 500 });
  expect(await load('Leptospirosis')).toEqual(['failure']);
  expect(held().PET_HISTORY_BY_DESCRIPTION).toBeNull();
});

test('a requested report is pending, and a visit tells where its papers lie', async () => {
  await loadRecords();
  const visits = () => held().PET_RECORD_CENTER_DETAILS?.VisitDetails ?? [];
  const { EncouterId, HospitalNumber, HospitalID } = visits()[0];
  const requested = await answer((on) =>
    initGetMSRDocumentsDetails({
      HospitalNumber,
      HospitalId: HospitalID,
      Reports: [{ EncounterID: EncouterId, documentTypeID: 1, CultureID: 1 }],
      onSuccess: on('success'),
      onFail: on('failure'),
    }),
  );
  expect(requested).toEqual(['success', 1]);
  await loadRecords();
  expect(visits()[0].Status).toBe(1);

  const [, papers] = await answer((on) =>
    initGetPaperLiteData({
      clientId: pet().clientId,
      encounterID: EncouterId,
      onSuccess: on('success'),
      onFailed: on('failure'),
    }),
  );
  expect(papers).toMatchObject({
    HasFinancial: true,
    FinancialUrl: expect.stringMatching(/^http/),
  });
});
