import type { Ref } from 'react';
import {
  ActivityIndicator,
  StyleSheet,
  type ColorValue,
  type ImageSourcePropType,
  type TouchableOpacityProps,
  type View,
} from 'react-native';
import { ContainerView, TextView, TouchableView } from '@/foundation/primitives';
import { pxToPercent } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import {
  bareTitle,
  buttonLooks,
  buttonMargins,
  spreadVariants,
  type ButtonVariant,
} from './buttonLooks';
import { LRVDotsAnimation } from './LRVDotsAnimation';
import { LRVIcons } from './LRVIcons';

const iconSizes = {
  tiny: 12,
  small: 15,
  default: 18,
  medium: 23,
  semimedium: 28,
  large: 29,
  mediumLarge: 40,
  extraLarge: 42,
};

interface LRVButtonProps extends Pick<
  TouchableOpacityProps,
  | 'accessibilityHint'
  | 'accessibilityLabel'
  | 'accessible'
  | 'activeOpacity'
  | 'focusable'
  | 'onPress'
  | 'testID'
> {
  /** The whole look of the button: see `buttonLooks`. */
  type?: ButtonVariant;
  title?: string;
  /** Takes no presses. The look stays as it is: choose a disabled variant too. */
  disabled?: boolean;
  /** Height of the content, in design pixels. */
  height?: number;
  iconSrc?: ImageSourcePropType | null;
  /** Without it no icon is drawn. */
  iconPosition?: 'left' | 'right';
  iconSize?: keyof typeof iconSizes;
  /** Space around the icon. */
  paddingLeft?: number;
  paddingRight?: number;
  /** What it was pressed for is under way: it shows pulsing dots and takes no more presses, but stays. */
  isWaiting?: boolean;
  /** A spinner in the title's place. It does not keep the button from being pressed. */
  showLoader?: boolean;
  /** The title stays in front of that spinner. */
  showLoaderTitle?: boolean;
  /** A spinner in the right icon's place. */
  loadingLabRecordDownLoad?: boolean;
  /** Two lines: the title, and `slotTypeText` in the variant `textType`. */
  isSlotType?: boolean;
  slotTypeText?: string;
  textType?: ButtonVariant;
  ref?: Ref<View>;
}

/** The kit's button. */
export function LRVButton({
  type,
  title = '',
  disabled,
  height,
  iconSrc,
  iconPosition,
  iconSize = 'default',
  paddingLeft,
  paddingRight,
  isWaiting,
  showLoader,
  showLoaderTitle,
  loadingLabRecordDownLoad,
  isSlotType,
  slotTypeText = '',
  textType,
  accessibilityLabel,
  accessibilityHint,
  testID = '',
  onPress,
  ...others
}: LRVButtonProps) {
  const look = type && buttonLooks[type];
  const margin = type && buttonMargins[type];

  const iconBox = { w: iconSizes[iconSize], h: iconSizes[iconSize] };

  const line = (text: string, variant?: ButtonVariant) => (
    <TextView
      testID={`${testID}/${text}-txt`}
      style={[bareTitle, styles.title, variant && buttonLooks[variant]?.title]}
    >
      {text}
    </TextView>
  );

  const spinner = (color?: ColorValue) => (
    <ActivityIndicator
      size="small"
      color={color}
      accessibilityLabel="Loading"
      testID={`${testID}/loader`}
    />
  );

  const icon = (side: 'left' | 'right') => (
    <LRVIcons
      iconName={iconSrc!}
      {...iconBox}
      testID={`${testID}/${side}-icon-icn`}
      accessibilityLabel={`${title} button ${side} icon`}
      accessibilityHint={`this is the icon in the ${side} side of the ${title}`}
    />
  );

  return (
    <TouchableView
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel || title}
      accessibilityHint={accessibilityHint || (disabled ? undefined : `Tap here to go ${title}`)}
      accessibilityState={isWaiting ? { busy: true } : undefined}
      aria-busy={isWaiting || showLoader || loadingLabRecordDownLoad}
      activeOpacity={0.6}
      disabled={disabled}
      // A bare text is lower than a finger.
      hitSlop={look?.box ? undefined : 12}
      testID={testID}
      {...others}
      onPress={isWaiting ? undefined : onPress}
      style={[styles.box, !isWaiting && look?.box]}
    >
      {isWaiting ? (
        <LRVDotsAnimation height={pxToPercent(height ?? 48)} />
      ) : (
        <ContainerView
          flex-d={isSlotType ? 'column' : 'row'}
          flex-ai="center"
          flex-jc={spreadVariants.has(type) ? 'space-between' : 'center'}
          margin-v={margin && 2 * margin}
          style={{ minHeight: height && pxToPercent(height) }}
        >
          {isSlotType ? (
            <>
              {line(title, type)}
              {line(slotTypeText, textType)}
            </>
          ) : (
            <>
              {iconSrc && iconPosition === 'left' && (
                <ContainerView padding-l={paddingLeft}>{icon('left')}</ContainerView>
              )}
              {showLoader ? (
                <ContainerView
                  flex-d="row"
                  flex-s={1}
                  flex-ai="center"
                  padding={!showLoaderTitle && 13}
                >
                  {showLoaderTitle && line(title, type)}
                  {spinner(look?.title?.color ?? bareTitle.color)}
                </ContainerView>
              ) : (
                line(title, type)
              )}
              {iconSrc && iconPosition === 'right' && (
                <ContainerView padding-l={paddingLeft} padding-r={paddingRight}>
                  {loadingLabRecordDownLoad ? (
                    <ContainerView {...iconBox} flex-ai="center" flex-jc="center">
                      {spinner(Theme.colors.text.gray)}
                    </ContainerView>
                  ) : (
                    icon('right')
                  )}
                </ContainerView>
              )}
            </>
          )}
        </ContainerView>
      )}
    </TouchableView>
  );
}

const styles = StyleSheet.create({
  box: { justifyContent: 'center' },
  title: { flexShrink: 1, textAlign: 'center' },
});
