import { useRef, type PropsWithChildren } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';
import { pageTouched } from '@/platform/systemSheet';
import { pageInFront } from './pageInFront';

const MILLISECONDS = 400;
const POINTS = 40;

/**
 * The second half of a double tap isn't meant for the page that the first half has opened: who signs
 * out in a hurry would begin a booking.
 */
export function TapGuard({ children }: PropsWithChildren) {
  const last = useRef({ time: 0, x: 0, y: 0, page: pageInFront() });

  const isStray = ({ nativeEvent: { pageX: x, pageY: y } }: GestureResponderEvent) => {
    const before = last.current;
    const tap = { time: Date.now(), x, y, page: pageInFront() };
    last.current = tap;
    return (
      tap.page !== before.page &&
      tap.time - before.time < MILLISECONDS &&
      Math.hypot(x - before.x, y - before.y) < POINTS
    );
  };

  const onTouch = (touch: GestureResponderEvent) => {
    pageTouched();
    return isStray(touch);
  };

  return (
    <View style={styles.fill} onStartShouldSetResponderCapture={onTouch}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
