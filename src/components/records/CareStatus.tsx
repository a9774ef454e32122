import { StyleSheet, View, type ViewProps } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { TextView } from '@/foundation/primitives';
import { careLooks } from '@/foundation/theme/careLooks';
import { Theme } from '@/foundation/theme/Theme';

interface CareStatusProps extends Pick<ViewProps, 'accessibilityLabel'> {
  /** How the pet stands, in the services' word. */
  status?: string;
  /** The text to show in place of the services' word. */
  text?: string;
  iconTestID?: string;
  testID?: string;
}

/** How a pet stands with its care: by a word, an icon and a colour. */
export const CareStatus = ({
  status,
  accessibilityLabel,
  iconTestID,
  testID,
  ...props
}: CareStatusProps) => {
  const { icon, color, word = status ?? '' } = looks[status ?? ''] ?? fine;
  const text = props.text ?? word;
  return (
    <View accessible accessibilityLabel={accessibilityLabel ?? text} style={styles.row}>
      {icon && <Icon source={icon} size={20} accessible={false} testID={iconTestID} />}
      <TextView
        size={15}
        flex-s={1}
        font={Theme.fonts.PoppinsSemiBold}
        color={color}
        testID={testID}
      >
        {text}
      </TextView>
    </View>
  );
};

interface Look {
  /** Shown in place of the services' word. */
  word?: string;
  icon?: number;
  color: string;
}

/** Also the look of words that are unknown here. */
const fine: Look = { icon: IconAssets.tickIcon, color: careLooks.good.words };
const soon: Look = { icon: IconAssets.yes_yellow, color: careLooks.soon.words };
const overdue: Look = { icon: IconAssets.redTick, color: careLooks.overdue.words };

const looks: Partial<Record<string, Look>> = {
  '': { color: fine.color },
  Overdue: overdue,
  PastDue: overdue,
  'Do not give': overdue,
  'Due soon': soon,
  DueSoon: soon,
  Overweight: soon,
  Underweight: soon,
  'Nothing on file': { icon: IconAssets.ic_nothing, color: careLooks.unknown.words },
  /** What the pet should have and never got. */
  Missing: { word: 'Recommended', color: careLooks.unknown.words },
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
