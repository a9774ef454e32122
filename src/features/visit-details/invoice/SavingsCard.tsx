/*
 * Draws one card: an icon and the word Savings on one side, an amount on the other, wrapping when
 * the row is too narrow. The amount is a finished text that is shown as given, with no arithmetic
 * or formatting here. The outer view is accessible as a whole, so a screen reader gets one label
 * with the same amount in it.
 */
import { StyleSheet, View } from 'react-native';
import { ImageAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { TextView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';

interface SavingsCardProps {
  saved: string;
  /**
   * Chooses the icon and its label. Left out, it counts as false and gives the `vwp_promo` image.
   */
  isAccessPlan?: boolean;
  testID: string;
}

/** What the pet's plan was worth at this visit. */
export const SavingsCard = ({ saved, isAccessPlan, testID }: SavingsCardProps) => (
  <View accessible accessibilityLabel={`Savings Dagger ${saved}\n`} style={styles.card}>
    <View style={styles.row}>
      <Icon
        source={isAccessPlan ? ImageAssets.access_plan_big_img : ImageAssets.vwp_promo}
        size={45}
        accessibilityLabel={isAccessPlan ? 'Access plan' : 'vwp'}
        testID={`${testID}/vwp-hw-icon`}
      />
      <TextView {...large} flex-s={1}>
        Savings
        <TextView size={15} font={Theme.fonts.PoppinsRegular} color={large.color}>
          †
        </TextView>
      </TextView>
    </View>
    <View style={styles.amount}>
      <TextView {...large}>{saved}</TextView>
    </View>
  </View>
);

/**
 * Keeps the title and the amount alike. The dagger takes only the color from here and has its own
 * size and font.
 */
const large = {
  size: 24,
  font: Theme.fonts.GTWalsheimBold,
  color: Theme.colors.common.blue,
} as const;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    flexWrap: 'wrap',
    gap: 8,
    padding: 8,
    borderRadius: 36,
    backgroundColor: Theme.colors.background.aliceBlue,
  },
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  amount: {
    paddingVertical: 6,
    paddingHorizontal: 16,
    borderRadius: 28,
    backgroundColor: Theme.colors.background.secondary,
  },
});
