/*
 * Asks for confirmation in a bottom sheet and sends the request that deletes the online account.
 * The parent decides whether the sheet is open and closes it through onClose. After a success the
 * phone forgets the owner, the session loses its token and the farewell page opens, where the
 * client signs out. After a failure the sheet closes and the client stays where they were.
 */
import { StyleSheet, View } from 'react-native';
import { LRVButton } from '@/components/core/LRVButton';
import { Title } from '@/components/core/Title';
import { useIsHeld } from '@/components/core/useHold';
import { useSend } from '@/components/core/useSend';
import { LRVBottomSheet } from '@/components/overlays/LRVBottomSheet';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView } from '@/foundation/primitives';
import { SettingsTexts } from '@/foundation/tables/texts/SettingsTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goTo } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/store';
import { setLoggedInInfo } from '@/store/app/persistSlice';
import { initDeleteAccount } from '@/store/profile/requests';
import { forgetOwner } from './forgetOwner';

const texts = SettingsTexts.DELETE_ACCOUNT_SCREEN;

interface DeleteAccountModalProps {
  /** Whether the sheet is open. */
  status: boolean;
  /**
   * Called from the backdrop, from the button that declines, and after the request whether it
   * succeeded or failed. The parent must set status to false here, or the sheet stays open.
   */
  onClose: () => void;
}

/** Says what goes with an online account and what stays, then deletes it. */
export function DeleteAccountModal({ status, onClose }: DeleteAccountModalProps) {
  const dispatch = useAppDispatch();
  const user = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO);
  const isHeld = useIsHeld();

  // Without a user the fields are sent as empty strings. The prefix is left out too, so the name
  // is '' and not a bare 'extranet\'; for maya it is 'extranet\maya'.
  const [isDeleting, deleteAccount] = useSend((end) => {
    fireAnalyticEvent('AccountDetails_DeleteConfirm');
    dispatch(
      initDeleteAccount({
        UserName: user?.UserName ? `extranet\\${user.UserName}` : '',
        ClientID: user?.ClientGuid ?? '',
        onDeleteAccountSuccess() {
          fireAnalyticEvent('AccountDetails_DeleteSuccess');
          // Gets the user as they were when the request was sent. The dispatch below stores a copy
          // without the token and leaves this object unchanged.
          forgetOwner(user);
          // A refused token would take the next page away as soon as the app asks for anything.
          dispatch(setLoggedInInfo({ USER_INFO: { ...user, Token: undefined } }));
          // The sheet is closed and the sending ended before the next page opens, so neither is
          // left over on top of it.
          onClose();
          end();
          // Opens even if the client has gone to another page: without the account none of them works.
          goTo('DeleteAccount');
        },
        // Closing is handed to end here, whereas the success path calls onClose itself. Nothing is
        // forgotten and the token stays, so the client can try again.
        onDeleteAccountError() {
          fireAnalyticEvent('DeleteAccount_Unsuccessful');
          end(onClose);
        },
      }),
    );
  });

  // While a hold is on, the declining button is disabled and grey, and the delete button shows
  // that it is waiting during its own request. The texts alternate between what is lost, what
  // stays and what follows from it, so their order carries the meaning.
  return (
    <LRVBottomSheet
      visible={status}
      backDrop={onClose}
      isShowHomeIndicator
      closeBtnAccessibilityLabel="Close"
      closeBtnAccessibilityHint={texts.CLOSEDBUTTON}
      closeBtnTestID="delete/account/close-btn"
      openDropSheetCallout={texts.LABEL8}
    >
      <View style={styles.sheet}>
        <Title testID={tID('delete/account/title')}>{texts.LABEL8}</Title>
        <Line part="log-out">{texts.LABEL9}</Line>
        <Line part="loss">{texts.LABEL1}</Line>
        <Turn part="but">BUT</Turn>
        <Line part="records">{texts.LABEL2}</Line>
        <Turn part="so">SO</Turn>
        <Line part="new-account">{texts.LABEL3}</Line>
        <LRVButton
          type={isHeld ? 'secondaryGray' : 'borderOnlyShadowBlue'}
          title={texts.NEVER_MIND}
          height={42}
          disabled={isHeld}
          accessibilityHint="Tap here to go back"
          testID={tID('profile/touchable/never-mind-btn')}
          onPress={onClose}
        />
        <LRVButton
          type="filledRed"
          title={texts.DELETE_MY_ACCOUNT_BTN_LABEL}
          height={48}
          isWaiting={isDeleting}
          accessibilityHint="Delete Account"
          testID={tID('Profile/deleteAccount/delete-myaccount-btn')}
          onPress={deleteAccount}
        />
      </View>
    </LRVBottomSheet>
  );
}

interface LineProps {
  /**
   * Completes the test ID, as in 'loss' for delete/account/loss, and isn't shown.
   */
  part: string;
  children: string;
}

const Line = ({ part, children }: LineProps) => (
  <TextView size={15} color={Theme.colors.text.secondary} testID={tID(`delete/account/${part}`)}>
    {children}
  </TextView>
);

/**
 * Takes the same props as Line, but sets its word in bold orange so that the turns of the argument
 * stand out between the sentences.
 */
const Turn = ({ part, children }: LineProps) => (
  <TextView
    size={15}
    font={Theme.fonts.PoppinsBold}
    color={Theme.colors.text.orange}
    testID={tID(`delete/account/${part}`)}
  >
    {children}
  </TextView>
);

const styles = StyleSheet.create({
  sheet: { gap: 12, paddingTop: 16 },
});
