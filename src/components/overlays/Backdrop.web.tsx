import { Pressable, type PressableProps } from 'react-native';

/** As on phones, but a browser tells itself which click is the second one. */
export const Backdrop = ({ onPress, ...area }: PressableProps & { onPress: () => void }) => (
  <Pressable
    {...area}
    onPress={({ nativeEvent }) => (nativeEvent as unknown as MouseEvent).detail < 2 && onPress()}
  />
);
