import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ImageAssets } from '@/components/assets';
import { ImageView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

/** The chain's name, and a dog that sits on the edge of the form. */
export function LogoBand() {
  const { height } = useWindowDimensions();
  // Only an upright tablet has room for more than the form.
  const [band, dog] =
    height > 1000 ? [height * 0.4, height * 0.24] : [height * 0.22, height * 0.176];

  return (
    <View style={[styles.band, { height: band }]}>
      <ImageView
        source={ImageAssets.login_logo}
        resizeMode="contain"
        tintColor={Theme.colors.background.secondary}
        style={[styles.logo, { width: dog * 1.3, height: dog * 0.4 }]}
        accessibilityLabel="Lorvane Pet Hospital Logo"
        testID={tID('login/login_logo-img')}
      />
      <Image
        source={ImageAssets.dog_2}
        resizeMode="contain"
        style={[styles.dog, { width: dog * 0.7, height: dog }]}
        accessible={false}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    paddingHorizontal: 24,
    backgroundColor: Theme.colors.background.orange,
  },
  logo: { flexGrow: 0, flexShrink: 1 },
  dog: { alignSelf: 'flex-end' },
});
