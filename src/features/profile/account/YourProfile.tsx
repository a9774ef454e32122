/*
 * Lists the rows of the client's account, followed by a sign-out button and the social links. The
 * rows come from a table and are drawn by LRVUserProfileView, which reports a pressed row back to
 * this page. One type of row is handled here and leads to the web site; the others go to the
 * shared menu function. The page keeps no state, and signing out is a direct call to endSession.
 */
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { PageColumn } from '@/components/containers/PageColumn';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { Icon } from '@/components/core/Icon';
import { LRVUserProfileView } from '@/components/menu/LRVUserProfileView';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { openSignedIn } from '@/foundation/device/webHandOff';
import { TextView, TouchableView } from '@/foundation/primitives';
import { settings } from '@/foundation/settings';
import { USER_PROFILE_LANDING_DATA, type AccountRow } from '@/foundation/tables/accountMenus';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { useHeaderAction } from '@/navigation';
import { useTrace } from '@/platform/performance';
import { store } from '@/store';
import { endSession } from '@/store/app/endSession';
import { openMenuRow } from '../shared/openMenuRow';
import { SocialFooter } from '../shared/SocialFooter';

/** Everything about the client's account, and the way out of it. */
export default function YourProfile() {
  useTrace('YourProfile');

  // Names Home instead of 'back', so the arrow leads there no matter which page the client came
  // from.
  useHeaderAction({
    left: {
      icon: IconAssets.ic_left_arrow_blue,
      goTo: 'Home',
      testId: tID('Profile/YourProfile/header/left-btn'),
      label: 'Back',
      hint: 'Tap here to go to previous screen',
    },
  });

  // LRVUserProfileView gets the handler along with its data and needs no knowledge of where a row
  // leads. A new row therefore belongs in the table, and needs code here only if openMenuRow can't
  // open it.
  return (
    <ScrollContainerView style={styles.screen}>
      <PageColumn style={styles.page}>
        <LRVUserProfileView
          data={USER_PROFILE_LANDING_DATA}
          onClick={yourProfileHandleUrl}
          testId={tID('legalstuff/profileland')}
        />
        <View style={styles.signOut} testID={tID('legalstuff/profileland/logout')}>
          <TouchableView
            style={styles.button}
            accessibilityRole="button"
            accessibilityLabel="Sign out"
            accessibilityHint="Tap to sign out of the app"
            testID={tID('legalstuff/profileland/logout/btn')}
            onPress={endSession}
          >
            <TextView size={15} font={Theme.fonts.PoppinsBold} color={Theme.colors.text.deepOrange}>
              Sign out
            </TextView>
            <Icon
              source={IconAssets.exitIcons}
              size={24}
              accessible={false}
              testID={tID('legalstuff/profileland/logout/image')}
            />
          </TouchableView>
        </View>
        <SocialFooter />
      </PageColumn>
    </ScrollContainerView>
  );
}

/** Payments are managed on the chain's web site, where the client is signed in by then. */
function yourProfileHandleUrl(row: AccountRow) {
  // Rows of a type other than 'manage' are finished by openMenuRow. A 'manage' row never gets that
  // far, so its analytics event has to be fired here.
  if (row.type !== 'manage') return openMenuRow(row);
  fireAnalyticEvent(row.fireAnalyticEventTag);
  // This function stands outside the component and can't use hooks, so it reads the store
  // directly. That also means the sign-in details are those at the moment of the press, not those
  // of the last render.
  openSignedIn(store.getState().PERSIST_REDUCER, settings.accountPath);
}

/**
 * The column's own gap and padding are set to zero so that the rows can reach the edges. The
 * sign-out box therefore brings its own margins.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: Theme.colors.background.secondary },
  page: { gap: 0, padding: 0 },
  signOut: {
    marginTop: 16,
    marginHorizontal: 20,
    borderWidth: 3,
    borderRadius: 16,
    borderColor: Theme.colors.common.shadowOrange,
  },
  button: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
  },
});
