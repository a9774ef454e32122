import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { TextView } from '@/foundation/primitives';
import { careLooks } from '@/foundation/theme/careLooks';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { RecommendedAppointment } from '@/store/home/types';

interface StatusLineProps extends Pick<RecommendedAppointment, 'Status' | 'StatusColor'> {
  isUrgent: boolean;
}

/** How urgent a suggested visit is: "Overdue", "Due soon". */
export const StatusLine = ({ Status, StatusColor, isUrgent }: StatusLineProps) => (
  <View style={styles.line}>
    <Icon
      source={isUrgent ? IconAssets.warning_red : IconAssets.yes_yellow}
      size={16}
      accessible={false}
      testID={tID('login/guest-mpin-img')}
    />
    <TextView
      size={14}
      flex-s={1}
      {...(StatusColor === 'yellow' ? yellow : red)}
      testID={tID('schedule/aeverythinglookok/screen/petname')}
    >
      {Status}
    </TextView>
  </View>
);

const yellow = { color: careLooks.soon.words, font: Theme.fonts.PoppinsMedium };
const red = { color: careLooks.overdue.words, font: Theme.fonts.PoppinsBold };

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
