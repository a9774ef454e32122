import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { TextView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

interface VideoTileProps {
  /** Who is seen. */
  label: string;
  /** The picture, which fills the tile. */
  children: ReactNode;
}

/** The video of the provider or of the client. The tiles of a page share its height. */
export const VideoTile = ({ label, children }: VideoTileProps) => (
  <View style={styles.tile}>
    {children}
    {label !== '' && (
      <View style={styles.band}>
        <TextView size={12} color={Theme.colors.text.white}>
          {label}
        </TextView>
      </View>
    )}
  </View>
);

/** In the place of a video that is switched off. */
export const VideoOff = ({ size = 70, testID }: { size?: number; testID?: string }) => (
  <View style={styles.off} testID={testID}>
    <Icon
      source={IconAssets.video_off}
      size={size}
      accessibilityLabel="Camera off"
      testID={tID('visit-room/video-off')}
    />
  </View>
);

const styles = StyleSheet.create({
  tile: {
    flex: 1,
    minHeight: 180,
    borderRadius: 20,
    overflow: 'hidden',
    backgroundColor: Theme.colors.background.veryLightBlue,
  },
  band: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    maxWidth: '100%',
    paddingVertical: 6,
    paddingHorizontal: 16,
    borderTopRightRadius: 12,
    backgroundColor: Theme.colors.background.darkShadow,
  },
  off: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
