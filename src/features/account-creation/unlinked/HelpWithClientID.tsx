/*
 * Tells a client where to find the client number, with a phone link for support, and offers
 * newcomers a first appointment. The page keeps no state of its own. Its one action starts a guest
 * booking: it requests the lists, opens a fresh booking in the store and goes to Breeds.
 */
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { LRVButton } from '@/components/core/LRVButton';
import { PhoneLink } from '@/components/core/PhoneLink';
import { WizardPage } from '@/components/wizard/WizardPage';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView } from '@/foundation/primitives';
import { CreateAccountTexts } from '@/foundation/tables/texts/CreateAccountTexts';
import { LoginTexts } from '@/foundation/tables/texts/LoginTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goTo, useHeaderAction } from '@/navigation';
import { useAppDispatch } from '@/store';
import { initSetBreedsAndSpecies, initSetVisitTypes } from '@/store/scheduling/requests';
import { startBooking } from '@/store/scheduling/slice';

/**
 * Builds the test IDs of this page, so id('tel') ends in helpwithclientid/tel.
 */
const id = (name: string) => `createaccount/signupformylorvane/helpwithclientid/${name}`;
const text = { size: 15, color: Theme.colors.text.secondary };
/**
 * Takes over size and colour from the plain text. The const assertion keeps 'header' a literal
 * type; as a mere string it wouldn't fit the accessibilityRole property.
 */
const heading = {
  ...text,
  font: Theme.fonts.PoppinsSemiBold,
  accessibilityRole: 'header',
} as const;

/** Where a client finds the number, and a first visit for who has none yet. */
export default function HelpWithClientID() {
  const dispatch = useAppDispatch();

  // Back returns to the page before, whereas the cross leaves the whole way to an account for
  // Login.
  useHeaderAction({
    left: {
      icon: IconAssets.back,
      goTo: 'back',
      testId: tID('schedule/helpwithclientid/header/left'),
    },
    right: {
      icon: IconAssets.close,
      goTo: 'Login',
      testId: tID('schedule/helpwithclientid/header/right'),
    },
  });

  // Nothing here waits for an answer: the page changes right after the dispatches, so Breeds may
  // open before the lists have arrived.
  const makeAppointment = () => {
    fireAnalyticEvent('guest_appt_havewemet_step1');
    dispatch(initSetBreedsAndSpecies());
    // Starts with an empty object, as nothing about the pet or the visit is known at this point.
    dispatch(startBooking({}));
    // Nobody is signed in on this way, so the visit types are requested for a guest.
    dispatch(initSetVisitTypes({ isUserLoggedIn: false }));
    goTo('Breeds');
  };

  // The sentence before the phone link stands in braces as a string because JSX drops spaces at
  // the end of a line, and the number would then stick to the word before it. The link lies inside
  // the text, so it belongs to the same paragraph.
  return (
    <WizardPage
      title={CreateAccountTexts.NEED_HELP_WITH_CLIENT_ID}
      titleTestID={id('heading')}
      foot={
        <LRVButton
          type="borderedFullWidth"
          title={CreateAccountTexts.MAKE_AN_APPOINTMENT}
          testID={tID('schedule/addpet/helpwithclientid/screen/makeanappointment')}
          onPress={makeAppointment}
        />
      }
    >
      <View style={styles.rule} />
      <TextView {...heading} testID={id('text')}>
        {CreateAccountTexts.HAVE_YOU_BEEN_TO_LORVANE}
      </TextView>
      <TextView {...text} testID={id('desc')}>
        {
          'Look for your Lorvane Client ID at the top right-hand corner of any Lorvane invoice, or call support at '
        }
        <PhoneLink
          number={LoginTexts.SUPPORT_NUMBER}
          dialsDigits
          accessibilityLabel={`Call ${CreateAccountTexts.SUPPORT_NUMBER}`}
          accessibilityHint={`Tap here to call ${CreateAccountTexts.SUPPORT_NUMBER}`}
          testID={tID(id('tel'))}
        />
      </TextView>
      <View style={styles.rule} />
      <TextView {...heading} testID={id('areyounew')}>
        Are you new to Lorvane?
      </TextView>
      <TextView {...text} testID={id('para')}>
        We’ll give you your Client ID at your first appointment so you can create your account. Hope
        to see you soon!
      </TextView>
    </WizardPage>
  );
}

const styles = StyleSheet.create({
  rule: { height: 2, backgroundColor: Theme.colors.common.horizontalGray },
});
