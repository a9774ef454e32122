import { useLayoutEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';
import { useIsHeld } from './useHold';

/** As on phones; here a keyboard could still reach the fields. */
export function Held(props: ViewProps) {
  const isHeld = useIsHeld();
  const box = useRef<View>(null);
  useLayoutEffect(() => {
    (box.current as unknown as HTMLElement).inert = isHeld;
  }, [isHeld]);
  return <View {...props} ref={box} />;
}
