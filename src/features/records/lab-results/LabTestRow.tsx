import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { CardIcon } from '@/components/core/CardIcon';
import { LabEvaluation } from '@/components/records/LabEvaluation';
import { TextView, TouchableView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { LabResult } from '@/store/records/types';

interface LabTestRowProps {
  lab: LabResult;
  onPress: () => void;
}

/** One test of a day: how it turned out, and within which range it should be. */
export const LabTestRow = ({ lab, onPress }: LabTestRowProps) => (
  <TouchableView
    accessibilityRole="button"
    accessibilityLabel={`${lab.LabTest}, Status ${lab.Evaluation}, Range ${lab.LabRange}`}
    accessibilityHint="Tap to navigate"
    activeOpacity={0.6}
    testID={tID('appointment/view-details')}
    style={styles.card}
    onPress={onPress}
  >
    <View style={styles.texts}>
      <TextView {...strong} testID={tID('shop/view_cart/link')}>
        {lab.LabTest}
      </TextView>
      <View style={styles.result}>
        <LabEvaluation evaluation={lab.Evaluation} />
        <TextView
          {...strong}
          flex-s={1}
          numberOfLines={1}
          testID={tID('mypets/records/boarder-groomer/parasitetests/date-data')}
        >
          {lab.LabResult}
        </TextView>
      </View>
      <TextView size={14} testID={tID('shop/view_cart/description')}>
        {`Range ${lab.LabRange ?? ''}`}
      </TextView>
    </View>
    <CardIcon
      source={IconAssets.ForwardIcon}
      size={20}
      accessible={false}
      testID={tID('appointment/view-details/link_icon')}
    />
  </TouchableView>
);

const strong = {
  size: 15,
  font: Theme.fonts.PoppinsBold,
  color: Theme.colors.text.secondary,
} as const;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 14,
    borderWidth: 1,
    borderRadius: 15,
    borderColor: Theme.colors.common.shadowGrayBorder,
  },
  texts: { flex: 1, minWidth: 0, gap: 6 },
  result: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
