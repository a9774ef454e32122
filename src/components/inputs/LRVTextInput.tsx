import { useId, useState, type Ref } from 'react';
import {
  StyleSheet,
  View,
  type ImageSourcePropType,
  type TextInput,
  type TextInputProps,
} from 'react-native';
import { IconAssets } from '@/components/assets';
import { keepFocus } from '@/components/overlays/keepFocus';
import { ContainerView, TextView } from '@/foundation/primitives';
import type { Length } from '@/foundation/primitives/styled';
import { plainDigits } from '@/foundation/rules/digits';
import { AddPetTexts } from '@/foundation/tables/texts/AddPetTexts';
import { pxToPercent, tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { ErrorLine } from './field/ErrorLine';
import { FieldButton } from './field/FieldButton';
import { FieldLabel } from './field/FieldLabel';
import { applyMask, type Mask } from './field/mask';
import { TextInputView } from './field/TextInputView';
import { useFieldRef } from './field/useFieldRef';
import { useMask } from './field/useMask';
import { WhoopsMessage } from './field/WhoopsMessage';

const { background, common, text: colors } = Theme.colors;

interface LRVTextInputProps extends Pick<
  TextInputProps,
  | 'autoCapitalize'
  | 'autoFocus'
  | 'editable'
  | 'keyboardType'
  | 'maxLength'
  | 'onBlur'
  | 'onFocus'
  | 'onSubmitEditing'
  | 'passwordRules'
  | 'placeholder'
  | 'placeholderTextColor'
  | 'returnKeyType'
  | 'testID'
  | 'textAlignVertical'
> {
  value?: string;
  /** Gets every change, in the form of `mask`. */
  onChangetext?: (text: string) => void;
  label?: string;
  /** "mui" underlines the field instead of boxing it; its label shows once there is a text. */
  theme?: 'mui';
  mask?: Mask;
  /** Hides the text, with an eye to show it unless `hasEye` is false. */
  secureTextEntry?: boolean;
  hasEye?: boolean;
  /** What a password manager or the keyboard may fill in, by the web's names: "new-password". */
  autoComplete?: TextInputProps['autoComplete'];
  /** Takes several lines. */
  isTextArea?: boolean;
  inputFieldHeight?: number;
  'font-size'?: number;
  'border-radius'?: number;
  hideBottomBorder?: boolean;
  /** Colour of the border while nothing else is to tell. */
  bc?: string;
  /** A ring around the field tells focus, a valid text and a wrong one. */
  applyInputBorder?: boolean;
  isValid?: boolean;
  isInvalid?: boolean;
  /** The colour of the ring around a field without `applyInputBorder`. */
  shadowColor?: string;
  shadowWidth?: number;
  /** Shown below the field. A blank marks the field as wrong without a word. */
  errorMessage?: string;
  /** In bold before the message. */
  errorMessagePrefix?: string;
  errorMessageColor?: string;
  errorMessagePrefixColor?: string;
  showErrorMessage?: boolean;
  showErrorImage?: boolean;
  /** Shown below the field after "Whoops!". */
  oopsErrorMsg?: string;
  /** Without it the whole message stands in quotation marks. */
  oopsErrorMsgBoarder?: boolean;
  /** The message offers a new account instead; `oopsErrorHandler` opens it. */
  createAccountErrormsg?: boolean | string;
  oopsErrorHandler?: () => void;
  /** The unit of a weight, or `iconSrc`, at the field's end. */
  isSuffix?: boolean;
  iconSrc?: ImageSourcePropType;
  /** `iconSrc` is a button. */
  iconStatus?: boolean;
  iconPress?: () => void;
  accessibilityLblImage?: string;
  accessibilityHintImage?: string;
  accessibilityLbl?: string;
  accessibilityHintText?: string;
  inputRef?: Ref<TextInput>;
  w?: Length;
}

/** A text field with its label, its button and what is wrong with it. */
export function LRVTextInput({
  value = '',
  onChangetext,
  onBlur,
  onFocus,
  label,
  placeholder = '',
  theme,
  mask,
  secureTextEntry = false,
  hasEye = secureTextEntry,
  keyboardType,
  autoCapitalize = secureTextEntry || keyboardType === 'email-address' ? 'none' : undefined,
  maxLength,
  isTextArea,
  inputFieldHeight,
  'font-size': fontSize,
  'border-radius': borderRadius = 12,
  hideBottomBorder,
  bc = colors.inputBoxBorderGray,
  applyInputBorder,
  isValid,
  isInvalid,
  shadowColor,
  shadowWidth = 0,
  errorMessage = '',
  errorMessagePrefix,
  errorMessageColor = colors.red,
  errorMessagePrefixColor = colors.darkTxtRed,
  showErrorMessage = true,
  showErrorImage,
  oopsErrorMsg = '',
  oopsErrorMsgBoarder = false,
  createAccountErrormsg = false,
  oopsErrorHandler,
  isSuffix,
  iconSrc,
  iconStatus,
  iconPress,
  accessibilityLblImage,
  accessibilityHintImage,
  accessibilityLbl,
  accessibilityHintText,
  inputRef,
  testID = '',
  w = 'auto',
  ...field
}: LRVTextInputProps) {
  const [isHidden, setIsHidden] = useState(true);
  const [isFocused, setIsFocused] = useState(false);
  const errorId = useId();
  const masked = useMask(value, mask);
  const input = useFieldRef(inputRef);

  const isEmail = keyboardType === 'email-address' || field.autoComplete === 'email';
  const change = (typed: string) => {
    // Keyboards put a blank after an address that they fill in.
    const text = isEmail ? typed.trim() : takesNumber(keyboardType) ? plainDigits(typed) : typed;
    onChangetext?.(mask ? applyMask(text, mask) : text);
  };

  const error = oopsErrorMsg || (showErrorMessage ? errorMessage.trim() : '');
  const isWrong = !!(oopsErrorMsg || errorMessage || isInvalid);
  const look = isWrong
    ? looks.wrong
    : isFocused
      ? looks[isValid ? 'valid' : 'focused']
      : { ring: background.secondary, border: bc };

  const unit = isSuffix && units[placeholder];
  const icon = !unit && (isSuffix || iconStatus) && iconSrc;

  return (
    <ContainerView w={w}>
      {!!label && (
        <FieldLabel
          field={input}
          style={theme ? styles.floatingLabel : styles.label}
          testID={`${testID}-btn`}
        >
          {(!theme || !!value) && (
            <TextView
              size={15}
              font={Theme.fonts.PoppinsSemiBold}
              color={colors.secondary}
              testID={tID(`${testID}/${label}`)}
            >
              {label}
            </TextView>
          )}
        </FieldLabel>
      )}
      <View
        style={{
          padding: applyInputBorder ? RING : shadowWidth,
          // The field itself keeps to the page's edge.
          marginHorizontal: applyInputBorder ? -RING : 0,
          borderRadius: pxToPercent(borderRadius) + RING,
          backgroundColor: applyInputBorder || oopsErrorMsg ? look.ring : shadowColor,
        }}
      >
        <TextInputView
          {...field}
          ref={input}
          {...masked}
          onChangeText={change}
          onFocus={(event) => {
            setIsFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setIsFocused(false);
            onBlur?.(event);
          }}
          placeholder={placeholder}
          // A pasted number may be longer than its form.
          maxLength={mask ? undefined : maxLength}
          keyboardType={keyboardType}
          autoCapitalize={autoCapitalize}
          // A keyboard that corrects also learns.
          autoCorrect={isEmail || secureTextEntry ? false : undefined}
          secureTextEntry={secureTextEntry && (isHidden || !hasEye)}
          multiline={isTextArea}
          {...(isTextArea && field.returnKeyType === 'done' && endsText)}
          testID={testID}
          accessibilityLabel={accessibilityLbl || label || placeholder}
          accessibilityHint={accessibilityHintText || placeholder}
          {...{ 'aria-invalid': isWrong, 'aria-describedby': error ? errorId : undefined }}
          height={inputFieldHeight}
          color={colors.inputBoxTextGray}
          font-size={fontSize}
          bg={theme && background.transparent}
          border-c={look.border}
          border-w={!theme && 1}
          border-bw={!hideBottomBorder && 1}
          border-r={!theme && borderRadius}
          padding-l={theme && 1}
          padding-r={(unit || icon || hasEye) && 47}
          style={styles.field}
        />
        <View style={styles.end} {...keepFocus}>
          {unit && (
            <TextView
              size={15}
              color={colors.minimumGray}
              style={styles.unit}
              testID={tID('weight/suffix')}
            >
              {unit}
            </TextView>
          )}
          {icon && (
            <FieldButton
              icon={icon}
              label={accessibilityLblImage}
              hint={accessibilityHintImage}
              testID="suffix/textButton"
              onPress={iconStatus ? iconPress : undefined}
            />
          )}
          {hasEye && (
            <FieldButton
              icon={isHidden ? IconAssets.showEye : IconAssets.hideEye}
              label={isHidden ? 'Show Password' : 'Hide Password'}
              hint={isHidden ? 'Tap to show password' : 'Tap to hide password'}
              testID={`${testID}/1`}
              onPress={() => setIsHidden(!isHidden)}
            />
          )}
        </View>
      </View>
      {!!oopsErrorMsg && (
        <WhoopsMessage
          id={errorId}
          message={oopsErrorMsg}
          color={errorMessageColor}
          isQuoted={!oopsErrorMsgBoarder && !createAccountErrormsg}
          offersAccount={!!createAccountErrormsg}
          onPressAccount={oopsErrorHandler}
        />
      )}
      {showErrorMessage && (!!errorMessage.trim() || showErrorImage) && (
        <ErrorLine
          id={errorId}
          message={errorMessage.trim()}
          color={errorMessageColor}
          prefix={errorMessagePrefix}
          prefixColor={errorMessagePrefixColor}
          hasCross={showErrorImage}
          testID={tID(`${testID}/error`)}
        />
      )}
    </ContainerView>
  );
}

const takesNumber = (keyboard: TextInputProps['keyboardType']) =>
  ['decimal-pad', 'number-pad', 'numeric'].includes(keyboard ?? '');

/** How wide the ring around a field is. */
const RING = 3;

/**
 * "Done" ends a text; it adds no line. Browsers don't know `submitBehavior`, and add one unless somebody
 * hears of the submission.
 */
const endsText = { blurOnSubmit: true, onSubmitEditing: () => undefined };

/** The ring around a field and its border. */
const looks = {
  wrong: { ring: background.shadedRed, border: colors.errorRedBold },
  valid: { ring: background.shadedGreen, border: common.borderGreen },
  focused: { ring: common.shadowBlue, border: common.borderBlue },
};

/** Fields for a weight are known by their placeholder. */
const units: Record<string, string | undefined> = {
  [AddPetTexts.ENTER_PET_WEIGHT]: '(lbs)',
  'Enter your pet’s weight': 'lbs',
};

const styles = StyleSheet.create({
  label: { marginTop: 5, marginBottom: 4 },
  floatingLabel: { height: 25 },
  field: { minHeight: 46 },
  end: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 4,
    flexDirection: 'row',
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  unit: { paddingRight: 12, pointerEvents: 'none' },
});
