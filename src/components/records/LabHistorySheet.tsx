/*
 * Shows how one lab test of a pet turned out, year by year. `usePetHistory` supplies the history
 * for the test's name, `HistorySheet` frames it and handles loading, failure and an empty list,
 * and `Result` fills the card of a record with place, judgement, value and range. The state is
 * passed in beside the history and is the same on every card.
 */
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { spokenValue } from '@/components/inputs/spokenValue';
import { TextView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { PetItem } from '@/store/home/types';
import type { HistoryTransaction } from '@/store/records/types';
import { HistorySheet } from './HistorySheet';
import { LabEvaluation } from './LabEvaluation';
import { LabFinding, spokenFinding } from './LabFinding';
import { usePetHistory } from './usePetHistory';

interface LabHistorySheetProps {
  test: string;
  /** Where the hospital of the visit lies; the records don't tell it. */
  state: string | undefined;
  /** By default the pet whose pages are open. */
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
      iconTestID="labREcord/icon"
      history={history}
      renderItem={(record) => <Result record={record} state={state} />}
      closeBtnAccessibilityLabel="Close sheet"
      closeBtnAccessibilityHint=""
      testID="lab-result-bottom"
      onClose={onClose}
    />
  );
}

/**
 * The card is one element for a screen reader. Its label gives time, place, judgement and range,
 * while the result itself goes through `spokenValue`.
 */
function Result({ record, state }: { record: HistoryTransaction; state: string | undefined }) {
  const { TransactionTime, HospitalName, Evaluation, LabResult, LabRange } = record;
  // Differs for each card, since several results can be on screen at once and each label must
  // refer to its own text.
  const resultId = useId();
  // Missing parts drop out together with their comma: "Oak Vet" and "OH" give "Oak Vet, OH", and
  // without a state just "Oak Vet".
  const place = [HospitalName, state].filter(Boolean).join(', ');
  return (
    <View
      accessible
      accessibilityLabel={`${TransactionTime}, ${place}, ${spokenFinding(record)} `}
      {...spokenValue(LabResult ?? '', resultId)}
      style={styles.record}
    >
      <TextView
        size={15}
        font={Theme.fonts.PoppinsBold}
        color={Theme.colors.text.secondary}
        testID={tID('shop/view_cart/link')}
      >
        {place}
      </TextView>
      <LabFinding resultId={resultId} result={LabResult} range={LabRange}>
        {Evaluation && <LabEvaluation evaluation={Evaluation} />}
      </LabFinding>
    </View>
  );
}

const styles = StyleSheet.create({ record: { gap: 6 } });
