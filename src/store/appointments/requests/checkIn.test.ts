import { withServices } from '@/testing/withServices';
import { petIds } from '../../../../services/data/pets';
import { setNewAppointmentDetails } from '../../scheduling/slice';
import { schedule } from '../../scheduling/state';
import {
  initGetAppointment,
  initPrecheckinQuestion,
  initSavePrecheckin,
  initSetAppointments,
  initSetNewAppointment,
  initSummary,
} from '.';

const { store, signIn, answer, switchTo } = withServices();

const held = () => schedule(store.getState());
const clientId = () => store.getState().PERSIST_REDUCER.USER_INFO?.ClientGuid;

const loadQuestions = (patientId: string | undefined) =>
  answer((on) =>
    initPrecheckinQuestion({
      clientId: clientId(),
      patientId,
      onSuccess: on('success'),
      onFailed: on('failed'),
    }),
  );

beforeAll(() => signIn());

it('loads the questions, saves the answers and shows them again', async () => {
  await answer((on) => initSetNewAppointment({ clientId: clientId(), onSuccess: on('success') }));
  const appointment = held().NewAppointments!.find(({ pet }) => pet?.name === 'Biscuit')!;
  expect(appointment).toMatchObject({ isExoticPet: false, reasons: 'Comprehensive exam' });

  const patientId = appointment.pet?.patientID;
  expect(await loadQuestions(patientId)).toEqual(['success']);
  const [, question] = held().PrecheckinQuestion;
  const [option] = question!.data!.datatype!.answers!;

  const summary = () =>
    answer((on) =>
      initSummary({
        appointmentId: appointment.appointmentID,
        onSuccess: on('success'),
        onUploadFailure: on('failed'),
      }),
    );
  expect((await summary())[0]).toBe('failed');
  const body = {
    appointmentID: appointment.appointmentID,
    hasATPCConsented: true,
    hasSurgeryAcknowledgementConsented: false,
    questions: [{ questionID: question!.questionID, answers: [{ optionID: option.id }] }],
  };
  await answer((on) => initSavePrecheckin({ body, onUploadSuccess: on('success') }));
  expect(await summary()).toEqual(['success']);
  expect(held().Summary[1].data?.datatype?.answers).toContainEqual(
    expect.objectContaining({ id: option.id, isSelected: true }),
  );
});

it("never keeps one pet's questions for another", async () => {
  await loadQuestions(petIds.biscuit);
  const failNext = () => switchTo('next', { path: 'GetPreCheckinQuestions', status: 500 });
  await failNext();
  expect(await loadQuestions(petIds.biscuit)).toEqual(['failed']);
  expect(held().PrecheckinQuestion).toHaveLength(8);
  await failNext();
  expect(await loadQuestions(petIds.mochi)).toEqual(['failed']);
  expect(held().PrecheckinQuestion).toEqual([]);
});

it('loads the details of a held appointment anew, and of no other', async () => {
  await answer((on) => initSetAppointments({ clientId: clientId(), onSuccess: on('success') }));
  const appointments = held().APPOINTMENTS!.map((each) => ({ ...each, Reasons: undefined }));
  store.dispatch(setNewAppointmentDetails({ appointments }));
  const appointmentId = 'APT-3001';
  const reload = () =>
    answer((on) =>
      initGetAppointment({
        appointmentId,
        onSuccess: on('success'),
        onAppointmentFailed: on('failed'),
      }),
    );
  await switchTo('next', { path: 'GetAppointmentByID', status: 500 });
  expect(await reload()).toEqual(['failed']);
  expect(await reload()).toEqual(['success']);
  const loaded = held().APPOINTMENTS?.filter(({ Reasons }) => Reasons);
  expect(loaded?.map(({ AppointmentId }) => AppointmentId)).toEqual([appointmentId]);
});
