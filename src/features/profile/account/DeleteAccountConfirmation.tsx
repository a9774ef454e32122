/*
 * Shows the farewell page after an online account has been deleted, with two links about privacy.
 * Going back is blocked, because the pages behind belong to an account that no longer exists. The
 * session itself is still open at this point, and the Done button ends it. The links open outside
 * the app and leave both the page and the session as they are.
 */
import { usePreventRemove } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { IconAssets, ImageAssets } from '@/components/assets';
import { SafeAreaContainerView } from '@/components/containers/SafeAreaContainerView';
import { Icon } from '@/components/core/Icon';
import { LRVButton } from '@/components/core/LRVButton';
import { Title } from '@/components/core/Title';
import { WizardPage } from '@/components/wizard/WizardPage';
import { TextView, TouchableView } from '@/foundation/primitives';
import { settings } from '@/foundation/settings';
import { SettingsTexts } from '@/foundation/tables/texts/SettingsTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { openLink } from '@/platform/links';
import { useTrace } from '@/platform/performance';
import { endSession } from '@/store/app/endSession';

/**
 * The same table of texts that the deletion sheet reads, so a change to a shared entry shows in
 * both.
 */
const texts = SettingsTexts.DELETE_ACCOUNT_SCREEN;

/** The online account is gone; from here the only way is out. */
export default function DeleteAccountConfirmation() {
  // With true, React Navigation keeps the screen from being removed by a back button, a swipe or
  // goBack. The callback would be the place to ask the client something; as it does nothing, such
  // an attempt simply has no effect. Without this line the client could return to pages that need
  // the deleted account.
  usePreventRemove(true, () => undefined);
  useTrace('DeleteAccount');

  // The dog has a spoken label as part of the message, while the paw and the link icons are hidden
  // from screen readers as mere decoration. Done calls endSession directly and doesn't navigate,
  // so leaving the page depends on the session ending.
  return (
    <SafeAreaContainerView flex={1} edges={['top']} bg={Theme.colors.background.secondary}>
      <WizardPage>
        <View style={styles.message}>
          <Icon
            source={ImageAssets.sad_puppy}
            size={200}
            accessibilityLabel={texts.DOGHINT}
            testID={tID('profile/deleteAccount/dog')}
          />
          <Title align="center" testID={tID('profile/deleteAccount/title')}>
            {texts.CONFIRMDELETEACCOUNT}
          </Title>
          <TextView
            size={15}
            align="center"
            color={Theme.colors.text.secondary}
            testID={tID('profile/deleteAccount/remember')}
          >
            {texts.REMEMBERCONFIRMATION}
          </TextView>
        </View>
        <LRVButton
          type="borderedFilledOrange"
          title="Done"
          height={48}
          accessibilityLabel={texts.DONEBUTTONHINT}
          accessibilityHint="Tap to sign out"
          testID={tID('profile/deleteAccount/done')}
          onPress={endSession}
        />
        <View style={styles.more}>
          <Icon source={ImageAssets.ic_paw} size={40} accessible={false} />
          <TextView size={13} align="center" testID={tID('profile/deleteAccount/more')}>
            {texts.MOREINFORMATION}
          </TextView>
          <PrivacyLink title="Privacy policy" address={settings.privacy} part="policy" />
          <PrivacyLink title="Privacy choices" address={settings.privacyRequest} part="choices" />
        </View>
      </WizardPage>
    </SafeAreaContainerView>
  );
}

interface PrivacyLinkProps {
  title: string;
  /**
   * Handed to openLink as it is, so it has to be a complete address.
   */
  address: string;
  /**
   * The last piece of the test ID: 'policy' gives profile/deleteAccount/policy. It must differ
   * between the links, or tests couldn't tell them apart.
   */
  part: string;
}

/**
 * The title is used three times: as the visible text, in the label and in the hint. The label adds
 * that the link opens in an external browser, which sighted clients learn from the icon.
 */
const PrivacyLink = ({ title, address, part }: PrivacyLinkProps) => (
  <TouchableView
    style={styles.link}
    accessibilityRole="link"
    accessibilityLabel={`${title} Opens in external browser`}
    accessibilityHint={`Tap to open ${title}`}
    testID={tID(`profile/deleteAccount/${part}`)}
    onPress={() => openLink(address)}
  >
    <TextView size={15} font={Theme.fonts.PoppinsSemiBold} color={Theme.colors.text.deepOrange}>
      {title}
    </TextView>
    <Icon source={IconAssets.external_link} size={20} accessible={false} />
  </TouchableView>
);

const styles = StyleSheet.create({
  message: { alignItems: 'center', gap: 12, marginBottom: 8 },
  more: {
    alignItems: 'center',
    gap: 8,
    marginTop: 12,
    paddingTop: 20,
    borderTopWidth: 1,
    borderColor: Theme.colors.common.horizontalGray,
  },
  link: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
});
