import { StyleSheet, View } from 'react-native';
import { LRVRecordAccordian } from '@/components/records/LRVRecordAccordian';
import type { DownloadProgress } from '@/components/records/useDownloads';
import { TouchableView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import type { VisitDetail } from '@/store/records/types';
import { RecordLines } from './RecordLines';
import { ReportDownload } from './ReportDownload';
import type { RecordRowProps } from './rowProps';

interface ExamOutpatientProps extends RecordRowProps<VisitDetail> {
  /** How far the download of a visit's report is. */
  progressOf: (visit: VisitDetail) => DownloadProgress | undefined;
  onDownload: (visit: VisitDetail) => void;
}

/** A year of exam and therapy reports, each to be downloaded. */
export const ExamOutpatient = ({
  item,
  index,
  progressOf,
  onDownload,
  testID,
  ...place
}: ExamOutpatientProps) => (
  <LRVRecordAccordian
    {...place}
    recordItem={item}
    itemIndex={index}
    isHideRightArrow
    testID={testID}
    renderItem={(visit) => {
      const { TransactionTime, HospitalName, ClientFriendlyAppointmentReason: reason } = visit;
      return (
        <View style={styles.row}>
          <TouchableView
            accessibilityRole="button"
            accessibilityLabel={[
              TransactionTime,
              HospitalName,
              ' ',
              reason,
              ' Download icon.Tap to download',
            ].join('')}
            onPress={() => onDownload(visit)}
            testID={tID(`${testID}/exam-outpatient-item-touchable`)}
            style={styles.texts}
          >
            <RecordLines
              first={HospitalName}
              second={reason}
              firstTestID={tID(`${testID}/item-hotpitalname-txt`)}
              secondTestID={tID(`${testID}/item-reason-txt`)}
            />
          </TouchableView>
          <ReportDownload progress={progressOf(visit)} onPress={() => onDownload(visit)} />
        </View>
      );
    }}
  />
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { flex: 1 },
});
