/*
 * Shows a bottom sheet with a heading, a text, a button to accept and one to decline. The texts
 * come from the table `offers`, picked by the kind of sensor and by whether the offer is a first
 * or a repeated one, and the caller can replace them. The component keeps no state: it reports
 * presses, and the caller decides what follows.
 */
import { StyleSheet } from 'react-native';
import { IconAssets } from '@/components/assets';
import { CardButton } from '@/components/core/CardButton';
import { Title } from '@/components/core/Title';
import { ContainerView, ImageView, TextView, TouchableView } from '@/foundation/primitives';
import { LoginTexts } from '@/foundation/tables/texts/LoginTexts';
import { pxToPercent, tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { LRVBottomSheet } from './LRVBottomSheet';

/**
 * Without a `type` the caller has to give heading, text and button text, or their places stay
 * empty.
 */
interface LRVBasicDropsheetProps {
  visible: boolean;
  /** The kind of sensor: chooses the texts that the caller does not give. */
  type?: keyof typeof offers | '';
  /** Biometrics were switched off in the phone's settings. */
  reEnable?: boolean;
  /**
   * Replaces the heading from the table. The choice is made with `||`, so an empty string counts
   * as not given.
   */
  headingTitle?: string;
  contentText?: string;
  /**
   * The three texts are replaced independently: a new button text can stand below the table's
   * heading.
   */
  buttonText?: string;
  /**
   * Only reports the press; switching anything on and closing the sheet are left to the caller.
   */
  onClickEnable?: () => void;
  /**
   * Pressing "No thanks" does not call `onBackDrop` as well, so a caller that wants the sheet
   * closed has to see to it here too.
   */
  onClickNoThanks?: () => void;
  /** Called for every other way to close the sheet, which never closes itself. */
  onBackDrop: () => void;
  /**
   * Changes only what a screen reader says; the visible text stays `LoginTexts.NO_THANKS`.
   */
  noThanksLable?: string;
  noThanksHint?: string;
  closeBtnAccessibilityLabel?: string;
  closeBtnAccessibilityHint?: string;
}

/** Offers to sign in with a finger or a face, or whatever else its texts say. */
export function LRVBasicDropsheet({
  visible,
  type,
  reEnable,
  headingTitle,
  contentText,
  buttonText,
  onClickEnable,
  onClickNoThanks,
  onBackDrop,
  noThanksLable,
  noThanksHint,
  closeBtnAccessibilityLabel,
  closeBtnAccessibilityHint,
}: LRVBasicDropsheetProps) {
  // The texts are taken by position, so each list in `offers` must keep the order heading, text,
  // button. `FaceID` with `reEnable` reads `offers.FaceID.again`; a missing or empty `type` ends
  // in the empty array, and the three defaults apply. `offers` stands further down, which works
  // because this line runs on rendering, after the module has loaded.
  const [heading = '', content = '', button = ''] =
    (type && offers[type]?.[reEnable ? 'again' : 'first']) || [];
  // Used for the sheet's `title` and for the visible heading, so that the two cannot differ.
  const title = headingTitle || heading;
  return (
    <LRVBottomSheet
      visible={visible}
      title={title}
      backDrop={onBackDrop}
      closeBtnAccessibilityLabel={closeBtnAccessibilityLabel}
      closeBtnAccessibilityHint={closeBtnAccessibilityHint}
    >
      <ContainerView margin-t={24}>
        <Title>{title}</Title>
        <TextView size={15} color={Theme.colors.text.secondary} style={styles.content}>
          {contentText || content}
        </TextView>
        <CardButton
          type="buttonIconDeepOrange"
          title={buttonText || button}
          iconSrc={IconAssets.button_forward}
          onPress={onClickEnable}
          testID={tID('login/scheduleAppointment')}
        />
        <TouchableView
          accessibilityRole="button"
          accessibilityLabel={noThanksLable || LoginTexts.NO_THANKS}
          accessibilityHint={noThanksHint}
          onPress={onClickNoThanks}
          testID={tID('AptTrackProgressWithCTA/direction')}
          style={styles.noThanks}
        >
          <TextView font={Theme.fonts.PoppinsBold} size={15} color={Theme.colors.text.blueBold}>
            {LoginTexts.NO_THANKS}
          </TextView>
          <ImageView
            source={IconAssets.no_thanks_arrow_forward}
            accessible={false}
            resizeMode="contain"
            w={24}
            h={24}
            testID="summary/quest-traingle"
          />
        </TouchableView>
      </ContainerView>
    </LRVBottomSheet>
  );
}

/** Heading, text and button, for a first offer and for switching on again. */
const offers = {
  FaceID: {
    first: [
      LoginTexts.FACE_ID_IOS_HEADER,
      LoginTexts.FACE_ID_IOS_CONTENT,
      LoginTexts.ENABLE_FACE_ID_IOS,
    ],
    again: [
      LoginTexts.RE_ENABLE_FACE_ID_IOS_HEADER,
      LoginTexts.RE_ENABLE_FACE_ID_IOS_CONTENT,
      LoginTexts.RE_ENABLE_BIOMETRICS,
    ],
  },
  TouchID: {
    first: [
      LoginTexts.TOUCH_ID_IOS_HEADER,
      LoginTexts.TOUCH_ID_IOS_CONTENT,
      LoginTexts.ENABLE_TOUCH_ID_IOS,
    ],
    again: [
      LoginTexts.RE_ENABLE_TOUCH_ID_IOS_HEADER,
      LoginTexts.RE_ENABLE_TOUCH_ID_IOS_CONTENT,
      LoginTexts.RE_ENABLE_BIOMETRICS,
    ],
  },
  Biometrics: {
    first: [
      LoginTexts.TOUCH_ID_ANDROID_HEADER,
      LoginTexts.FACE_ID_ANDROID_CONTENT,
      LoginTexts.ENABLE_TOUCH_ID_ANDROID,
    ],
    again: [
      LoginTexts.RE_ENABLE_FACE_ID_ANDROID_HEADER,
      LoginTexts.RE_ENABLE_FACE_ID_ANDROID_CONTENT,
      LoginTexts.RE_ENABLE_BIOMETRICS,
    ],
  },
};

/**
 * `alignSelf` keeps the "No thanks" button as narrow as its content, and `minHeight` keeps it tall
 * enough to press.
 */
const styles = StyleSheet.create({
  content: { marginTop: pxToPercent(12), marginBottom: pxToPercent(18) },
  noThanks: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: pxToPercent(8),
    marginTop: pxToPercent(8),
    paddingHorizontal: pxToPercent(12),
  },
});
