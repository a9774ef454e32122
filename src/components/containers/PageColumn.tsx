import { StyleSheet, View, type ViewProps } from 'react-native';
import { column } from '@/foundation/theme/column';
import { useLowerEdge } from './useLowerEdge';

/** A page's content, which scrolls clear of whatever lies over its lower edge. */
export function PageColumn({ style, ...others }: ViewProps) {
  const paddingBottom = useLowerEdge();
  return <View {...others} style={[styles.column, { paddingBottom }, style]} />;
}

const styles = StyleSheet.create({ column: { ...column, gap: 20, padding: 20 } });
