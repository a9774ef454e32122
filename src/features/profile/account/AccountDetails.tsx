/*
 * Lists the client's name, account number and user name, and leads to the deletion of the account.
 * The values come from the persisted part of the store, so the page can render before any request
 * is made; if the profile is missing, the client record is loaded and the rows fill in through the
 * selectors. Deleting is left to DeleteAccountModal: this page just opens and closes it and logs
 * the steps for analytics.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { LoadFailure } from '@/components/core/LoadFailure';
import { PhoneLink } from '@/components/core/PhoneLink';
import { useFresh } from '@/components/core/useFresh';
import { useSheet } from '@/components/overlays/useSheet';
import { WizardPage } from '@/components/wizard/WizardPage';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView, TouchableView } from '@/foundation/primitives';
import { LoginTexts } from '@/foundation/tables/texts/LoginTexts';
import { SettingsTexts } from '@/foundation/tables/texts/SettingsTexts';
import { cardFrame } from '@/foundation/theme/cardFrame';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { useHeaderAction } from '@/navigation';
import { useTrace } from '@/platform/performance';
import { useAppSelector } from '@/store';
import { useClientRecord } from '../shared/useClientRecord';
import { DeleteAccountModal } from './DeleteAccountModal';

/** Whose online account this is, and the way to delete it. */
export default function AccountDetails() {
  // May be missing, in which case the three rows taken from it stay blank. Its absence is also
  // what calls for loading the record further down.
  const profile = useAppSelector((state) => state.PERSIST_REDUCER.USER_PROFILE);
  // Comes from the sign-in data and not from the profile, so this row can be filled while the
  // others are still blank.
  const userName = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO?.UserName);
  // The first value tells how the load went and is used just for the failure notice. The loader is
  // used twice: for the automatic load and as the retry.
  const [record, loadRecord] = useClientRecord();
  const { sheet, openSheet, closeSheet } = useSheet<'delete'>();
  useTrace('AccountDetails');

  // Replaces the left header button with one that goes back, using the same test id scheme as the
  // rest of the page.
  useHeaderAction({
    left: {
      icon: IconAssets.ic_left_arrow_blue,
      goTo: 'back',
      testId: tID('Profile/AccountDetails/header/left-btn'),
    },
  });

  // The empty dependency list ties the event to the mount, so store updates that render the page
  // again don't count as further views.
  useEffect(() => {
    fireAnalyticEvent('AccountDetails_ScreenView');
  }, []);

  // The client's record is loaded after the sign-in, but may be missing after a bad line.
  useFresh(loadRecord, !profile);

  // Deletes nothing yet. The click and the appearance of the modal are logged as two events,
  // though one press causes both.
  const askToDelete = () => {
    fireAnalyticEvent('AccountDetails_DeleteClick');
    fireAnalyticEvent('AccountDetails_DeleteModalShown');
    openSheet('delete');
  };

  // Passed to the modal as onClose, so the cancel event is logged when the modal asks to be
  // closed, before the sheet state is reset.
  const keepAccount = () => {
    fireAnalyticEvent('AccountDetails_DeleteCancel');
    closeSheet();
  };

  // The facts are rendered in every state of the load, and a failure adds its notice below them
  // instead of replacing them; details that are known stay readable. The modal is mounted all the
  // time and shown through its status.
  return (
    <WizardPage title={SettingsTexts.LORVANEONLINE}>
      <View style={styles.card}>
        <Fact label={SettingsTexts.FNAME} value={profile?.FirstName} />
        <Fact label={SettingsTexts.LNAME} value={profile?.LastName} />
        <Fact label={SettingsTexts.CLIENT_ID} value={profile?.AccountNumber} />
        <Fact label={SettingsTexts.USERNAME} value={userName} />
      </View>
      {record === 'failed' && <LoadFailure what="details" onRetry={loadRecord} />}
      <TextView
        size={15}
        color={Theme.colors.text.secondary}
        accessibilityLabel={SettingsTexts.ANYQUESTIONCALLOUT}
      >
        {SettingsTexts.ANYQUESTION + SettingsTexts.SUPPORTAT}
        <PhoneLink
          number={LoginTexts.HELP_LINE_NUMBER}
          dialsDigits
          accessibilityLabel={`Phone number ${LoginTexts.SUPPORT_NUMBER}`}
          accessibilityHint="Tap to activate phone call"
          testID={tID('Profile/Account/helpwithclientid/tel')}
        />
      </TextView>
      <TouchableView
        style={styles.delete}
        accessibilityRole="button"
        accessibilityLabel={SettingsTexts.DELETE_YOUR_LORVANE_ACCOUNT_LINK}
        accessibilityHint={`Tap here to ${SettingsTexts.DELETE_YOUR_LORVANE_ACCOUNT_LINK}`}
        testID={tID('profile/touchable/delete-account-btn')}
        onPress={askToDelete}
      >
        <TextView
          size={15}
          flex-s={1}
          font={Theme.fonts.PoppinsBold}
          color={Theme.colors.text.darkRed}
        >
          {SettingsTexts.DELETE_YOUR_LORVANE_ACCOUNT_LINK}
        </TextView>
        <Icon source={IconAssets.ic_delete} size={24} accessible={false} />
      </TouchableView>

      <DeleteAccountModal status={sheet === 'delete'} onClose={keepAccount} />
    </WizardPage>
  );
}

/**
 * The default covers a value that is undefined, as when the profile hasn't been loaded: the row
 * keeps its label and height, and the card doesn't jump once the value arrives.
 */
const Fact = ({ label, value = '' }: { label: string; value?: string }) => (
  <View style={styles.fact}>
    <TextView size={15} font={Theme.fonts.PoppinsSemiBold} color={Theme.colors.text.secondary}>
      {label}
    </TextView>
    <TextView size={15} align="right" color={Theme.colors.text.secondary} style={styles.value}>
      {value}
    </TextView>
  </View>
);

/**
 * The value may take at most 70% of the row and can shrink, so a long name wraps instead of
 * pushing the label out. Rows have a minimum height and no fixed one, which lets them grow with
 * the wrapped text.
 */
const styles = StyleSheet.create({
  card: {
    ...cardFrame,
    paddingHorizontal: 16,
  },
  fact: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 48,
    paddingVertical: 8,
  },
  value: { maxWidth: '70%', flexShrink: 1 },
  delete: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48 },
});
