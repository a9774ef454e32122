import { Image, StyleSheet, View } from 'react-native';
import { ImageAssets } from '@/components/assets';
import { ImageView } from '@/foundation/primitives';
import { DeviceHeight, isTablet, tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

/** The chain's name, and a dog that sits on the edge of the form. */
export const LogoBand = () => (
  <View style={styles.band}>
    <ImageView
      source={ImageAssets.login_logo}
      resizeMode="contain"
      tintColor={Theme.colors.background.secondary}
      style={styles.logo}
      accessibilityLabel="Lorvane Pet Hospital Logo"
      testID={tID('login/login_logo-img')}
    />
    <Image source={ImageAssets.dog_2} resizeMode="contain" style={styles.dog} accessible={false} />
  </View>
);

const HEIGHT = DeviceHeight * (isTablet ? 0.4 : 0.22);
const DOG = HEIGHT * (isTablet ? 0.6 : 0.8);

const styles = StyleSheet.create({
  band: {
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    paddingHorizontal: 24,
    backgroundColor: Theme.colors.background.orange,
  },
  logo: { flexGrow: 0, flexShrink: 1, width: DOG * 1.3, height: DOG * 0.4 },
  dog: { height: DOG, width: DOG * 0.7, alignSelf: 'flex-end' },
});
