import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { TextView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { PetItem } from '@/store/home/types';
import type { HistoryTransaction } from '@/store/records/types';
import { HistorySheet } from './HistorySheet';
import { LabEvaluation } from './LabEvaluation';
import { usePetHistory } from './usePetHistory';

interface LabHistorySheetProps {
  test: string;
  /** Where the hospital of the visit lies; the records don't tell it. */
  state: string | undefined;
  /** By default the open one. */
  pet?: PetItem;
  onClose: () => void;
}

/** How a pet's lab test turned out over the years. It is open as long as it is drawn. */
export function LabHistorySheet({ test, state, pet, onClose }: LabHistorySheetProps) {
  const history = usePetHistory('LabResults', test, pet);
  return (
    <HistorySheet
      title={test}
      icon={IconAssets.ic_Labs}
      iconLabel="Lab record icon"
      history={history}
      renderItem={(record) => <Result record={record} state={state} />}
      testID="lab-result-bottom"
      onClose={onClose}
    />
  );
}

function Result({ record, state }: { record: HistoryTransaction; state: string | undefined }) {
  const { TransactionTime, HospitalName, Evaluation, LabResult, LabRange } = record;
  const place = [HospitalName, state].filter(Boolean).join(', ');
  return (
    <View
      accessible
      accessibilityLabel={`${TransactionTime}, ${place}, Status ${Evaluation}, Range ${LabRange} `}
      style={styles.record}
    >
      <TextView size={15} font={PoppinsBold} color={text.secondary} testID={tID(`${CART}/link`)}>
        {place}
      </TextView>
      <View style={styles.result}>
        {Boolean(Evaluation) && <LabEvaluation evaluation={Evaluation} />}
        <TextView
          size={14}
          flex-s={1}
          font={PoppinsBold}
          color={text.secondary}
          numberOfLines={1}
          testID={tID('mypets/records/boarder-groomer/parasitetests/date-data')}
        >
          {LabResult}
        </TextView>
      </View>
      <TextView size={14} testID={tID(`${CART}/description`)}>
        {'Range '}
        <TextView size={14} color={text.secondary}>
          {LabRange}
        </TextView>
      </TextView>
    </View>
  );
}

/** Several areas share these ids. */
const CART = 'shop/view_cart';

const { text } = Theme.colors;
const { PoppinsBold } = Theme.fonts;

const styles = StyleSheet.create({
  record: { gap: 6 },
  result: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
