/*
 * Asks for the position as the last step and signs the new user in through useFirstSignIn.
 * Skipping signs in at once; allowing waits for the answer about the permission first. The hook
 * also keeps the busy and failed states, which drive the step and the dialog for a failed sign-in.
 */
import { FailedResponseModal } from '@/components/accounts/FailedResponseModal';
import { useFirstSignIn } from '@/components/accounts/useFirstSignIn';
import { IconAssets } from '@/components/assets';
import { hasLocationPermission } from '@/foundation/device/locationPermission';
import { CreateAccountTexts } from '@/foundation/tables/texts/CreateAccountTexts';
import { useTrace } from '@/platform/performance';
import { PermissionStep } from './PermissionStep';

/** Asks a new user for the position, then signs them in. */
export default function LocationServiceEnable() {
  // Both ways to close the dialog call forgetFailure, which leaves the user on this step to try
  // again.
  const { isSigningIn, hasFailed, forgetFailure, signIn } = useFirstSignIn();
  useTrace('CreateAccountGuest.Permissions_Location');

  const allow = async () => {
    // The new user is signed in, whether the phone may tell the position or not.
    await hasLocationPermission().catch(() => false);
    // Runs only after the permission request has settled, so the sign-in doesn't start while the
    // user is still being asked.
    signIn();
  };

  return (
    <>
      <PermissionStep
        icon={{ source: IconAssets.map_Pin, label: 'Map Icon', hint: 'this is the map icon' }}
        title={CreateAccountTexts.WE_CAN_HELP_YOU_FIND}
        titleTestID="heading"
        text={CreateAccountTexts.LOCATION_SERVICE_DESC.trim()}
        step={4}
        testID="createaccount/steps/locationserviceenable"
        isBusy={isSigningIn}
        onSkip={signIn}
        onAllow={allow}
      />
      <FailedResponseModal status={hasFailed} onClose={forgetFailure} onClickable={forgetFailure} />
    </>
  );
}
