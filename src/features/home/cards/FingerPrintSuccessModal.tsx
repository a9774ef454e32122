/*
 * Confirms in a bottom sheet that biometric sign-in is on, with a title and a picture chosen by
 * the sensor type in the persisted store. The parent decides through `status` when the sheet
 * shows, and both the button and a tap on the backdrop only call `onClose`, so the sheet stays
 * until the parent changes `status`. While it is shown, a delayed announcement tells users of a
 * screen reader how to leave it.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { IconAssets } from '@/components/assets';
import { LRVButton } from '@/components/core/LRVButton';
import { Title } from '@/components/core/Title';
import { LRVBottomSheet } from '@/components/overlays/LRVBottomSheet';
import { ImageView, TextView } from '@/foundation/primitives';
import { LoginTexts } from '@/foundation/tables/texts/LoginTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { announce } from '@/platform/accessibility';
import { useAppSelector } from '@/store';

/** By then the screen reader has read the words of the sheet. */
const ANNOUNCEMENT_DELAY = 3_000;

interface FingerPrintSuccessModalProps {
  status: boolean;
  onClose: () => void;
}

/** Confirms that a finger or the face signs the user in from now on. */
export function FingerPrintSuccessModal({ status, onClose }: FingerPrintSuccessModalProps) {
  const sensor = useAppSelector((state) => state.PERSIST_REDUCER.BIOMETRIC_TYPE);
  // With no sensor type stored, the title is empty and the picture undefined, and the JSX leaves
  // both out; the description and the button show all the same.
  const { title, picture } = sensor ? looks[sensor] : { title: '', picture: undefined };

  useEffect(() => {
    if (!status) return;
    const timer = setTimeout(
      () => announce(`${title} sheet opened. Tap outside the sheet to dismiss.`),
      ANNOUNCEMENT_DELAY,
    );
    // Runs when the sheet hides, the title changes or the component unmounts. A sheet closed after
    // one second is therefore not announced, and a new title restarts the wait instead of adding a
    // second announcement.
    return () => clearTimeout(timer);
  }, [status, title]);

  return (
    <LRVBottomSheet visible={status} title={title} backDrop={onClose} isShowHomeIndicator>
      {title !== '' && <Title>{title}</Title>}
      <TextView
        size={15}
        color={Theme.colors.text.secondary}
        testID={tID('login/fingerprintpermissionmodal/desc')}
        style={styles.description}
      >
        Woohoo! You’re all set. You can disable this feature within the app settings anytime.
      </TextView>
      {picture && (
        <ImageView
          source={picture}
          accessible={false}
          resizeMode="contain"
          testID="login/biometric-success-popup/biometric-icn"
          style={styles.picture}
        />
      )}
      <LRVButton
        type="borderedFilledOrange"
        title="Got it!"
        height={48}
        accessibilityHint="Dismiss confirmation and continue to dashboard"
        testID={tID('login/fingerprintpermissionmodal/donebtn')}
        onPress={onClose}
      />
    </LRVBottomSheet>
  );
}

/**
 * The keys have to match the values of `BIOMETRIC_TYPE`. The constant may stand below the
 * component because it is read only on rendering, when the module has run to its end.
 */
const looks = {
  Biometrics: { title: LoginTexts.BIOMETRICS_ENABLED, picture: IconAssets.enabled_cat },
  FaceID: { title: LoginTexts.FACE_ID_ENABLED, picture: IconAssets.enabled_dog },
  TouchID: { title: LoginTexts.TOUCH_ID_ENABLED, picture: IconAssets.enabled_dog },
};

const styles = StyleSheet.create({
  description: { marginTop: 10 },
  picture: { width: '100%', height: 220, flexGrow: 0, marginVertical: 15 },
});
