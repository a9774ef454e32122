/*
 * Stacks two placeholders of an action item's height, so the page moves less when the real rows
 * take their place.
 */
import { StyleSheet, View } from 'react-native';
import { ACTION_ITEM_HEIGHT } from '@/components/appointments/ActionItem';
import { Placeholder } from '@/components/core/Placeholder';

/** Holds the place of the suggested visits. */
export const LoadingRows = () => (
  <View style={styles.rows}>
    <Placeholder height={ACTION_ITEM_HEIGHT} />
    <Placeholder height={ACTION_ITEM_HEIGHT} />
  </View>
);

const styles = StyleSheet.create({ rows: { gap: 8 } });
