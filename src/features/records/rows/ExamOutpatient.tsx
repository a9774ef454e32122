import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LRVRecordAccordian } from '@/components/records/LRVRecordAccordian';
import { TouchableView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import type { VisitDetail } from '@/store/records/types';
import { RecordLines } from './RecordLines';
import type { RecordRowProps } from './rowProps';

interface ExamOutpatientProps extends RecordRowProps<VisitDetail> {
  /** Draws the control at the end of a visit's card. */
  renderDownloadBtnContent: (visit: VisitDetail) => ReactNode;
}

/** A year of exam and therapy reports, each to be downloaded. */
export function ExamOutpatient({
  item,
  index,
  testID,
  actions,
  renderDownloadBtnContent,
  ...place
}: ExamOutpatientProps) {
  return (
    <LRVRecordAccordian
      {...place}
      recordItem={item}
      itemIndex={index}
      isHideRightArrow
      testID={testID}
      renderItem={(visit) => (
        <View style={styles.row}>
          <TouchableView
            accessibilityRole="button"
            accessibilityLabel={`${visit.TransactionTime}${visit.HospitalName} ${visit.ClientFriendlyAppointmentReason} Download icon.Tap to download`}
            onPress={() => actions?.[0].onPress(visit)}
            testID={tID(`${testID}/exam-outpatient-item-touchable`)}
            style={styles.texts}
          >
            <RecordLines
              first={visit.HospitalName}
              second={visit.ClientFriendlyAppointmentReason}
              firstTestID={tID(`${testID}/item-hotpitalname-txt`)}
              secondTestID={tID(`${testID}/item-reason-txt`)}
            />
          </TouchableView>
          {renderDownloadBtnContent(visit)}
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { flex: 1 },
});
