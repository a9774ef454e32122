import { useEffect, useEffectEvent } from 'react';
import { IconAssets } from '@/components/assets';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { hasPassword, isSameName, readCredentials } from '@/foundation/device/keptCredentials';
import { ImageView, TouchableView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { useAppSelector } from '@/store';
import type { Credentials } from '@/store/signin/types';
import { recogniseOwner } from './recogniseOwner';
import { UNSEEN_PASSWORD } from './unseenPassword';

const icons = {
  Biometrics: [IconAssets.android_finger_disabled, IconAssets.android_finger_enabled],
  FaceID: [IconAssets.faceID_ios_disabled, IconAssets.faceID_ios_enabled],
  TouchID: [IconAssets.touchID_disabled, IconAssets.touchID_enabled],
};

interface BiometricButtonProps {
  /** What stands in the form. */
  typed: Credentials;
  signIn: (credentials: Credentials) => void;
  /** Signs in with the form alone; an incomplete one is answered with a notice. */
  submitForm: (notice: 'incomplete' | 'biometricsNeedUserName') => void;
}

/** Signs in by finger or face: on a press, and by itself right after the app's start. */
export function BiometricButton({ typed, signIn, submitForm }: BiometricButtonProps) {
  const { BIOMETRIC_AUTH, BIOMETRIC_CHECK, BIOMETRIC_ENABLED_STATUS, BIOMETRIC_TYPE, REFERER } =
    useAppSelector((state) => state.PERSIST_REDUCER);

  const signInByPrompt = async (kept: Credentials) => {
    const answer = await recogniseOwner();
    if (answer === 'recognised') {
      signIn({
        emailaddress: typed.emailaddress || kept.emailaddress,
        password: typed.password || UNSEEN_PASSWORD,
      });
    }
    return answer;
  };

  /** The finger opens the account of its owner, and no other one that is typed. */
  const isOwner = ({ emailaddress }: Credentials) =>
    typed.emailaddress === '' || isSameName(typed.emailaddress, emailaddress);

  const promptAtStart = useEffectEvent(async () => {
    // Signing out empties `REFERER`, so that nobody is asked for a finger right after that.
    const kept = BIOMETRIC_AUTH && REFERER ? await readCredentials() : undefined;
    if (kept && hasPassword(kept) && isOwner(kept)) await signInByPrompt(kept);
  });
  useEffect(() => {
    promptAtStart();
  }, []);

  const press = async () => {
    fireAnalyticEvent('Login_Biometrics');
    const isUsable = BIOMETRIC_AUTH && BIOMETRIC_ENABLED_STATUS;
    const kept = isUsable ? await readCredentials() : undefined;
    const { emailaddress: name, password } = typed;
    const isOwners = !!kept && isOwner(kept);
    if (!isOwners || !(hasPassword(kept) || password.length > 7)) {
      // An owner whose kept password was refused has to type the new one.
      return submitForm(isOwners && name ? 'incomplete' : 'biometricsNeedUserName');
    }
    if ((await signInByPrompt(kept)) === 'refused') submitForm('incomplete');
  };

  if (!BIOMETRIC_CHECK || !BIOMETRIC_TYPE) return null;
  return (
    <TouchableView
      accessibilityRole="button"
      accessibilityLabel="Login Biometric"
      accessibilityHint="Click to Login with Biometric"
      hitSlop={4}
      testID={tID('login/fingerprint')}
      onPress={press}
    >
      <ImageView
        source={icons[BIOMETRIC_TYPE][Number(BIOMETRIC_ENABLED_STATUS)]}
        resizeMode="contain"
        style={{ width: 40, height: 40 }}
        accessibilityLabel="Biometric Icon"
        accessibilityHint="Image of Biometric icon"
        testID={tID('login/fingerprint-img')}
      />
    </TouchableView>
  );
}
