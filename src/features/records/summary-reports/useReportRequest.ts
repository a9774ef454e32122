import { useState } from 'react';
import { useSend } from '@/components/core/useSend';
import { useSheet } from '@/components/overlays/useSheet';
import { useAppDispatch } from '@/store';
import { initGetMSRDocumentsDetails } from '@/store/records/requests';
import type { ReportLanguage, VisitDetail } from '@/store/records/types';
import { useReport } from '../shared/hub';
import { useReloadRecords } from '../shared/useRecordList';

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
  /** The report that was ordered, with its visit: after a slow answer the sheet may show another visit. */
  const [received, setReceived] = useState<{ of: VisitDetail; language: ReportLanguage }>();

  const requestReport = (asked: VisitDetail) => {
    report('Pet_Record_MSR_Request');
    setVisit(asked);
    setReceived(undefined);
    openSheet('request');
  };

  const [isOrdering, submitRequest] = useSend((end, language: ReportLanguage, of: VisitDetail) => {
    report('Pet_Record_MSR_Submit_Request');
    dispatch(
      initGetMSRDocumentsDetails({
        HospitalNumber: of.HospitalNumber,
        HospitalId: of.HospitalID,
        Reports: [{ EncounterID: of.EncouterId, documentTypeID: 1, CultureID: language }],
        onSuccess(arrived) {
          setReceived({ of, language: arrived });
          // Loads the list here, too, for the sheet may be closed already, which loads it otherwise.
          end(reload);
        },
        onFail: () => end(),
      }),
    );
  });

  const isReceived = received !== undefined && received.of.EncouterId === visit?.EncouterId;

  return {
    requestReport,
    requestSheet: {
      showModal: sheet === 'request',
      selectedItemValue: visit,
      showLoading: isOrdering,
      isSuccessfulResponse: isReceived,
      receivedLanguage: received?.language,
      submitRequest,
      onClose: () => {
        closeSheet();
        // The report may be ready by now. And a request without an answer shows only in the list.
        reload();
      },
    },
  };
}
