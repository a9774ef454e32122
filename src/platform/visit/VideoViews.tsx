// This floor lies below the primitives.
// eslint-disable-next-line no-restricted-imports
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { CameraPreview } from '../CameraPreview';
import { isInStandInRoom } from './standIn';
import { videoSdk } from './videoSdk';

interface Styled {
  style?: StyleProp<ViewStyle>;
}

/** The own camera as the other side sees it. */
export function OwnVideo({ style }: Styled) {
  if (!videoSdk || isInStandInRoom()) return <CameraPreview style={style} />;
  return <videoSdk.TwilioVideoLocalView enabled style={style} />;
}

/** The other side's video. */
export function ParticipantVideo({
  style,
  ...trackIdentifier
}: Styled & { participantSid: string; videoTrackSid: string }) {
  // The same test as in `OwnVideo`, so both sides of a visit switch to their substitutes together.
  if (!videoSdk || isInStandInRoom()) {
    return (
      <View style={[styles.standIn, style]}>
        <Text allowFontScaling={false} style={styles.name}>
          Provider
        </Text>
      </View>
    );
  }
  // The rest properties hold just the two sids, which together tell the vendor's view whose track
  // to draw.
  return <videoSdk.TwilioVideoParticipantView trackIdentifier={trackIdentifier} style={style} />;
}

const styles = StyleSheet.create({
  standIn: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#DCF0F6' },
  name: { color: '#002677', fontSize: 20 },
});
