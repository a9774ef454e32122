/*
 * Draws the foot of the last onboarding slide: links to the legal pages, a checkbox and the
 * Continue button. It holds no state; the tick comes in as `isAgreed`, a tap hands the opposite
 * value to `onChange`, and the new value returns with the next render. Continue stays disabled
 * until the tick is set, so a tap can't reach `onContinue` before that.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { LRVButton } from '@/components/core/LRVButton';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView } from '@/foundation/primitives';
import { settings } from '@/foundation/settings';
import type { AnalyticsTag } from '@/foundation/tables/tags';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { canOpenLink, openLink } from '@/platform/links';

/**
 * Each entry becomes one row. `kind` serves as the React key and as part of the test id, so it has
 * to differ between entries; `address` is read from the settings once, when the module loads.
 */
const PAGES: { kind: string; label: string; address: string; tag: AnalyticsTag }[] = [
  {
    kind: 'terms',
    label: 'Terms of use',
    address: settings.terms,
    tag: 'Onboarding_Screen5_TermsConditionsClick',
  },
  {
    kind: 'privacy',
    label: 'Privacy Statement',
    address: settings.privacy,
    tag: 'Onboarding_Screen5_PrivacyPolicyClick',
  },
];

interface AgreementProps {
  isAgreed: boolean;
  /**
   * Receives the wanted value, not an event; the parent has to store it, or the checkbox stays as
   * it was.
   */
  onChange: (isAgreed: boolean) => void;
  onContinue: () => void;
}

/** The pages to agree to, the tick, and the way on. */
export function Agreement({ isAgreed, onChange, onContinue }: AgreementProps) {
  const onTapTerms = async ({ tag, address }: (typeof PAGES)[number]) => {
    // Reported before the link is checked, so a tap counts even if the page can't be opened.
    fireAnalyticEvent(tag);
    if (await canOpenLink(address)) openLink(address);
  };

  // Runs for ticking and for unticking, and reports the same event for both.
  const flip = () => {
    fireAnalyticEvent('Onboarding_Screen5_IAgreeClick');
    onChange(!isAgreed);
  };

  return (
    <View>
      {PAGES.map((page) => (
        <Pressable
          key={page.kind}
          style={styles.row}
          onPress={() => onTapTerms(page)}
          accessibilityRole="link"
          accessibilityLabel={page.label}
          accessibilityHint={`Tap to open ${page.label}`}
          testID={tID(`onboarding/${page.kind}`)}
        >
          <TextView size={16} color={Theme.colors.text.stongTextOrange}>
            {page.label}
          </TextView>
          <Image
            source={IconAssets.terms}
            style={styles.linkIcon}
            accessible={false}
            testID={tID('onboarding/TermsOfUseLink')}
          />
        </Pressable>
      ))}
      <View style={styles.row}>
        <Pressable
          style={styles.checkBox}
          onPress={flip}
          accessibilityRole="checkbox"
          accessibilityState={{ checked: isAgreed }}
          aria-checked={isAgreed}
          accessibilityLabel="terms of service"
          accessibilityHint={`Tap to ${isAgreed ? 'disagree' : 'agree'} terms of service`}
          testID={tID('onboarding/termsOfService')}
        >
          <Image
            source={isAgreed ? IconAssets.checkBox_check : IconAssets.checkBox_uncheck}
            style={styles.checkBoxImage}
            accessible={false}
            testID={tID('onboarding/termsCheckBox')}
          />
        </Pressable>
        <TextView size={15} color={Theme.colors.text.secondary}>
          I agree
        </TextView>
      </View>
      <View style={styles.continue}>
        <LRVButton
          type={isAgreed ? 'borderWithFilledBlue' : 'disabledWithoutBorder'}
          title="Continue"
          disabled={!isAgreed}
          onPress={onContinue}
          testID={tID('onboarding/continueToLogin')}
        />
      </View>
    </View>
  );
}

/**
 * The checkbox is 44 in each direction although its picture is only 30, which leaves a margin
 * around the picture that can be tapped too.
 */
const styles = StyleSheet.create({
  row: { height: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  linkIcon: { width: 15, height: 15 },
  checkBox: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  checkBoxImage: { width: 30, height: 30 },
  continue: { marginTop: 8, minWidth: 160, alignSelf: 'center' },
});
