import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi } from '../../api';
import { request } from '../../request';

interface MsrReport {
  /** A visit's `EncouterId`. */
  EncounterID: string | undefined;
  documentTypeID: 1;
  /** 1 English, 2 Spanish. */
  CultureID: 1 | 2;
}

interface GetMSRDocuments {
  HospitalNumber: string | undefined;
  HospitalId: number | undefined;
  Reports: MsrReport[];
  onSuccess: () => void;
  onFail: () => void;
}

/** Has a hospital write the medical summary report of a visit; the record center tells when it is ready. */
export const initGetMSRDocumentsDetails = request(
  'MYPET_REDUCER/initGetMSRDoucuments',
  function* initRequestMSRReportApiWorker(payload: GetMSRDocuments) {
    const { HospitalNumber, HospitalId, Reports, onSuccess, onFail } = payload;
    const { failure } = yield* callApi({
      url: API_URLS.REQUEST_MSR_DOCUMENT,
      data: { OwnerHospitalNumber: HospitalNumber, HospitalId, Reports },
    });
    if (failure) return onFail();
    onSuccess();
  },
);
