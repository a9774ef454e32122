/*
 * Shows the judgement on a lab test as a small coloured chip with an icon. Icon, background and
 * text colour are all looked up from the same raw `evaluation`, null included, so they depend on
 * one value.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/core/Icon';
import { TextView } from '@/foundation/primitives';
import {
  getEvaluationBGColor,
  getEvaluationIcon,
  getEvaluationTextColor,
} from '@/foundation/rules/statusLooks';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

/**
 * Shared with `spokenFinding`, so a screen reader says the same words as the chip shows.
 */
export const NO_RESULT = 'No result';

interface LabEvaluationProps {
  /**
   * Null, empty or blank text gives `NO_RESULT`. Other text is shown as it came, since trimming
   * serves only for the check.
   */
  evaluation: string | null | undefined;
  iconTestID?: string;
}

/** How a lab test turned out: "normal", "above normal". */
export const LabEvaluation = ({
  evaluation,
  iconTestID = 'boarder/wightSuccess-img',
}: LabEvaluationProps) => (
  <View style={[styles.chip, { backgroundColor: getEvaluationBGColor(evaluation) }]}>
    <Icon
      source={getEvaluationIcon(evaluation)}
      size={16}
      accessible={false}
      testID={tID(iconTestID)}
    />
    <TextView
      size={13}
      flex-s={1}
      font={Theme.fonts.PoppinsMedium}
      color={getEvaluationTextColor(evaluation)}
      testID={tID('mypets/records/boarder-groomer/parasitetests/date-txt')}
    >
      {evaluation?.trim() ? evaluation : NO_RESULT}
    </TextView>
  </View>
);

const styles = StyleSheet.create({
  chip: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: 12,
  },
});
