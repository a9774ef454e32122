import { View } from 'react-native';
import { LRVRecordAccordian } from '@/components/records/LRVRecordAccordian';
import type { DownloadProgress } from '@/components/records/useDownloads';
import { TouchableView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import type { VisitDetail } from '@/store/records/types';
import { MsrAvailableDownloadButton, MsrPendingButton, MsrRequestReportButton } from './MsrButtons';
import { RecordLines } from './RecordLines';
import type { RecordRowProps } from './rowProps';

interface ReportActions {
  /** How far the download of a visit's report is. */
  progressOf: (visit: VisitDetail) => DownloadProgress | undefined;
  onDownload: (visit: VisitDetail) => void;
  onRequest: (visit: VisitDetail) => void;
}

/** A year of visits, each with what can be done about its medical summary report. */
export function MedicalSummary({
  item,
  index,
  isFirstItem,
  isLastItem,
  testID,
  ...actions
}: RecordRowProps<VisitDetail> & ReportActions) {
  return (
    <LRVRecordAccordian
      recordItem={item}
      itemIndex={index}
      isFirstItem={isFirstItem}
      isLastItem={isLastItem}
      isHideRightArrow
      testID={testID}
      renderItem={(visit) => <VisitReport visit={visit} testID={testID} {...actions} />}
    />
  );
}

interface VisitReportProps extends ReportActions {
  visit: VisitDetail;
  testID: string;
}

function VisitReport({ visit, testID, progressOf, onDownload, onRequest }: VisitReportProps) {
  const { TransactionTime, HospitalName, ClientFriendlyAppointmentReason, Status } = visit;
  const { text, canDownload, canRequest } = statuses[Status ?? -1] ?? {};
  const press = canDownload ? onDownload : canRequest && onRequest;
  const label = [TransactionTime, HospitalName, ClientFriendlyAppointmentReason, ', ', text].join(
    '',
  );

  const lines = (
    <RecordLines
      first={HospitalName}
      second={ClientFriendlyAppointmentReason}
      firstTestID={tID(`${testID}/item-hospitalname-txt`)}
      secondTestID={tID(`${testID}/item-appointment-reason-txt`)}
    />
  );
  return (
    <>
      {press ? (
        <TouchableView
          accessibilityRole="button"
          accessibilityLabel={label}
          onPress={() => press(visit)}
          testID="medical-summary-item-touchable"
        >
          {lines}
        </TouchableView>
      ) : (
        <View accessible accessibilityLabel={label} testID="medical-summary-item-touchable">
          {lines}
        </View>
      )}
      {Status === 1 && <MsrPendingButton testID={testID} />}
      {canDownload && (
        <MsrAvailableDownloadButton
          progress={progressOf(visit)}
          onPress={() => onDownload(visit)}
          testID={testID}
        />
      )}
      {canRequest && (
        <MsrRequestReportButton
          hasFailed={Status === 4}
          onPress={() => onRequest(visit)}
          testID={testID}
        />
      )}
    </>
  );
}

interface ReportStatus {
  text: string;
  canDownload?: boolean;
  canRequest?: boolean;
}

/** The states of a report, by the code that the services send. */
const statuses: Partial<Record<number, ReportStatus>> = {
  0: { text: 'Requested' },
  1: { text: 'Pending' },
  2: { text: 'Available for download', canDownload: true },
  3: { text: 'Request report', canRequest: true },
  /** The last request for it has failed. */
  4: { text: 'Request report', canRequest: true },
  10: { text: 'Request report', canRequest: true },
};
