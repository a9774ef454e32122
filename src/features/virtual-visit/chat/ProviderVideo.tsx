/*
 * Floats a small picture of the provider in the lower right corner of its parent, and swaps it for
 * a placeholder while the store says that the provider's video is disabled.
 */
import { StyleSheet, View } from 'react-native';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { useAppSelector } from '@/store';
import { ParticipantView } from '../room/ParticipantView';
import { VideoOff } from '../room/VideoTile';

/** The provider, small, while the client reads and writes. */
export function ProviderVideo() {
  // The test id follows the same flag, so it ends in "off" or "on" with what is shown.
  const isPaused = useAppSelector((state) => state.VISIT_ROOM_REDUCER.providerDisabledVideo);
  return (
    <View style={styles.box} testID={tID(`VideoProvider/video_${isPaused ? 'off' : 'on'}`)}>
      {isPaused ? <VideoOff size={50} /> : <ParticipantView />}
    </View>
  );
}

/**
 * The box reaches 116 points up from the parent's bottom, 100 of height and 16 of distance. The
 * chat pads its messages by 124 to clear it, so both change together.
 */
const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    right: 16,
    bottom: 16,
    width: 130,
    height: 100,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: Theme.colors.background.aliceBlue,
    boxShadow: '0px 2px 8px rgba(0, 0, 0, 0.15)',
  },
});
