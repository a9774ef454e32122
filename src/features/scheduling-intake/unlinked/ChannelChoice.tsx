import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import type { Channel } from '@/components/codes/channels';
import { useCodeRequest } from '@/components/codes/useCodeRequest';
import { Title } from '@/components/core/Title';
import { LRVSelection } from '@/components/unlinked/LRVSelection';
import { ModalPage } from '@/components/unlinked/ModalPage';
import { LinkRow } from '@/components/wizard/LinkRow';
import { ImageView, TextView } from '@/foundation/primitives';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { cardFrame } from '@/foundation/theme/cardFrame';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { RouteParams } from '@/navigation';
import { useAppSelector } from '@/store';

const { secondary } = Theme.colors.text;

/** Sends a guest's code as soon as the one way on offer is ticked, and goes on to typing it. */
export function ChannelChoice({ channel }: { channel: Channel }) {
  const navigation = useNavigation<NativeStackNavigationProp<RouteParams>>();
  const email = useAppSelector((state) => state.SCHEDULE_REDUCER.CONTACT_INFO.email);
  const { sendCode } = useCodeRequest();
  const [isTicked, setIsTicked] = useState(false);
  const way = ways[channel];

  const toggle = () => {
    setIsTicked(!isTicked);
    if (isTicked) return;
    sendCode({
      channel,
      Email: channel === 'phone' ? '' : email,
      // The answer may come when the guest has left.
      onSent: () => navigation.isFocused() && navigation.replace(way.next),
    });
  };

  return (
    <ModalPage testID={tID('guest-validation/scroll-view')}>
      <ImageView
        source={IconAssets.ic_checked_lock_icon}
        w={72}
        h={72}
        resizeMode="contain"
        accessibilityLabel="Lock Image"
        testID={tID('guest-validation/image/lock')}
      />
      <Title align="center" testID={tID('guest-validation/text/title-lablel')}>
        {CommonTexts.LETS_GET_VERIFIED}
      </Title>
      <TextView
        size={15}
        align="center"
        color={secondary}
        testID={tID('guest-validation/text/verificaiton-lablel')}
      >
        {CommonTexts.WHERE_TO_SEND_VERIFICATION_CODE}
      </TextView>
      <View style={styles.option}>
        <View style={styles.way}>
          <View style={styles.name}>
            <ImageView
              source={way.icon}
              w={24}
              h={24}
              resizeMode="contain"
              accessible={false}
              testID={tID('guest-validation/image/email')}
            />
            <TextView
              size={15}
              font={Theme.fonts.PoppinsSemiBold}
              color={secondary}
              flex-s={1}
              testID={tID('guest-validation/text/mobile-sms')}
            >
              {way.name}
            </TextView>
          </View>
          <TextView
            size={13}
            color={secondary}
            testID={tID('guest-validation/text/condition-lablel')}
          >
            {way.consent}
          </TextView>
        </View>
        <View style={styles.tick}>
          <LRVSelection
            type="CheckBox"
            data={CommonTexts.CHECKBOX_DATA}
            checkBoxLabel={way.name}
            hideLabel
            selectedData={isTicked}
            onSelect={toggle}
            testID={tID(way.boxID)}
          />
          <TextView size={13} color={secondary} testID={tID(way.selectID)}>
            {CommonTexts.SELECT}
          </TextView>
        </View>
      </View>
      <LinkRow
        role="button"
        text={way.instead}
        textTestID={tID('schedule/havemet/text')}
        icon={IconAssets.ic_email_small}
        iconTestID={tID(way.insteadIconID)}
        accessibilityLabel={way.insteadLabel}
        accessibilityHint={`Tap here to ${way.insteadLabel.toLowerCase()}`}
        testID={way.insteadID}
        onPress={() => navigation.replace(way.twin)}
      />
    </ModalPage>
  );
}

const ways = {
  phone: {
    name: CommonTexts.MOBILE_PHONE_SMS,
    icon: IconAssets.ic_email_blue,
    consent: CommonTexts.TERMS_TEXT,
    boxID: 'guest-validation/select-phone',
    selectID: 'guest-validation/text/condition-lablel',
    next: 'GuestVerificationMobile',
    instead: CommonTexts.USE_EMAIL,
    insteadLabel: 'Go to email validation',
    insteadID: 'guest-validation/touchable/goToEmail',
    insteadIconID: 'guestValidation/image/email',
    twin: 'GuestValidationEmail',
  },
  email: {
    name: CommonTexts.EMAIL_CODE,
    icon: IconAssets.ic_email_small,
    consent: CommonTexts.EMAIL_VERIFICATION_DESC,
    boxID: 'guest-validation/select-email',
    selectID: 'guest-validation/text/email/condition-lablel',
    next: 'GuestVerificationEmail',
    instead: CommonTexts.USE_MOBILE,
    insteadLabel: 'Go to mobile validation',
    insteadID: 'guest-validation/touchable/goToMobile',
    insteadIconID: 'guestValidationEmail/image/email',
    twin: 'GuestValidation',
  },
} as const;

const styles = StyleSheet.create({
  option: {
    ...cardFrame,
    flexDirection: 'row',
  },
  way: { flex: 1, gap: 8, padding: 16 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  tick: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 76,
    borderLeftWidth: 1,
    borderColor: Theme.colors.common.shadowGrayBorder,
  },
});
