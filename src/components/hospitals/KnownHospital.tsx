/*
 * Draws the strip above a hospital's name in one of two forms. The preferred form is a disabled
 * button with a filled heart, so the preference cannot be taken back here. The other form pairs
 * the "last visited" text with a working PreferredHeart that carries its own event tag.
 */
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { TextView, TouchableView } from '@/foundation/primitives';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { SettingsTexts } from '@/foundation/tables/texts/SettingsTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { PreferredHeart } from './PreferredHeart';

interface KnownHospitalProps {
  hospitalId: string | number;
  /**
   * Decides the form alone and wins when the hospital is both preferred and visited last. Unset
   * counts as visited last, so the caller must mount this only for a hospital that is one of the
   * two; LRVLocationItem checks that first.
   */
  isPreffered?: boolean;
  testID: string;
}

/** Tells that it is the client's preferred hospital, or the one visited last, which can become preferred. */
export const KnownHospital = ({ hospitalId, isPreffered, testID }: KnownHospitalProps) =>
  isPreffered ? (
    <TouchableView
      disabled
      accessibilityRole="button"
      accessibilityLabel="preferred location"
      accessibilityHint="This is the preferred location of user"
      testID={tID(`${testID}/location-icon-btn`)}
      style={styles.known}
    >
      <TextView
        size={14}
        font={Theme.fonts.PoppinsMedium}
        color={Theme.colors.background.stongOrange}
      >
        {SettingsTexts.PREFERED_TEXT}
      </TextView>
      <View style={styles.heart}>
        <Icon
          source={IconAssets.like_Enable_icon}
          size={24}
          testID={tID(`${testID}/preferred-icon`)}
        />
      </View>
    </TouchableView>
  ) : (
    <View style={styles.known}>
      <TextView
        size={14}
        font={Theme.fonts.PoppinsMedium}
        color={Theme.colors.text.txtGray}
        accessibilityLabel={lastVisitedLabel}
        accessibilityHint="Tap to toggle preferred location."
      >
        {CommonTexts.LAST_VISITED}
      </TextView>
      <PreferredHeart
        hospitalId={hospitalId}
        eventTagName="View_Locations_Select_Preferred"
        accessibilityLabel={lastVisitedLabel}
        testID={`${testID}/location-icon-btn`}
        iconTestID={`${testID}/preferred-icon`}
      />
    </View>
  );

/**
 * Shared by the text and the heart, so both are announced alike. It may stand below the component
 * because it is read only when the component is drawn, after the module has run.
 */
const lastVisitedLabel = 'Last visited location, Mark as preferred location.';

const styles = StyleSheet.create({
  known: {
    marginBottom: -8,
    minHeight: 44,
    paddingLeft: 16,
    paddingRight: 6,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  heart: { width: 44, alignItems: 'center' },
});
