import { useState } from 'react';
import { useSend } from '@/components/core/useSend';
import { useSheet } from '@/components/overlays/useSheet';
import { useAppDispatch } from '@/store';
import { initGetMSRDocumentsDetails } from '@/store/records/requests';
import type { VisitDetail } from '@/store/records/types';
import { useReport } from '../shared/hub';
import { useReloadRecords } from '../shared/useRecordList';
import type { ReportLanguage } from './MedicalSummaryModel';

/**
 * Orders medical summary reports:
 *
 *     const { requestReport, requestSheet } = useReportRequest();
 *     <MedicalSummaryModel {...requestSheet} />
 */
export function useReportRequest() {
  const dispatch = useAppDispatch();
  const report = useReport();
  const reload = useReloadRecords();
  const { sheet, openSheet, closeSheet } = useSheet<'request'>();
  const [visit, setVisit] = useState<VisitDetail>();
  const [isReceived, setIsReceived] = useState(false);

  const requestReport = (asked: VisitDetail) => {
    report('Pet_Record_MSR_Request');
    setVisit(asked);
    setIsReceived(false);
    openSheet('request');
  };

  const [isOrdering, submitRequest] = useSend((end, language: ReportLanguage, of: VisitDetail) => {
    report('Pet_Record_MSR_Submit_Request');
    dispatch(
      initGetMSRDocumentsDetails({
        HospitalNumber: of.HospitalNumber,
        HospitalId: of.HospitalID,
        Reports: [{ EncounterID: of.EncouterId, documentTypeID: 1, CultureID: language }],
        onSuccess() {
          setIsReceived(true);
          end();
        },
        onFail: () => end(),
      }),
    );
  });

  return {
    requestReport,
    requestSheet: {
      showModal: sheet === 'request',
      selectedItemValue: visit,
      showLoading: isOrdering,
      isSuccessfulResponse: isReceived,
      submitRequest,
      onClose: () => {
        closeSheet();
        // The list tells what has become of the request.
        reload();
      },
    },
  };
}
