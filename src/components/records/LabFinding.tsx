import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { LabResult } from '@/store/records/types';
import { NO_RESULT } from './LabEvaluation';

interface LabFindingProps {
  /** Of the text that says the result. */
  resultId?: string;
  result: string | null | undefined;
  range: string | null | undefined;
  /** How the result is to be judged: `LabEvaluation`. */
  children: ReactNode;
}

/** What a lab test found, and within which range it should be. */
export const LabFinding = ({ resultId, result, range, children }: LabFindingProps) => (
  <>
    <View style={styles.result}>
      {children}
      <TextView {...value} id={resultId} size={15} font={Theme.fonts.PoppinsBold}>
        {result}
      </TextView>
    </View>
    {range && (
      <TextView size={14} testID={tID('shop/view_cart/description')}>
        {'Range '}
        <TextView {...value} size={14}>
          {range}
        </TextView>
      </TextView>
    )}
  </>
);

/** The judgement and the range for a screen reader; the result itself is its `spokenValue`. */
export const spokenFinding = ({
  Evaluation,
  LabRange,
}: Pick<LabResult, 'Evaluation' | 'LabRange'>) =>
  [`Status ${Evaluation?.trim() || NO_RESULT}`, LabRange && `Range ${LabRange}`]
    .filter(Boolean)
    .join(', ');

const value = {
  color: Theme.colors.text.secondary,
  testID: tID('mypets/records/boarder-groomer/parasitetests/date-data'),
} as const;

const styles = StyleSheet.create({
  // A long result has lines of its own.
  result: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 4 },
});
