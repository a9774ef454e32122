import type { FC, Ref } from 'react';
import type { ImageSourcePropType, TextInput, TextInputProps } from 'react-native';

interface LRVTextInputProps extends Pick<
  TextInputProps,
  | 'autoCapitalize'
  | 'autoComplete'
  | 'onBlur'
  | 'onFocus'
  | 'onSubmitEditing'
  | 'passwordRules'
  | 'placeholder'
  | 'placeholderTextColor'
  | 'keyboardType'
  | 'returnKeyType'
  | 'secureTextEntry'
  | 'maxLength'
  | 'editable'
  | 'textAlignVertical'
  | 'testID'
> {
  value?: string;
  onChangetext?: (text: string) => void;
  /** "mui" underlines the field instead of boxing it. */
  theme?: 'mui';
  label?: string;
  mask?: (string | RegExp)[];
  isTextArea?: boolean;
  inputFieldHeight?: number;
  paddingRight?: number;
  paddingVertical?: number;
  color?: string;
  'font-size'?: number;
  'border-radius'?: number;
  borderWidth?: number;
  hideBottomBorder?: boolean;
  bc?: string;
  applyInputBorder?: boolean;
  isValid?: boolean;
  isInvalid?: boolean;
  shadowColor?: string;
  shadowWidth?: number;
  errorMessage?: string;
  errorMessagePrefix?: string;
  errorMessageColor?: string;
  errorMessagePrefixColor?: string;
  showErrorMessage?: boolean;
  showErrorImage?: boolean;
  oopsErrorMsg?: string;
  oopsErrorMsgBoarder?: boolean;
  createAccountErrormsg?: boolean | string;
  oopsErrorHandler?: () => void;
  isSuffix?: boolean;
  iconSrc?: ImageSourcePropType;
  iconStatus?: boolean;
  iconPress?: () => void;
  accessibilityLblImage?: string;
  accessibilityHintImage?: string;
  accessibilityLbl?: string;
  accessibilityHintText?: string;
  inputRef?: Ref<TextInput>;
  w?: number | string;
  h?: number | string;
}

/** A labelled text field. */
export const LRVTextInput: FC<LRVTextInputProps> = () => null;
