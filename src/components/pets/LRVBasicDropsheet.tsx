/*
 * Declares the props of a sheet that offers to sign in by biometrics. The component returns null
 * for whatever it is given, so it draws nothing and calls none of its callbacks.
 */
import type { FC } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

interface LRVBasicDropsheetProps {
  visible?: boolean;
  type?: 'FaceID' | 'TouchID' | 'Biometrics';
  reEnable?: boolean;
  headingTitle?: string;
  contentText?: string;
  buttonText?: string;
  onClickEnable?: () => void;
  onClickNoThanks?: () => void;
  onBackDrop?: () => void;
  noThanksLable?: string;
  noThanksHint?: string;
  closeBtnAccessibilityLabel?: string;
  closeBtnAccessibilityHint?: string;
  mainContainerStyles?: StyleProp<ViewStyle>;
}

/** Offers to sign in with a finger or a face. */
export const LRVBasicDropsheet: FC<LRVBasicDropsheetProps> = () => null;
