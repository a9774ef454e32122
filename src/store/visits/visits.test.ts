import { expectPrinted } from '@/testing/printed';
import { withServices } from '@/testing/withServices';
import { petIds } from '../../../services/data/pets';
import { initGetHistoryPetVisit } from './requests';

const { store, signIn, answer, switchTo } = withServices();

const held = () => store.getState().MY_SCHEDULE_REDUCER;

const load = (invoiceId: string) =>
  answer((on) =>
    initGetHistoryPetVisit({
      clientId: store.getState().PERSIST_REDUCER.USER_INFO?.ClientGuid,
      patientId: petIds.biscuit,
      invoiceId,
      onSuccess: on('success'),
      onFailed: on('failure'),
    }),
  );

test('a past visit comes with its hospital, and never stands for another one', async () => {
  await signIn();
  const [name, location] = await load('INV-70401');
  expect([name, location]).toEqual(['success', held().historyLocation]);
  expect(held()).toMatchObject({
    historyPetVisit: { InvoiceId: 'INV-70401' },
    historyLocation: { HospitalName: expect.any(String) },
    isHistoryPetVisitLoading: false,
  });

  expectPrinted('Error fetching pet visit history');
  await switchTo('next', { path: 'GetSummaryDetails', status: 500, times: 2 });
  expect(await load('INV-70401')).toEqual(['failure']);
  expect(held().historyPetVisit.InvoiceId).toBe('INV-70401');
  expect(await load('INV-70402')).toEqual(['failure']);
  expect(held().historyPetVisit).toEqual({});
});
