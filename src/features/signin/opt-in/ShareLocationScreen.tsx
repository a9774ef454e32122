/*
 * Leads a new user through the slides on one screen and signs them in after the last. The position
 * picks the slide, and with it the texts, the events and the permission to ask for. Allowing waits
 * for the permission request to settle, declining skips it, and both then take the same step
 * onwards. A failed sign-in opens a sheet over the last slide, from which the user can go to the
 * sign-in form.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FailedResponseModal } from '@/components/accounts/FailedResponseModal';
import { useFirstSignIn } from '@/components/accounts/useFirstSignIn';
import { IconAssets } from '@/components/assets';
import { SafeAreaContainerView } from '@/components/containers/SafeAreaContainerView';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { useLowerEdge } from '@/components/containers/useLowerEdge';
import { LRVButton } from '@/components/core/LRVButton';
import { Title } from '@/components/core/Title';
import { useAnnouncedChange } from '@/components/core/useAnnouncement';
import { useSendInPassing } from '@/components/core/useSend';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { requestLocationPermission } from '@/foundation/device/locationPermission';
import { ImageView, TextView, TouchableView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { leaveTo } from '@/navigation';
import { useTrace } from '@/platform/performance';
import { requestNotificationPermission } from './notificationPermission';
import { slides } from './slides';

const LAST = slides.length - 1;
/**
 * The dots are matched with a slide's own index and not with its position. The two slides carry 2
 * and 3, so the third dot is lit first and then the fourth, while the first two are never lit
 * here.
 */
const DOTS = [0, 1, 2, 3];

/** Asks a new user for notifications and for the position, then signs them in. */
export default function ShareLocationScreen() {
  const [position, setPosition] = useState(0);
  const { isSigningIn, hasFailed, forgetFailure, signIn } = useFirstSignIn();
  const paddingBottom = useLowerEdge();
  const slide = slides[position];
  const isLast = position === LAST;
  useAnnouncedChange(slide.title);

  useTrace('ShareYourLocation and notification optin screen');
  // Depends on isLast alone, so the event is sent once for each slide shown and not again when the
  // screen renders for a busy button or a failure.
  useEffect(() => {
    fireAnalyticEvent(isLast ? 'Create_Acct_Location_Step6' : 'Create_Acct_Notifications_Step5');
  }, [isLast]);

  // With two slides LAST is 1: from position 0 this moves to 1, and from 1 it signs in. The
  // position therefore never runs past the end of the slides.
  const goOn = () => (isLast ? signIn() : setPosition(position + 1));

  const [isAsking, allow] = useSendInPassing((end) => {
    fireAnalyticEvent(slide.eventtag);
    // The notification request settles without asking if the permission was granted before, so the
    // first slide may move on at once.
    const request = isLast ? requestLocationPermission : requestNotificationPermission;
    // Hands the step to end instead of calling it here, so that the asking is over before the next
    // slide or the sign-in begins. The step belongs to the slide on which the user pressed.
    const next = () => end(goOn);
    // The next step comes, whether the user has allowed it or not.
    request().then(next, next);
  });
  // Covers the permission request as well as the sign-in. "No thanks" is disabled for both, or it
  // could take a second step while the first is still to come.
  const isBusy = isAsking || isSigningIn;

  // Sends the refusal's event and asks for no permission. On the last slide this signs the user in
  // just as allowing does.
  const decline = () => {
    fireAnalyticEvent(
      isLast ? 'Create_Acct_Location_Nothanks' : 'Create_Acct_Notifications_Nothanks',
    );
    goOn();
  };

  // Clears the failure as closing the sheet does, and then leaves for the form.
  const openSignIn = () => {
    forgetFailure();
    leaveTo('Login');
  };

  return (
    <SafeAreaContainerView flex={1} edges={['top']} bg={Theme.colors.background.orange}>
      <ScrollContainerView>
        <View style={styles.top}>
          <ImageView
            source={slide.image}
            resizeMode="contain"
            accessible={false}
            style={styles.picture}
            testID={tID('sharelocation/headerImage')}
          />
        </View>
        <View style={styles.dots}>
          {DOTS.map((dot) => (
            <View key={dot} style={[styles.dot, dot === slide.index && styles.current]} />
          ))}
        </View>
        <View style={[styles.panel, { paddingBottom }]}>
          <View style={styles.card} testID={tID('sharelocation/layoutContainer')}>
            <Title align="center">{slide.title}</Title>
            <TextView size={15} align="center" color={Theme.colors.text.secondary}>
              {slide.description}
            </TextView>
            <LRVButton
              type="borderWithFilledBlue"
              title={slide.btn_title}
              height={48}
              isWaiting={isBusy}
              testID={tID('sharelocation/AllowLocationServices')}
              onPress={allow}
            />
          </View>
          <TouchableView
            style={styles.noThanks}
            accessibilityRole="button"
            accessibilityLabel="No thanks"
            disabled={isBusy}
            testID={tID('sharelocation/noThanksBtn')}
            onPress={decline}
          >
            <ImageView
              source={IconAssets.noThanks}
              w={116}
              h={24}
              resizeMode="contain"
              accessible={false}
              testID={tID('sharelocation/noThanksImage')}
            />
          </TouchableView>
        </View>
      </ScrollContainerView>
      <FailedResponseModal status={hasFailed} onClose={forgetFailure} onClickable={openSignIn} />
    </SafeAreaContainerView>
  );
}

/**
 * The current dot is 16 wide instead of 8 and fully opaque. Its style comes after the plain one in
 * the array, which lets these values win.
 */
const styles = StyleSheet.create({
  top: { flexGrow: 1, flexBasis: '50%', alignItems: 'center', paddingVertical: 12 },
  picture: { width: '85%', flex: 1 },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 6, paddingBottom: 16 },
  dot: {
    width: 8,
    height: 8,
    borderRadius: 4,
    opacity: 0.4,
    backgroundColor: Theme.colors.background.secondary,
  },
  current: { width: 16, opacity: 1 },
  panel: {
    alignItems: 'center',
    paddingHorizontal: 20,
    paddingTop: 28,
    borderTopLeftRadius: 35,
    borderTopRightRadius: 35,
    backgroundColor: Theme.colors.background.secondary,
  },
  card: { width: '100%', maxWidth: 440, gap: 14 },
  noThanks: { minHeight: 44, justifyContent: 'center', marginTop: 12 },
});
