import { useEffect } from 'react';
import { Image, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { IconAssets, ImageAssets } from '@/components/assets';
import { tID } from '@/foundation/theme/scaling';
import { useTrace } from '@/platform/performance';
import { useAppDispatch } from '@/store';
import { setIsSplashLoaded } from '@/store/app/appSlice';
import { setReferer } from '@/store/app/persistSlice';

const SHOWN_FOR = 2000;

/** The launch picture, for two seconds or until a tap. */
export default function Splashscreen() {
  const { height } = useWindowDimensions();
  const dispatch = useAppDispatch();

  useTrace('Splashscreen');

  const handleOnEnd = () => {
    dispatch(setReferer('welcome'));
    dispatch(setIsSplashLoaded(true));
  };

  useEffect(() => {
    const timer = setTimeout(handleOnEnd, SHOWN_FOR);
    return () => clearTimeout(timer);
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  return (
    <Pressable
      style={styles.fill}
      onPress={handleOnEnd}
      accessibilityRole="button"
      accessibilityLabel="Lorvane"
      accessibilityHint="Tap to continue"
      testID="launch-img-container"
    >
      <Image
        source={ImageAssets.backgroundOnboarding}
        style={styles.background}
        resizeMode="cover"
        accessible={false}
        testID={tID('launch-img-bg')}
      />
      <View style={styles.top} />
      <View style={styles.middle}>
        <Image
          source={IconAssets.splashScreen}
          style={[styles.artwork, { height: height > 667 ? '85%' : '97%' }]}
          resizeMode="contain"
          testID={tID('splash-screen-img')}
        />
      </View>
      <Image
        source={ImageAssets.login_logo}
        style={styles.logo}
        resizeMode="contain"
        testID={tID('lorvane-logo')}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, alignItems: 'center' },
  background: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  top: { height: '15%' },
  middle: { width: '100%', height: '65%', justifyContent: 'center' },
  artwork: { width: '100%' },
  logo: { height: 75, marginTop: 10 },
});
