import { StyleSheet, View } from 'react-native';
import { Placeholder } from '@/components/core/Placeholder';
import { Theme } from '@/foundation/theme/Theme';

/** Stands for a list of visits that is on its way: cards beside their days on a timeline. */
export const ListPlaceholder = () => (
  <View style={styles.list}>
    <Placeholder height={40} />
    {/* A screen reader says once that the list is loading, not for each card. */}
    <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.list}>
      <View style={styles.line} />
      {[1, 2, 3, 4, 5].map((row) => (
        <View key={row} style={styles.row}>
          <Placeholder width={64} height={72} />
          <View style={styles.card}>
            <Placeholder height={120} />
          </View>
        </View>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  list: { gap: 12 },
  line: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 31,
    width: 3,
    backgroundColor: Theme.colors.common.animatedLoader,
  },
  row: { flexDirection: 'row', gap: 8 },
  card: { flex: 1 },
});
