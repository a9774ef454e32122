/*
 * Draws a flat menu from an array, one pressable row for each entry, with the chosen one
 * highlighted. The list holds no state: the caller passes the `link` of the chosen item, a row
 * learns only whether its own `link` equals it, and a press hands the item back. The highlight
 * therefore moves only when the caller passes another `selected`.
 */
import { StyleSheet, type ImageSourcePropType } from 'react-native';
import { IconAssets } from '@/components/assets';
import { ImageView, TextView, TouchableView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';

interface MenuItem {
  title: string;
  /** A route, a web address or another name; it tells the items apart. */
  link: string;
  /** Small, after the title. */
  superScript?: string;
  /** The icon before the title. */
  source?: ImageSourcePropType;
}

interface LRVMenuListViewProps<Item extends MenuItem> {
  /**
   * Rows are keyed by position, and the same position ends their test ids, so reordering the array
   * gives a row another id.
   */
  data: readonly Item[];
  /** The `link` of the item that is shown as chosen. */
  selected?: string;
  /**
   * Gets the caller's own item, with whatever fields `Item` adds to `MenuItem`, because the press
   * is bound to the array's entry.
   */
  onClick: (item: Item) => void;
  /**
   * Prefix of the rows' test ids: `menu` gives `menu/0`, `menu/1` and so on.
   */
  testId: string;
}

/** A menu, one row below the other. */
export const LRVMenuListView = <Item extends MenuItem>({
  data,
  selected,
  onClick,
  testId,
}: LRVMenuListViewProps<Item>) =>
  data.map((item, index) => (
    <LRVMenuItem
      key={index}
      {...item}
      selected={item.link === selected}
      onClick={() => onClick(item)}
      testID={`${testId}/${index}`}
    />
  ));

/**
 * The row is told the outcome of the comparison, so it has no use for the `link`. The list spreads
 * the item first and sets these three props after it, so they win over fields of the same name in
 * an item.
 */
interface LRVMenuItemProps extends Omit<MenuItem, 'link'> {
  /**
   * Items that share a `link` are highlighted together; if the list gets no `selected`, none is.
   */
  selected: boolean;
  onClick: () => void;
  testID: string;
}

function LRVMenuItem({
  title,
  superScript = '',
  source,
  selected,
  onClick,
  testID,
}: LRVMenuItemProps) {
  // Spread into the title and the superscript alike, so that both change weight and colour
  // together.
  const look = {
    font: selected ? Theme.fonts.PoppinsSemiBold : Theme.fonts.PoppinsMedium,
    color: selected ? Theme.colors.text.orange : Theme.colors.text.secondary,
  };
  return (
    <TouchableView
      style={styles.row}
      accessibilityRole="button"
      accessibilityLabel={`Select ${title}${superScript}`}
      accessibilityHint={`Tap here to select ${title}${superScript}`}
      accessibilityState={{ selected }}
      aria-pressed={selected}
      testID={testID}
      onPress={onClick}
    >
      {source && (
        <ImageView
          source={source}
          resizeMode="contain"
          accessible={false}
          style={styles.icon}
          testID={`${testID}/right-icon-img`}
        />
      )}
      <TextView size={15} {...look} style={styles.words} testID={`${testID}/${title}-txt`}>
        {title}
        {superScript !== '' && (
          <TextView size={11} {...look} testID={`${testID}/${title}/super-script-txt`}>
            {superScript}
          </TextView>
        )}
      </TextView>
      <ImageView
        source={IconAssets.forward}
        resizeMode="contain"
        accessible={false}
        style={styles.arrow}
        testID={`${testID}/right-icon-img`}
      />
    </TouchableView>
  );
}

/**
 * `words` takes the room that the fixed icons leave, which keeps the arrow at the end of the row
 * however short the title is.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderColor: Theme.colors.common.gray,
  },
  icon: { width: 20, height: 20, flexGrow: 0 },
  words: { flex: 1 },
  arrow: { width: 24, height: 24, flexGrow: 0 },
});
