import { CameraView } from 'expo-camera';
import type { StyleProp, ViewStyle } from 'react-native';

/** What the front camera sees, as in a mirror. */
export const CameraPreview = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <CameraView facing="front" mirror mute style={style} />
);
