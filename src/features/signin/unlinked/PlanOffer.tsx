import { StyleSheet, View } from 'react-native';
import { ImageAssets } from '@/components/assets';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { ImageView, TextView, TouchableView } from '@/foundation/primitives';
import { MY_PET_TEXTS } from '@/foundation/tables/texts/MY_PET_TEXTS';
import { WelcomeTexts } from '@/foundation/tables/texts/WelcomeTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { openLink } from '@/platform/links';

/** What a wellness plan saves, and where to enroll in one. */
export const PlanOffer = () => (
  <View style={styles.row}>
    <ImageView
      source={ImageAssets.vwp_promo}
      w={60}
      h={48}
      resizeMode="contain"
      accessibilityIgnoresInvertColors
      accessibilityLabel="V W P"
      accessibilityHint="Vantory Wellness Plan"
      testID={tID('welcome/vwp-plan-img')}
    />
    <View style={styles.texts}>
      <TextView
        size={13}
        color={Theme.colors.text.secondary}
        accessibilityRole="text"
        accessibilityLabel={WelcomeTexts.SAVE_VWP}
        testID={tID('welcome/vwp-txt')}
      >
        {WelcomeTexts.SAVE_VWP}
      </TextView>
      <TouchableView
        style={styles.enroll}
        accessibilityRole="link"
        accessibilityLabel="enroll now"
        accessibilityHint="Double tap to enroll from Lorvane website"
        testID={tID('welcome/enrol-btn')}
        onPress={() => {
          fireAnalyticEvent('welcome_vwp_enroll');
          openLink(MY_PET_TEXTS.ENROLL_NOW_URL);
        }}
      >
        <TextView
          size={13}
          font={Theme.fonts.PoppinsSemiBold}
          color={Theme.colors.text.orange}
          testID={tID('welcome/enrol-btn-txt')}
        >
          {'Enroll now>'}
        </TextView>
      </TouchableView>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1 },
  enroll: { minHeight: 44, alignSelf: 'flex-start', justifyContent: 'center' },
});
