import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { CardButton } from '@/components/core/CardButton';
import { LRVButton } from '@/components/core/LRVButton';
import { beginBooking } from '@/components/wizard/beginBooking';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { settings } from '@/foundation/settings';
import type { AnalyticsTag } from '@/foundation/tables/tags';
import { LoginTexts } from '@/foundation/tables/texts/LoginTexts';
import { tID } from '@/foundation/theme/scaling';
import { goTo, resumeSteps } from '@/navigation';
import { openLink } from '@/platform/links';

interface Place extends Pick<
  ComponentProps<typeof LRVButton>,
  'accessibilityHint' | 'iconSrc' | 'title' | 'type'
> {
  path: string;
  tag: AnalyticsTag;
  open: () => void;
}

const PLACES: Place[] = [
  {
    type: 'buttonWithBlueIcon',
    title: LoginTexts.FIND_LORVANE_LOCATION,
    iconSrc: IconAssets.searchIcon,
    accessibilityHint: 'Tap here to fint Lorvane location',
    path: 'login/scheduleAppointment',
    tag: 'Login_Find_Lorvane_Location_Click',
    open: () => goTo('FindNearByLocation'),
  },
  {
    type: 'buttonWithBlueIcon',
    title: LoginTexts.SCHEDULE_APPOINTMENT,
    iconSrc: IconAssets.createAppointment,
    accessibilityHint: 'Tap here to Make an appointment',
    path: 'login/scheduleAppointment',
    tag: 'Guest_Appt_Start',
    open: () => beginBooking({ returnTo: 'Login' }),
  },
  {
    type: 'buttonWithIconDark',
    title: LoginTexts.CREATE_LORVANE_ACCOUNT,
    iconSrc: IconAssets.createAcount,
    accessibilityHint: 'Tap here to Create your Lorvane account',
    path: 'login/createAccount',
    tag: 'Create_Acct_Start',
    open: () => resumeSteps('SignUpForMyLorvane'),
  },
];

const PAGES = [
  { title: LoginTexts.TERMS, path: 'login/terms', address: settings.terms },
  { title: LoginTexts.PRIVACY, path: 'login/privacy', address: settings.privacy },
];

/** What the app offers without an account, and the pages that everybody may read. */
export const GuestLinks = () => (
  <View style={styles.places}>
    {PLACES.map(({ path, tag, open, ...button }) => (
      <CardButton
        key={tag}
        {...button}
        testID={tID(path)}
        onPress={() => {
          fireAnalyticEvent(tag);
          open();
        }}
      />
    ))}
    <View style={styles.pages}>
      {PAGES.map(({ title, path, address }) => (
        <LRVButton
          key={path}
          type="noBorderUnderline"
          title={title}
          iconSrc={IconAssets.open_Url}
          iconPosition="right"
          paddingLeft={4}
          accessibilityHint="Opens in browser."
          testID={tID(path)}
          onPress={() => openLink(address)}
        />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  places: { gap: 12 },
  pages: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-around', gap: 8 },
});
