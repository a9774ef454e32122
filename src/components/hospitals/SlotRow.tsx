import { useEffect, useRef } from 'react';
import { FlatList, useWindowDimensions, type ListRenderItem } from 'react-native';
import { useTrace } from '@/platform/performance';
import { useAppSelector } from '@/store';
import { slotWidth } from './slotSize';

interface SlotRowProps<Slot> {
  data: Slot[];
  renderItem: ListRenderItem<Slot>;
  /** Another day is shown from its first times on. */
  day?: string;
}

/** A row of slot buttons that scrolls sideways. A day may hold dozens: it draws those in sight. */
export function SlotRow<Slot>({ data, renderItem, day }: SlotRowProps<Slot>) {
  const { width } = useWindowDimensions();
  const isClient = useAppSelector((state) => Boolean(state.PERSIST_REDUCER.USER_INFO));
  useTrace(`MakeAppointment${isClient ? '' : 'Guest'}.TimeSlotCard`);

  const list = useRef<FlatList<Slot>>(null);
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [day]);

  return (
    <FlatList
      ref={list}
      horizontal
      data={data}
      renderItem={renderItem}
      keyExtractor={(_, index) => String(index)}
      getItemLayout={(_, index) => ({ length: slotWidth, offset: slotWidth * index, index })}
      initialNumToRender={Math.ceil(width / slotWidth)}
      windowSize={3}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{ paddingRight: 10 }}
    />
  );
}
