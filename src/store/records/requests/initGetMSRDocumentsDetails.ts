import { select } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi, change } from '../../api';
import { request } from '../../request';
import type { RootState } from '../../slices';
import type { RecordCenter, ReportLanguage } from '../types';

interface MsrReport {
  /** A visit's `EncouterId`. */
  EncounterID: string | undefined;
  documentTypeID: 1;
  CultureID: ReportLanguage;
}

interface GetMSRDocuments {
  HospitalNumber: string | undefined;
  HospitalId: number | undefined;
  Reports: MsrReport[];
  /** Gets the language that the report comes in: an earlier try may have asked for another one. */
  onSuccess: (language: ReportLanguage) => void;
  onFail: () => void;
}

/** Has a hospital write the medical summary report of a visit; the record center tells when it is ready. */
export const initGetMSRDocumentsDetails = request(
  'MYPET_REDUCER/initGetMSRDoucuments',
  function* initRequestMSRReportApiWorker(payload: GetMSRDocuments) {
    const { HospitalNumber, HospitalId, Reports, onSuccess, onFail } = payload;
    const [{ EncounterID }] = Reports;
    const { HOME_REDUCER, PERSIST_REDUCER } = yield* select((state: RootState) => state);
    const clientId = PERSIST_REDUCER.USER_INFO?.ClientGuid;
    const patientId = HOME_REDUCER.PetItem?.PatientGuid;
    const { failure, sent } = yield* change<unknown>(
      {
        url: API_URLS.REQUEST_MSR_DOCUMENT,
        data: { OwnerHospitalNumber: HospitalNumber, HospitalId, Reports },
      },
      {
        of: EncounterID,
        isOnce: true,
        find: () => findOrdered({ clientId, patientId }, EncounterID),
      },
    );
    if (failure) return onFail();
    const [{ CultureID }] = (sent.data as Pick<GetMSRDocuments, 'Reports'>).Reports;
    onSuccess(CultureID);
  },
);

/** The states of a report that was ordered: requested, being written, ready. */
const ORDERED = [0, 1, 2];

function* findOrdered(params: { clientId?: string; patientId?: string }, visit?: string) {
  const { data } = yield* callApi<Partial<RecordCenter>>({
    url: API_URLS.GET_PET_RECORD_CENTER_DETAILS,
    params,
  });
  const report = data?.VisitDetails?.find(({ EncouterId }) => EncouterId === visit);
  if (!report) return 'unknown';
  return ORDERED.includes(report.Status ?? -1) ? { data: true } : 'not done';
}
