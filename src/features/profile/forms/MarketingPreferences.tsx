/*
 * Shows a switch each for offers by email, text message and phone call. useConsents loads the
 * consents and changes them, and this page turns each channel into the props of a SentSwitch. A
 * press logs its event and then calls flip with the channel and an `end` callback. There is no
 * save button: every switch sends its own change.
 */
import { useEffect, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { LoadFailure } from '@/components/core/LoadFailure';
import { Placeholder } from '@/components/core/Placeholder';
import { useSendInPassing, type End } from '@/components/core/useSend';
import { ConsentSwitch } from '@/components/inputs/ConsentSwitch';
import { WizardPage } from '@/components/wizard/WizardPage';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView } from '@/foundation/primitives';
import type { AnalyticsTag } from '@/foundation/tables/tags';
import { SettingsTexts } from '@/foundation/tables/texts/SettingsTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { useHeaderAction } from '@/navigation';
import { useConsents, type Channel } from './useConsents';

/** Which offers the client wants, and on which ways. */
export default function MarketingPreferences() {
  // `progress` concerns the loading of the preferences, which decides between the three returns
  // below. Whether a single change is under way is kept in each SentSwitch.
  const { progress, load, consents, flip } = useConsents();

  useHeaderAction({
    left: {
      icon: IconAssets.ic_left_arrow_blue,
      goTo: 'back',
      testId: tID('Profile/AccountDetails/header/left-btn'),
      label: SettingsTexts.BACK_BUTTON,
      hint: SettingsTexts.NAV_PREV_SCREEN,
    },
  });

  useEffect(() => {
    fireAnalyticEvent('MarketingPreferences_ScreenView');
  }, []);

  // The header action and the screen-view effect stand above this return because hooks must run in
  // the same order on every render.
  if (progress === 'loading') {
    return (
      <WizardPage>
        {[40, 120, 40, 275].map((height, index) => (
          <Placeholder key={index} height={height} />
        ))}
      </WizardPage>
    );
  }
  // Retrying calls `load` from useConsents again. No switch is drawn in this state, so no consent
  // can be flipped before the preferences were read.
  if (progress === 'failed') {
    return (
      <WizardPage>
        <LoadFailure what="preferences" onRetry={load} />
      </WizardPage>
    );
  }

  // Binds a channel to its analytics tag and its state. A consent that is missing or null shows as
  // off through Boolean. For the email switch this gives isOn from
  // consents.ConsentEmailToAutomated, the email tag, and a flip for that channel alone.
  const wire = (channel: Channel, tag: AnalyticsTag) => ({
    isOn: Boolean(consents[channel]),
    tag,
    // The channel is fixed here, so SentSwitch only has to supply `end`.
    flip: (end: End) => flip(channel, end),
  });
  // Appends the way and a full stop to the shared sentence: hint('sms') ends in " sms.".
  const hint = (way: string) => `${SettingsTexts.RCV_MARKETOFFER_BY_MAIL_SMS_TEXT} ${way}.`;

  return (
    <WizardPage>
      <SentSwitch
        {...wire('ConsentEmailToAutomated', 'MarketingPreferences_EmailToggle')}
        title={SettingsTexts.EMAIL}
        titleTestID="reachout/emailheading-lbl"
        spokenTitle="Email Preference"
        accessibilityHint={hint('email')}
        testID="reachout/optemailaction-btn"
        pictureTestID="reachout/optemailcheck-img"
      />
      <TextView
        size={15}
        line-h={24}
        color={Theme.colors.text.secondary}
        testID={tID('reachout/emailoptupdatesummary-lbl')}
      >
        {SettingsTexts.MARKETPREINFO}
      </TextView>
      <View style={styles.divider} />
      <View style={styles.phone}>
        <View style={styles.half}>
          <SentSwitch
            {...wire('ConsentSmsToAutomated', 'MarketingPreferences_SMS_Toggle')}
            title={SettingsTexts.MF_TEXT_SMS}
            titleTestID="reachout/smsheading-lbl"
            spokenTitle="Text SMS preference"
            accessibilityHint={hint('sms')}
            testID="reachout/optsmsaction-btn"
            pictureTestID="reachout/optsmscheckbox-img"
          />
        </View>
        <View style={styles.half}>
          <SentSwitch
            {...wire('ConsentPhoneToAutomated', 'MarketingPreferences_PhoneToggle')}
            title={SettingsTexts.MF_PHONE}
            titleTestID="reachout/phonecallheading-lbl"
            spokenTitle="Phone preference"
            accessibilityHint={hint('Phone')}
            testID="reachout/optphoneaction-btn"
            pictureTestID="reachout/optphonecheckbox-img"
          />
        </View>
      </View>
      <TextView
        size={15}
        line-h={24}
        color={Theme.colors.text.secondary}
        testID={tID('reachout/phone_smsupdatesummary-lbl')}
      >
        {SettingsTexts.PHONE_SMS_CONTENT_FOR_REACH_OUT}
      </TextView>
    </WizardPage>
  );
}

/**
 * isBusy and onPress are left out because SentSwitch fills them in itself; the remaining props go
 * to ConsentSwitch as they are.
 */
interface SentSwitchProps extends Omit<ComponentProps<typeof ConsentSwitch>, 'isBusy' | 'onPress'> {
  tag: AnalyticsTag;
  /**
   * Has to hand `end` on to the request, since that is how the switch learns that its change was
   * answered.
   */
  flip: (end: End) => void;
}

/** A switch that is busy until its own change is answered, whatever the other switches do. */
function SentSwitch({ tag, flip, ...look }: SentSwitchProps) {
  // Each SentSwitch calls the hook for itself, so waiting for the email answer leaves the text and
  // phone switches usable.
  const [isBusy, press] = useSendInPassing((end) => {
    // Logged at the press, before the answer, so a change that fails later is counted too.
    fireAnalyticEvent(tag);
    flip(end);
  });
  return <ConsentSwitch {...look} isBusy={isBusy} onPress={press} />;
}

const styles = StyleSheet.create({
  divider: { height: 2, marginVertical: 4, backgroundColor: Theme.colors.common.shadowBlue },
  // Two switches side by side, or one below the other in a narrow window.
  phone: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 24 },
  half: { flexGrow: 1, flexBasis: 144 },
});
