import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { Theme } from '@/foundation/theme/Theme';
import { DateBadge } from './DateBadge';

interface TimelineDateProps {
  date: Date | undefined;
  /** The date is read by itself; otherwise what stands beside it tells it. */
  isSpoken?: boolean;
  /** What the line does here: it runs on, ends with a pin, or has ended with the date above. */
  line: 'on' | 'pin' | 'none';
  pinTestID?: string;
}

/** A date on the line that joins the days of a timeline. It is as high as what stands beside it. */
export const TimelineDate = ({ date, isSpoken, line, pinTestID }: TimelineDateProps) => (
  <View style={styles.column}>
    {line !== 'none' && <View style={[styles.line, line === 'pin' && styles.endOfLine]} />}
    <DateBadge isSpoken={isSpoken} date={date} />
    {line === 'pin' && (
      <Icon
        source={IconAssets.arrow_pin}
        size={PIN}
        tintColor={Theme.colors.background.orange}
        accessible={false}
        testID={pinTestID}
      />
    )}
  </View>
);

const PIN = 16;

const styles = StyleSheet.create({
  column: { width: 64, alignItems: 'center', justifyContent: 'space-between' },
  line: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: 3,
    backgroundColor: Theme.colors.background.orange,
  },
  endOfLine: { bottom: PIN },
});
