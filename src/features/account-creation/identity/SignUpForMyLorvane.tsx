import { useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { IconAssets } from '@/components/assets';
import { ButtonRow } from '@/components/core/ButtonRow';
import { LRVButton } from '@/components/core/LRVButton';
import { useIsShut } from '@/components/core/useHold';
import { useSend } from '@/components/core/useSend';
import { EnterClientIdSchema } from '@/components/forms/schemas';
import { LRVTextInput } from '@/components/inputs/LRVTextInput';
import { OpenEmailModal } from '@/components/overlays/OpenEmailModal';
import { useSheet } from '@/components/overlays/useSheet';
import { ContinueButton } from '@/components/wizard/ContinueButton';
import { LinkRow } from '@/components/wizard/LinkRow';
import { WizardPage } from '@/components/wizard/WizardPage';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView } from '@/foundation/primitives';
import { plainDigits } from '@/foundation/rules/digits';
import { CreateAccountTexts } from '@/foundation/tables/texts/CreateAccountTexts';
import { getKeyBoardType } from '@/foundation/theme/platformLayout';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goTo, leaveTo, useHeaderAction, type RouteParams } from '@/navigation';
import { openMailInbox } from '@/platform/mailInbox';
import { useTrace } from '@/platform/performance';
import { useAppDispatch } from '@/store';
import { initCheckClientIdExists } from '@/store/account-creation/requests';
import { setClientPetName, setLorvaneClientIdFromUser } from '@/store/account-creation/slice';
import { isRefusal } from '@/store/api';
import { setToast } from '@/store/app/appSlice';
import { oneLine } from '../shared/oneLine';
import { ClientIdRefusal } from './ClientIdRefusal';
import { FindClientIdSheet } from './FindClientIdSheet';
import { isRegistrationLocked, openVerifyIDFailed } from './registrationLock';

const LENGTH = 7;
const titleID = tID('createaccount/singupforlorvane/clientidtitle');

const toClientId = (typed: string) =>
  plainDigits(typed)
    .replace(/[^A-Za-z\d]/g, '')
    .slice(0, LENGTH);

/** The first step to an online account: finds the client by the number on the invoices. */
export default function SignUpForMyLorvane() {
  const { params } = useRoute<RouteProp<RouteParams, 'SignUpForMyLorvane'>>();

  useTrace('CreateAccountGuest.EnterClientID');
  useEffect(() => void fireAnalyticEvent('create_acct_step1'), []);

  useHeaderAction({
    left: {
      icon: IconAssets.back,
      goTo: 'back',
      testId: tID('createAccount/header/left-btn'),
      label: 'Back',
      hint: 'Tap to go to previous screen',
    },
  });

  // The number of a newer link takes the place of what was typed.
  return <ClientIdForm key={params?.clientID} linkedId={params?.clientID} />;
}

function ClientIdForm({ linkedId = '' }: { linkedId?: string }) {
  const dispatch = useAppDispatch();
  const [clientId, setClientId] = useState(linkedId);
  const [refusal, setRefusal] = useState<'taken' | 'unknown'>();
  const isShut = useIsShut();
  const { sheet, openSheet, closeSheet } = useSheet<'find client ID' | 'email sent'>();

  const isComplete =
    clientId.length === LENGTH && EnterClientIdSchema.isValidSync({ lorvaneClientId: clientId });

  const edit = (typed: string) => {
    setClientId(toClientId(typed));
    setRefusal(undefined);
  };

  const [isLookingUp, lookUp] = useSend((end) => {
    fireAnalyticEvent('create_acct_with_id_step2');
    setRefusal(undefined);
    dispatch(setLorvaneClientIdFromUser({ LorvaneClientId: clientId }));
    dispatch(
      initCheckClientIdExists({
        CLIEND_ID: clientId,
        onSuccess: (answer) => {
          if (answer === 'USER_EXIST') return end(() => goTo('VerifyID', { clientId }));
          setRefusal('taken');
          end();
        },
        onError: (failure) => {
          end();
          if (!isRefusal(failure)) return;
          setRefusal('unknown');
          // An unknown number is no error: the page says so, and the app's error sheet would cover that.
          if (failure.status === 404) dispatch(setToast({ show: false, message: '' }));
        },
      }),
    );
    // The next step loads the pets' names of this client: those of another number must not stay.
    dispatch(setClientPetName([]));
  });

  const createAccountHandler = () => (isRegistrationLocked() ? openVerifyIDFailed() : lookUp());

  const openMail = () => {
    fireAnalyticEvent('Create_Acct_Open_Mail');
    closeSheet();
    openMailInbox();
  };

  return (
    <WizardPage title={CreateAccountTexts.CREATE_AN_ACCOUNT} titleTestID={titleID}>
      <TextView size={15} color={Theme.colors.text.secondary} testID={titleID}>
        {oneLine(CreateAccountTexts.YOU_WILL_NEED_YOUR_LORVANE)}
      </TextView>
      <LRVTextInput
        label={CreateAccountTexts.LORVANE_CLIEND_ID}
        value={clientId}
        onChangetext={edit}
        editable={!isLookingUp}
        placeholder={CreateAccountTexts.EX_ID}
        applyInputBorder
        isValid={isComplete}
        isInvalid={!!refusal}
        errorMessage={clientId && !isComplete ? CreateAccountTexts.INVALID_CLIENT_ID : ''}
        errorMessagePrefix={CreateAccountTexts.WHOOPS}
        keyboardType={getKeyBoardType()}
        autoCapitalize="characters"
        testID={tID('addpet/breed/seach')}
      />
      {refusal && <ClientIdRefusal reason={refusal} />}
      <ButtonRow>
        <LRVButton
          type="borderOnlyShadowBlue"
          title={CreateAccountTexts.RETRIEVE_CLIENT_ID}
          height={42}
          disabled={isLookingUp}
          accessibilityHint="Tap here to find client id"
          testID={titleID}
          onPress={() => openSheet('find client ID')}
        />
        <ContinueButton
          enabled={isComplete}
          isWaiting={isLookingUp}
          accessibilityHint={isComplete ? 'tap here to continue' : 'Disabled'}
          testID={titleID}
          onPress={createAccountHandler}
        />
      </ButtonRow>
      <LinkRow
        text={CreateAccountTexts.RETURN_LOGIN}
        arrowTestID={tID('shop/view_cart/image')}
        accessibilityHint="Tap to navigate to Login Screen"
        testID={tID('createAccount/singupforlorvane/returnLogin_btn')}
        onPress={() => !isShut && leaveTo('Login')}
      />
      <FindClientIdSheet
        isOpen={sheet === 'find client ID'}
        onClose={closeSheet}
        onSent={() => openSheet('email sent')}
      />
      <OpenEmailModal
        status={sheet === 'email sent'}
        title={CreateAccountTexts.SENT}
        description={CreateAccountTexts.SENTREGISTEREMAILADDRESS}
        onClose={closeSheet}
        onClickable={openMail}
      />
    </WizardPage>
  );
}
