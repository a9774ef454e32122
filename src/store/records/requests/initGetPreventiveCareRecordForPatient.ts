/*
 * Fetches the open pet's vaccination record and puts it into the state unread, as its type there
 * is unknown. The callback runs only after the record is stored.
 */
import { put } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callForOpenPet } from '../../home/callForOpenPet';
import { request } from '../../request';
import { setVaccinationsInfo } from '../slice';

interface GetPreventiveCareRecord {
  patientId: string | undefined;
  onVaccinationsSuccess: () => void;
}

/** Loads the record of the open pet's vaccinations. */
export const initGetPreventiveCareRecordForPatient = request(
  'MYPET_REDUCER/initGetPreventiveCareRecordForPatient',
  function* initGetPreventiveCareRecordForPatientApisWorker(payload: GetPreventiveCareRecord) {
    const { data: VACCINATION_DETAILS } = yield* callForOpenPet({
      url: API_URLS.GET_PREVENTIVE_CARE_FOR_RECORD_PATIENT,
      params: { patientId: payload.patientId },
    });
    // Without data the earlier record stays in place and `onVaccinationsSuccess` isn't called.
    if (!VACCINATION_DETAILS) return;
    yield* put(setVaccinationsInfo({ VACCINATION_DETAILS }));
    payload.onVaccinationsSuccess();
  },
);
