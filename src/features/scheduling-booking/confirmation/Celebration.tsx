import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { LottieAnimations } from '@/components/assets/LottieAnimations';
import { LottiePlayer } from '@/components/core/LottiePlayer';
import { Title } from '@/components/core/Title';
import { ImageView } from '@/foundation/primitives';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { tID } from '@/foundation/theme/scaling';

/** Dog and cat are happy that it worked. */
export const Celebration = () => (
  <View style={styles.banner}>
    <LottiePlayer
      source={LottieAnimations.pet_added_success_lottie}
      speed={0.6}
      style={styles.pets}
    />
    <View style={styles.row}>
      <Title flex-s={1}>{CommonTexts.SCHEDULED}</Title>
      <ImageView
        source={IconAssets.successAppointment}
        resizeMode="contain"
        accessibilityLabel="Appointment scheduled"
        testID={tID('login/guest-mpin-img')}
        style={styles.picture}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  banner: { alignItems: 'center', gap: 4 },
  pets: { width: 150, height: 150 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
  picture: { width: 52, height: 49, flexGrow: 0 },
});
