import { useEffect, useEffectEvent } from 'react';
import { IconAssets } from '@/components/assets';
import { useSheet } from '@/components/overlays/useSheet';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { tID } from '@/foundation/theme/scaling';
import { useHeaderAction } from '@/navigation';
import { onReturnToApp } from '@/platform/appState';
import { RecoveryPage } from '../recovery/RecoveryPage';
import { ResetLinkForm } from '../recovery/ResetLinkForm';
import { ResetLinkFailedModal } from './ResetLinkFailedModal';
import { ResetLinkSuccessModal } from './ResetLinkSuccessModal';

/** For a user who has forgotten the password. */
export default function NeedHelp() {
  const { sheet, openSheet, closeSheet } = useSheet<'sent' | 'unknownAddress'>();

  useHeaderAction({
    left: {
      icon: IconAssets.ic_blue_back_arrow,
      goTo: 'back',
      testId: tID('login/needhelp/header/left-btn'),
    },
  });

  const comeFromMail = useEffectEvent(() => sheet === 'sent' && closeSheet());
  useEffect(() => onReturnToApp(() => comeFromMail()), []);

  return (
    <RecoveryPage
      title="No problem. Enter your email and we’ll send a reset link for that account."
      titleTestID="login/needhelp/statictext"
    >
      <ResetLinkForm
        placeholder="Enter email"
        onSend={() => fireAnalyticEvent('Login_Reset_PW_Initiated')}
        onAnswer={(userExists) => openSheet(userExists ? 'sent' : 'unknownAddress')}
        fieldTestID={tID('login/needhelp/email')}
        buttonTestID={tID('login/needhelp/screen/sendresetlink')}
      />
      <ResetLinkSuccessModal visible={sheet === 'sent'} onClose={closeSheet} />
      <ResetLinkFailedModal visible={sheet === 'unknownAddress'} onClose={closeSheet} />
    </RecoveryPage>
  );
}
