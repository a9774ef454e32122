/*
 * Creates a player for `source`, starts it, shows it in a `VideoView` and reports the end of
 * playback through `onEnd`.
 */
import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView, type VideoSource, type VideoViewProps } from 'expo-video';
import type { StyleProp, ViewStyle } from 'react-native';

interface LRVVideoProps {
  source: VideoSource;
  height?: ViewStyle['height'];
  width?: ViewStyle['width'];
  /**
   * Ignored, like `height` and `width`, once a `theme` is set. Otherwise `width` wins over one
   * given here, even with its default of 100%.
   */
  style?: StyleProp<ViewStyle>;
  /** "Plain" fills its parent's height, twice as high as wide. */
  theme?: 'Plain';
  resizeMode?: VideoViewProps['contentFit'];
  onEnd?: () => void;
  testID?: string;
}

/** Plays a video at once. */
export function LRVVideo({
  source,
  height,
  width = '100%',
  style,
  theme,
  resizeMode,
  onEnd,
  testID,
}: LRVVideoProps) {
  // The callback sets up a newly created player, which is why playback needs no press. It also
  // goes on when the app moves to the background.
  const player = useVideoPlayer(source, (started) => {
    started.staysActiveInBackground = true;
    started.play();
  });
  useEventListener(player, 'playToEnd', () => onEnd?.());

  return (
    <VideoView
      player={player}
      contentFit={resizeMode}
      style={theme ? { aspectRatio: 0.5, height: '100%' } : [style, { height, width }]}
      testID={testID}
    />
  );
}
