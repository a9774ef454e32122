/*
 * Draws each text as a row of its own, a dot and then the text, in the order of `items`; it keeps
 * no state.
 */
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { TextView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';
import { LRVIcons } from './LRVIcons';

interface BulletListProps {
  /**
   * `text` is also the React key of its row, so no two items of one list may share a text.
   * `testID` goes to the text, not to the row.
   */
  items: readonly { text: string; testID?: string }[];
}

/** Short texts, each behind a dot. */
export const BulletList = ({ items }: BulletListProps) => (
  <View style={styles.list}>
    {items.map(({ text, testID }) => (
      <View key={text} style={styles.item}>
        <View style={styles.bullet}>
          <LRVIcons
            iconName={IconAssets.ellipse}
            accessibilityLabel="Ellipse Icon"
            accessibilityHint="this is the ellipse icon"
          />
        </View>
        <TextView size={15} color={Theme.colors.text.secondary} style={styles.text} testID={testID}>
          {text}
        </TextView>
      </View>
    ))}
  </View>
);

/**
 * `flex: 1` on the text makes it take the width left by the dot, so long texts wrap beside it.
 */
const styles = StyleSheet.create({
  list: { gap: 10 },
  item: { flexDirection: 'row', gap: 10 },
  bullet: { width: 8, height: 8, marginTop: 8 },
  text: { flex: 1 },
});
