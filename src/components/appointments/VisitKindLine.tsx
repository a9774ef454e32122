import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/core/Icon';
import { TextView } from '@/foundation/primitives';
import { visitKindIcons, type VisitKind } from '@/foundation/rules/appointments';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

/** How a visit takes place, on its card. */
export const VisitKindLine = ({ kind }: { kind: VisitKind }) => (
  <View style={styles.line}>
    <Icon
      source={visitKindIcons[kind]}
      size={18}
      accessibilityLabel="Mode Icon"
      accessibilityHint={`Appointment mode is ${kind}`}
      testID={tID('dashboard/mode-icon')}
    />
    <TextView
      size={14}
      color={Theme.colors.text.darkGray}
      testID={tID('dashboard/nopetmessage-txt4')}
    >
      {kind}
    </TextView>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
