/*
 * Offers four ways on beneath a banner and a logo: sign-in, booking as a guest, a new account and
 * a search for nearby locations. Each of the four press handlers first reports an analytics event
 * and then hands over to goTo or beginBooking, with a parameter that names where the client comes
 * from or shall return to. The screen keeps no state and reads no store, so it looks the same at
 * each visit. PlanOffer and LegalTabs get no props, so nothing here steers them.
 */
import { StyleSheet, View } from 'react-native';
import { ImageAssets } from '@/components/assets';
import { SafeAreaContainerView } from '@/components/containers/SafeAreaContainerView';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { LRVButton } from '@/components/core/LRVButton';
import { LRVIcons } from '@/components/core/LRVIcons';
import { beginBooking } from '@/components/wizard/beginBooking';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { ImageView, TextView } from '@/foundation/primitives';
import { WelcomeTexts } from '@/foundation/tables/texts/WelcomeTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goTo } from '@/navigation';
import { useTrace } from '@/platform/performance';
import { LegalTabs } from './LegalTabs';
import { PlanOffer } from './PlanOffer';

/** The ways into the app, side by side. */
export default function WelcomeScreen() {
  useTrace('Welcome');

  // Only the bottom edge is inset, so this container adds no space above the banner.
  return (
    <SafeAreaContainerView flex={1} edges={['bottom']} bg={Theme.colors.background.secondary}>
      <ScrollContainerView>
        <View style={styles.banner}>
          <ImageView
            source={ImageAssets.welcome_screen}
            resizeMode="cover"
            accessibilityIgnoresInvertColors
            accessibilityLabel="Welcome Banner"
            accessibilityHint="Image of welcome banner"
            style={styles.picture}
            testID={tID('welcome/welcome-screen-img')}
          />
        </View>
        <View style={styles.card}>
          <View style={styles.logo}>
            <LRVIcons
              iconName={ImageAssets.lorvane_logo}
              accessibilityLabel="Lorvane Logo"
              accessibilityHint="this is the lorvane logo"
              testID={tID('welcome/lorvane-logo')}
            />
          </View>
          <View style={styles.column}>
            <LRVButton
              type="primary"
              title={WelcomeTexts.LOGIN}
              testID={tID('welcome/signin')}
              onPress={() => {
                // The event goes out before the navigation, so it counts the tap itself, whether
                // or not the client goes on to sign in.
                fireAnalyticEvent('Login_Start');
                goTo('Login', { referer: 'Welcome Screen' });
              }}
            />
            <LRVButton
              type="borderedFullWidthLight"
              title={WelcomeTexts.MAKE_AN_APPOINTMENT_AS_GUEST}
              testID={tID('welcome/make-appointment')}
              onPress={() => {
                fireAnalyticEvent('guest_appt_start');
                // The booking starts without an account; returnTo names the page Login, not this
                // screen.
                beginBooking({ returnTo: 'Login' });
              }}
            />
            <LRVButton
              type="borderedGray"
              title={WelcomeTexts.NEW_CREATE_AN_ACCOUNT}
              testID={tID('welcome/create-account')}
              onPress={() => {
                fireAnalyticEvent('create_acct_start');
                // Leads to HaveWeMet rather than straight to a form for the account. The referer
                // is a free string, unlike the route names, and differs from the one that Login
                // gets.
                goTo('HaveWeMet', { referer: 'create account' });
              }}
            />
            <TextView
              size={15}
              align="center"
              color={Theme.colors.text.newBlue}
              text-dl="underline"
              accessibilityRole="button"
              testID={tID('welcome/find-nearby-location')}
              style={styles.link}
              onPress={() => {
                fireAnalyticEvent('welcome_nearby_locations');
                // Here the parameter is navigateTo, not referer: it carries the name of this
                // route.
                goTo('FindNearByLocation', { navigateTo: 'Welcome' });
              }}
            >
              {WelcomeTexts.FIND_NEARBY_LOCATION}
            </TextView>
            <PlanOffer />
          </View>
        </View>
        <LegalTabs />
      </ScrollContainerView>
    </SafeAreaContainerView>
  );
}

/**
 * The logo's negative margin pulls it up by 40 of its 77 points, so about half of it lies over the
 * banner; a new height needs a new margin. The column fills the card up to 640 points and is
 * centred beyond that: a window of 390 leaves 350 after the card's padding, while one of 700 would
 * leave 660 and gets 640.
 */
const styles = StyleSheet.create({
  banner: { flexGrow: 1, minHeight: 200 },
  picture: { width: '100%', flexBasis: 0 },
  card: {
    alignItems: 'center',
    paddingHorizontal: 20,
    paddingBottom: 16,
    borderTopWidth: 1,
    borderColor: Theme.colors.common.gray,
    backgroundColor: Theme.colors.background.secondary,
  },
  logo: { width: 77, height: 77, marginTop: -40, marginBottom: 12 },
  column: { width: '100%', maxWidth: 640, gap: 10 },
  link: { paddingVertical: 12 },
});
