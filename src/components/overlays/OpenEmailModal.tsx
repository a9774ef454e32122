/*
 * Fills an `LRVBottomSheet` with a heading, an optional text and picture, and one button. It holds
 * no state: `status` opens the sheet, and both callbacks go back to the owner, who has to change
 * `status` for the sheet to close. The heading doubles as the sheet's callout, which gives the
 * modal its name for a screen reader.
 */
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { LRVButton } from '@/components/core/LRVButton';
import { Title } from '@/components/core/Title';
import { ImageView, TextView } from '@/foundation/primitives';
import { CreateAccountTexts } from '@/foundation/tables/texts/CreateAccountTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { LRVBottomSheet } from './LRVBottomSheet';

/**
 * The button's hint hangs on the exact text "Got it!", which gets an empty one; any other title
 * gets the hint about the e-mail. Rewording that title at a caller means changing the comparison,
 * too.
 */
interface OpenEmailModalProps {
  /** Open while true. */
  status: boolean;
  title: string;
  /**
   * An empty string counts as absent.
   */
  description?: string;
  /** Drawn only with `imgStatus`. */
  imgIcon?: ImageSourcePropType;
  /**
   * Without `imgIcon` it draws nothing.
   */
  imgStatus?: boolean;
  /** "Open email" when absent. */
  centerBtnTitle?: string;
  /**
   * Called for the backdrop, the cross, a swipe down and the system's request to close, but only
   * if `mayLeave` agrees, as this sheet isn't urgent.
   */
  onClose: () => void;
  /**
   * Called straight from the button, without asking `mayLeave` and without calling `onClose`.
   */
  onClickable: () => void;
}

/** Confirms that something was done, most often that an e-mail went out, with one way on. */
export const OpenEmailModal = ({
  status,
  title,
  description,
  imgIcon,
  imgStatus,
  centerBtnTitle,
  onClose,
  onClickable,
}: OpenEmailModalProps) => (
  <LRVBottomSheet
    visible={status}
    backDrop={onClose}
    isShowHomeIndicator
    closeBtnAccessibilityLabel="Close button"
    closeBtnAccessibilityHint="Tap to close"
    openDropSheetCallout={title}
  >
    <Title testID={tID('components/common/emailSent/header')}>{title}</Title>
    {!!description && (
      <TextView
        size={15}
        color={Theme.colors.text.secondary}
        style={styles.description}
        testID={tID('components/common/emailSent/desc')}
      >
        {description}
      </TextView>
    )}
    {imgStatus && imgIcon && (
      <View style={styles.picture}>
        <ImageView
          source={imgIcon}
          resizeMode="contain"
          style={styles.image}
          accessibilityLabel="Success Logo"
          accessibilityHint="Image of Success logo"
          testID={tID('login/forgotpwd-img')}
        />
      </View>
    )}
    <View style={styles.button}>
      <LRVButton
        type="borderedFilledOrange"
        title={centerBtnTitle || CreateAccountTexts.OPENEMAIL}
        height={48}
        accessibilityHint={centerBtnTitle === 'Got it!' ? '' : CreateAccountTexts.OPENEMAILLABEL}
        testID={tID('components/common/emailSent/email-sent')}
        onPress={onClickable}
      />
    </View>
  </LRVBottomSheet>
);

/**
 * The image is sized in percent, so its box needs a height of its own, which comes from the ratio:
 * 350 wide gives 251 high, 280 wide gives about 201.
 */
const styles = StyleSheet.create({
  description: { marginTop: 10 },
  picture: {
    width: '100%',
    maxWidth: 350,
    aspectRatio: 350 / 251,
    alignSelf: 'center',
    marginTop: 16,
  },
  image: { width: '100%', height: '100%' },
  button: { marginTop: 24 },
});
