import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { CardIcon } from '@/components/core/CardIcon';
import { useWebRoot } from '@/components/hospitals/useWebRoot';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { ImageView, TextView, TouchableView } from '@/foundation/primitives';
import { formatDate, readDate } from '@/foundation/rules/dates';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { useNavigationHistory } from '@/navigation/NavigationHistory';
import type { PetItem } from '@/store/home/types';
import { Section } from './Section';

/** The pet's wellness plan, and the way to its payments. */
export function PlanAndBilling({ pet }: { pet: PetItem }) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { navigateTo } = useNavigationHistory();
  const webRoot = useWebRoot();
  const { PlanImageUrl: image, PatientSchedulerService: plan } = pet;
  const planName = pet.PlanName ?? '';
  const state = plan?.IsOnHold ? onHold : active;
  const end = formatDate(readDate(plan?.VWPExpirationDate), 'longDay');

  const open = () => {
    fireAnalyticEvent('Pet_Vwp_Payment_Details');
    navigateTo('PaymentDetails', navigation);
  };

  return (
    <Section title="Plan & billing">
      <TouchableView
        accessibilityRole="button"
        accessibilityLabel={`${planName} ${plan?.IsAutoRenewal ? 'Renews' : 'Ends'} ${end} Status-${state.word}`}
        accessibilityHint="Tap to navigate to plan details"
        activeOpacity={0.6}
        testID={tID('shop/view_cart/external_link')}
        style={styles.card}
        onPress={open}
      >
        {webRoot !== '' && image && (
          <ImageView
            // The services name a drawing; beside it lies a picture.
            source={{ uri: `${webRoot}${image}`.replace('.svg', '.png') }}
            accessible={false}
            resizeMode="contain"
            style={styles.image}
          />
        )}
        <View style={styles.texts}>
          <TextView size={16} font={Theme.fonts.PoppinsBold} color={Theme.colors.text.secondary}>
            {`${planName.replace(' - ON HOLD', '')} ${pet.IsLorvaneAccessPlan ? 'Plan™' : ''}`}
          </TextView>
          <View style={[styles.state, { backgroundColor: state.background }]}>
            <CardIcon source={state.icon} size={16} accessible={false} />
            <TextView size={13} font={Theme.fonts.PoppinsSemiBold} color={state.color}>
              {state.word}
            </TextView>
          </View>
        </View>
        <CardIcon source={IconAssets.ForwordIconNew} size={20} accessible={false} />
      </TouchableView>
    </Section>
  );
}

const { background, common, text } = Theme.colors;

const active = {
  word: 'Active',
  icon: IconAssets.tickIcon,
  color: background.stongGreen,
  background: background.sendClientID,
};
const onHold = {
  word: 'On hold',
  icon: IconAssets.ic_onhold,
  color: text.YellowStrong,
  background: common.lightYellow,
};

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 14,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: common.shadowGrayBorder,
  },
  image: { width: 80, height: 60, flexGrow: 0 },
  texts: { flex: 1, minWidth: 0, gap: 6 },
  state: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 3,
    paddingHorizontal: 10,
    borderRadius: 12,
  },
});
