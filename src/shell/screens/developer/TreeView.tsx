/*
 * Draws a value of unknown shape as nested, collapsible rows. Primitives and null end the
 * recursion as one line; an object or array gets a header with its entry count and, while open,
 * one TreeView per entry drawn. Each level keeps its own open state.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { TextView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';

/** A reply may hold tens of thousands of entries; nobody reads them here. */
const SHOWN_ENTRIES = 200;

interface TreeViewProps {
  name?: string;
  value: unknown;
  isOpen?: boolean;
}

/** A structured value, each level opened by a tap. */
export function TreeView({ name, value, isOpen: startsOpen = false }: TreeViewProps) {
  // `startsOpen` counts only on the first render; nested levels don't get it and start closed. The
  // hook stands before the early return because hooks must run in the same order even when `value`
  // changes its kind.
  const [isOpen, setIsOpen] = useState(startsOpen);
  const label = name === undefined ? '' : `${name}: `;

  // `typeof null` is 'object', so null needs its own check. JSON.stringify returns undefined for
  // undefined, hence the fallback text.
  if (typeof value !== 'object' || value === null) {
    return (
      <TextView size={12} color={Theme.colors.text.secondary} style={styles.row} selectable>
        {label}
        {JSON.stringify(value) ?? 'undefined'}
      </TextView>
    );
  }

  // For an array the keys are the indexes. With 250 entries the summary reads [250], 200 children
  // are drawn and a last line says "and 50 more".
  const entries = Object.entries(value);
  const summary = Array.isArray(value) ? `[${entries.length}]` : `{${entries.length}}`;

  return (
    <View>
      <Pressable
        style={styles.row}
        onPress={() => setIsOpen(!isOpen)}
        accessibilityRole="button"
        accessibilityState={{ expanded: isOpen }}
        aria-expanded={isOpen}
        accessibilityLabel={`${label}${summary}`}
        accessibilityHint={isOpen ? 'Tap to close' : 'Tap to open'}
      >
        <TextView size={12} color={Theme.colors.text.newBlue}>
          {`${isOpen ? '▾' : '▸'} ${label}${summary}`}
        </TextView>
      </Pressable>
      {isOpen && (
        <View style={styles.children}>
          {entries.slice(0, SHOWN_ENTRIES).map(([key, child]) => (
            <TreeView key={key} name={key} value={child} />
          ))}
          {entries.length > SHOWN_ENTRIES && (
            <TextView size={12}>{`and ${entries.length - SHOWN_ENTRIES} more`}</TextView>
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: 6 },
  children: { marginLeft: 14 },
});
