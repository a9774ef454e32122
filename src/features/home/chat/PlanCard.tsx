/*
 * Draws a card for the wellness plans that is a single touch target: a tap anywhere on it opens
 * the address of the plans through `openLink`. The label for screen readers is joined from the
 * same three constants that are drawn as title, message and button, so a changed text changes in
 * both places.
 */
import { StyleSheet, View } from 'react-native';
import { ImageAssets } from '@/components/assets';
import { ImageView, TextView, TouchableView } from '@/foundation/primitives';
import { ChatTexts } from '@/foundation/tables/texts/ChatTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { openLink } from '@/platform/links';

/** Tells of the wellness plans. One link for screen readers; the button in it only looks like one. */
export const PlanCard = () => (
  <TouchableView
    accessibilityRole="link"
    accessibilityLabel={`${ChatTexts.PLAN_TITLE}. ${ChatTexts.PLAN_MSZ}. ${ChatTexts.PLAN_BTN}.`}
    accessibilityHint="tap to view available plans. "
    activeOpacity={0.6}
    testID={tID('careChat/CareTalkScreen/whole_item_plan_btn')}
    style={styles.card}
    onPress={() => openLink(ChatTexts.WELLNESS_URL)}
  >
    <ImageView
      source={ImageAssets.vwp_promo}
      accessible={false}
      resizeMode="contain"
      testID={tID('careChat/CareTalkScreen/profile_img')}
      style={styles.picture}
    />
    <View style={styles.texts}>
      <TextView size={15} font={Theme.fonts.PoppinsBold} color={Theme.colors.text.secondary}>
        {ChatTexts.PLAN_TITLE}
      </TextView>
      <TextView size={14} color={Theme.colors.text.secondary}>
        {ChatTexts.PLAN_MSZ}
      </TextView>
      <View style={styles.button} testID={tID('careChat/CareTalkScreen/plan_btn')}>
        <TextView size={14} font={Theme.fonts.PoppinsBold} color={Theme.colors.text.white}>
          {ChatTexts.PLAN_BTN}
        </TextView>
      </View>
    </View>
  </TouchableView>
);

/**
 * `texts` takes the width that the picture leaves, so a long message wraps beside it. `button`
 * belongs to a plain view without a handler, and a touch on it reaches the card; its `flex-start`
 * keeps it as wide as its words instead of the whole column.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: 12,
    padding: 12,
    borderRadius: 16,
    backgroundColor: Theme.colors.common.shadowBlue,
  },
  picture: { width: 80, height: 80, flexGrow: 0 },
  texts: { flex: 1, gap: 6 },
  button: {
    minHeight: 40,
    alignSelf: 'flex-start',
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: Theme.colors.background.deepOrange,
  },
});
