/*
 * Lets a new user choose between e-mail, text messages and phone calls, and saves the choices
 * before the way goes on to ShareLocation. The three switches share one state object, which starts
 * with everything off and is sent together with the client's ID, e-mail address and phone number
 * from the account-creation store. The earlier steps must therefore have filled that store. Cancel
 * leaves for Login without saving.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { useSend } from '@/components/core/useSend';
import { ConsentSwitch } from '@/components/inputs/ConsentSwitch';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView } from '@/foundation/primitives';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goTo, leaveTo, useHeaderAction, type RouteParams } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/store';
import { initCreateAppPreference } from '@/store/account-creation/requests';
import { AccountStep } from '../shared/AccountStep';

/** Asks a new user how offers may reach them. */
export default function CanweReachOutScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<RouteParams, 'CanWeReachOut'>>();
  // A visitor from contactInfo gets a header with back and close. CompleteOnlineProfile opens this
  // page without params, so the optional chaining yields undefined and no header is shown.
  const hasHeader = params?.from === 'contactInfo';
  const client = useAppSelector((state) => state.CREATE_ACCOUNT_REDUCER);
  // These keys are also the field names of the request, since the object is spread into
  // PREFERENCES below. Renaming one here changes what is sent.
  const [consent, setConsent] = useState({
    ConsentOffers: false,
    SMSOptIn: false,
    PhoneOptIn: false,
  });

  // The empty dependency list sends the event once per mount and not again at each toggle. The
  // void keeps a return value from being taken for a cleanup function.
  useEffect(() => void fireAnalyticEvent('Create_Acct_Setup_Step4'), []);

  // A layout effect runs before the screen is painted, so the header doesn't appear first and then
  // vanish.
  useLayoutEffect(() => navigation.setOptions({ headerShown: hasHeader }), [navigation, hasHeader]);
  useHeaderAction({
    left: {
      icon: hasHeader ? IconAssets.back : undefined,
      goTo: 'back',
      testId: tID('schedule/reachOut/header/left'),
    },
    right: {
      icon: hasHeader ? IconAssets.close : undefined,
      goTo: 'Login',
      testId: tID('schedule/reachOut/header/right'),
    },
  });

  // Builds the press handler for one switch: toggle('SMSOptIn') turns three times false into
  // SMSOptIn true and copies the other two unchanged.
  const toggle = (choice: keyof typeof consent) => () =>
    setConsent({ ...consent, [choice]: !consent[choice] });

  // Both outcomes must call end, for that is how useSend learns that the request is over.
  const [isSaving, save] = useSend((end) => {
    dispatch(
      initCreateAppPreference({
        PREFERENCES: {
          ClientId: client.CLIENT_ID_FROM_API.ClientId,
          Email: client.CREATE_CLIENT_INFO.email,
          PhoneNumber: client.CREATE_CLIENT_INFO.phoneNumber,
          ...consent,
        },
        // Only a success hands end a way to go on. After a failure the user stays here with the
        // switches as they were and can press Continue again, which sends the same choices.
        onSuccess: () => end(() => goTo('ShareLocation')),
        onError: () => end(),
      }),
    );
  });

  return (
    <AccountStep
      title={CommonTexts.MARKET_PREF}
      text={CommonTexts.OPTION_SELECTION}
      cancel={{ testID: tID('contactInfo/cancel-btn'), onPress: () => leaveTo('Login') }}
      next={{
        isWaiting: isSaving,
        testID: tID('schedule/reachout/nextaction-btn'),
        onPress: save,
      }}
    >
      <ConsentSwitch
        title={CommonTexts.EMAIL}
        titleTestID="reachout/emailheading-lbl"
        isOn={consent.ConsentOffers}
        spokenTitle="Email Preference"
        accessibilityHint="Tap to opt-in email."
        testID="reachout/optemailaction-btn"
        onPress={toggle('ConsentOffers')}
      />
      <TextView
        size={12}
        color={Theme.colors.text.txtGray}
        testID={tID('reachout/emailoptupdatesummary-lbl')}
      >
        {CommonTexts.EMAIL_CONTENT_FOR_REACH_OUT}
      </TextView>
      <View style={styles.divider} />
      <View style={styles.phone}>
        <View style={styles.half}>
          <ConsentSwitch
            title={CommonTexts.MF_TEXT_SMS}
            titleTestID="reachout/smsheading-lbl"
            isOn={consent.SMSOptIn}
            spokenTitle="Text SMS preference"
            accessibilityHint={`${CommonTexts.PHONE_SMS_CONTENT_FOR_REACH_OUT}. sms`}
            testID="reachout/smsaction-btn"
            onPress={toggle('SMSOptIn')}
          />
        </View>
        <View style={styles.half}>
          <ConsentSwitch
            title={CommonTexts.MF_PHONE}
            titleTestID="reachout/phonecallheading-lbl"
            isOn={consent.PhoneOptIn}
            spokenTitle="Phone preference"
            accessibilityHint={`${CommonTexts.PHONE_SMS_CONTENT_FOR_REACH_OUT}. Phone`}
            testID="reachout/optphonecallaction-btn"
            onPress={toggle('PhoneOptIn')}
          />
        </View>
      </View>
      <TextView
        size={12}
        color={Theme.colors.text.txtGray}
        testID={tID('reachout/phone_smsupdatesummary-lbl')}
      >
        {CommonTexts.PHONE_SMS_CONTENT_FOR_REACH_OUT}
      </TextView>
    </AccountStep>
  );
}

const styles = StyleSheet.create({
  divider: { height: 1, backgroundColor: Theme.colors.common.horizontalGray },
  phone: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 24 },
  half: { flexGrow: 1, flexBasis: 144 },
});
