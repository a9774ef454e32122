import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { spokenValue } from '@/components/inputs/spokenValue';
import { LabEvaluation } from '@/components/records/LabEvaluation';
import { LabFinding, spokenFinding } from '@/components/records/LabFinding';
import { TextView, TouchableView } from '@/foundation/primitives';
import { cardFrame } from '@/foundation/theme/cardFrame';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { LabResult } from '@/store/records/types';

interface LabTestRowProps {
  lab: LabResult;
  onPress: () => void;
}

/**
 * One test of a day, with the way to how it turned out before. The history is looked up by the test's name.
 */
export function LabTestRow({ lab, onPress }: LabTestRowProps) {
  const resultId = useId();
  return (
    <TouchableView
      accessibilityRole="button"
      accessibilityLabel={[lab.LabTest, spokenFinding(lab)].filter(Boolean).join(', ')}
      accessibilityHint="Tap to navigate"
      {...spokenValue(lab.LabResult ?? '', resultId)}
      activeOpacity={0.6}
      disabled={!lab.LabTest}
      testID={tID('appointment/view-details')}
      style={styles.card}
      onPress={onPress}
    >
      <View style={styles.texts}>
        {lab.LabTest && (
          <TextView
            size={15}
            font={Theme.fonts.PoppinsBold}
            color={Theme.colors.text.secondary}
            testID={tID('shop/view_cart/link')}
          >
            {lab.LabTest}
          </TextView>
        )}
        <LabFinding resultId={resultId} result={lab.LabResult} range={lab.LabRange}>
          <LabEvaluation evaluation={lab.Evaluation} />
        </LabFinding>
      </View>
      {lab.LabTest && (
        <Icon
          source={IconAssets.ForwardIcon}
          size={20}
          accessible={false}
          testID={tID('appointment/view-details/link_icon')}
        />
      )}
    </TouchableView>
  );
}

const styles = StyleSheet.create({
  card: {
    ...cardFrame,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 14,
  },
  texts: { flex: 1, minWidth: 0, gap: 6 },
});
