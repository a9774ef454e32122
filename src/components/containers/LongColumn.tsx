import { useContext, useEffect, useRef, useState, type ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { inView } from './inView';
import { ScrollMoves } from './ScrollMoves';

interface LongColumnProps<Item> {
  items: readonly Item[];
  keyOf: (item: Item) => string;
  /** About how high an item is, until it has been drawn. */
  heightOf: (item: Item) => number;
  renderItem: (item: Item, index: number) => ReactNode;
}

/**
 * A column that draws only what is near the window and keeps room for the rest, so that its length
 * costs nothing. Outside a `ScrollContainerView` it is drawn whole.
 */
export function LongColumn<Item>({ items, keyOf, heightOf, renderItem }: LongColumnProps<Item>) {
  const onMove = useContext(ScrollMoves);
  const { height } = useWindowDimensions();
  const column = useRef<View>(null);
  const measured = useRef(new Map<string, number>());
  const [drawn, setDrawn] = useState(() => inView(items.map(heightOf), 0, height));

  useEffect(() => {
    const look = () =>
      column.current?.measureInWindow((_x, top) => {
        const heights = items.map((item) => measured.current.get(keyOf(item)) ?? heightOf(item));
        const next = inView(heights, top, height);
        setDrawn((last) =>
          last.first === next.first && last.end === next.end && last.above === next.above
            ? last
            : next,
        );
      });
    look();
    return onMove?.(look);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the two functions only read the items
  }, [items, onMove, height]);

  const { first, end, above } = onMove ? drawn : { first: 0, end: items.length, above: 0 };
  const below = items.slice(end).reduce((sum, item) => sum + heightOf(item), 0);
  return (
    <View ref={column} style={{ paddingTop: above, paddingBottom: below }}>
      {items.slice(first, end).map((item, index) => (
        <View
          key={keyOf(item)}
          onLayout={({ nativeEvent }) =>
            measured.current.set(keyOf(item), nativeEvent.layout.height)
          }
        >
          {renderItem(item, first + index)}
        </View>
      ))}
    </View>
  );
}
