import { useState } from 'react';
import { useSheet } from '@/components/overlays/useSheet';
import { useAppDispatch } from '@/store';
import { initGetMSRDocumentsDetails } from '@/store/records/requests';
import type { VisitDetail } from '@/store/records/types';
import { useReport } from '../shared/hub';
import { useReloadRecords } from '../shared/useRecordList';
import type { ReportLanguage } from './MedicalSummaryModel';

interface Asked {
  visit: VisitDetail;
  progress?: 'sending' | 'received';
}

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
  const [asked, setAsked] = useState<Asked>();

  const requestReport = (visit: VisitDetail) => {
    report('Pet_Record_MSR_Request');
    setAsked({ visit });
    openSheet('request');
  };

  const submitRequest = (language: ReportLanguage, visit: VisitDetail) => {
    // By the time of the answer the sheet may be about another visit.
    const tell = (progress: Asked['progress']) =>
      setAsked((last) =>
        last && last.visit.EncouterId === visit.EncouterId ? { ...last, progress } : last,
      );
    report('Pet_Record_MSR_Submit_Request');
    tell('sending');
    dispatch(
      initGetMSRDocumentsDetails({
        HospitalNumber: visit.HospitalNumber,
        HospitalId: visit.HospitalID,
        Reports: [{ EncounterID: visit.EncouterId, documentTypeID: 1, CultureID: language }],
        onSuccess: () => tell('received'),
        onFail: () => tell(undefined),
      }),
    );
  };

  return {
    requestReport,
    requestSheet: {
      showModal: sheet === 'request',
      selectedItemValue: asked?.visit,
      showLoading: asked?.progress === 'sending',
      isSuccessfulResponse: asked?.progress === 'received',
      submitRequest,
      onClose: () => {
        closeSheet();
        // The list tells what has become of the request.
        reload();
      },
    },
  };
}
