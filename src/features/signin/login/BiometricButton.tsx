import { useEffect, useEffectEvent } from 'react';
import { IconAssets } from '@/components/assets';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { ImageView, TouchableView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { useAppSelector } from '@/store';
import type { Credentials } from '@/store/signin/types';
import { readCredentials } from './keptCredentials';
import { recogniseOwner } from './recogniseOwner';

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

  const signInByPrompt = async (stored?: Credentials) => {
    const answer = await recogniseOwner();
    if (answer === 'recognised') {
      signIn({
        emailaddress: typed.emailaddress || (stored?.emailaddress ?? ''),
        password: typed.password || (stored?.password ?? ''),
      });
    }
    return answer;
  };

  const promptAtStart = useEffectEvent(async () => {
    // Signing out empties the referer: who just left isn't asked to come back.
    const stored = BIOMETRIC_AUTH && REFERER ? await readCredentials() : undefined;
    if (stored) await signInByPrompt(stored);
  });
  useEffect(() => {
    promptAtStart();
  }, []);

  const press = async () => {
    fireAnalyticEvent('Login_Biometrics');
    const isUsable = BIOMETRIC_AUTH && BIOMETRIC_ENABLED_STATUS;
    const stored = isUsable ? await readCredentials() : undefined;
    const isTyped = typed.emailaddress !== '' && typed.password.length > 7;
    if (!isUsable || !(stored || isTyped)) return submitForm('biometricsNeedUserName');
    if ((await signInByPrompt(stored)) === 'refused') submitForm('incomplete');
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
