/*
 * Lays out a question with two picture answers side by side and, if it has a title, a button below
 * them. Both answers are drawn by `Answer`, which differs only in the props it is handed. No state
 * is kept: a press goes straight to the caller's action, and the caller decides what follows.
 */
import { StyleSheet, type ImageSourcePropType } from 'react-native';
import { IconAssets } from '@/components/assets';
import { LRVButton } from '@/components/core/LRVButton';
import { ContainerView, ImageView, TextView, TouchableView } from '@/foundation/primitives';
import { pxToPercent, tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

interface LRVDoubleButtonProps {
  title: string;
  /**
   * Goes on a new line of the same text as the first title. Without it no line break is added.
   */
  title2?: string;
  leftIconName: string;
  rightIconName: string;
  imgLeftSrc: ImageSourcePropType;
  imgRightSrc: ImageSourcePropType;
  leftBorderC?: string;
  rightBorderC?: string;
  leftAction: () => void;
  rightAction: () => void;
  /** Of the left answer. */
  accessibilityLabel?: string;
  /**
   * Like the label above it, this is for the left answer alone, and so is the test ID below. The
   * right answer is announced by its name.
   */
  accessibilityHint?: string;
  testID?: string;
  /** Title of a button that calls the hospital. */
  bottomButton?: string;
  /**
   * Reached only through the bottom button, so it does nothing without `bottomButton`.
   */
  bottomAction?: () => void;
}

/** A question with two pictures as answers. */
export const LRVDoubleButton = ({
  title,
  title2,
  leftIconName,
  rightIconName,
  imgLeftSrc,
  imgRightSrc,
  leftBorderC = Theme.colors.common.shadowBlue,
  rightBorderC = Theme.colors.common.shadowBlue,
  leftAction,
  rightAction,
  accessibilityLabel,
  accessibilityHint,
  testID,
  bottomButton,
  bottomAction,
}: LRVDoubleButtonProps) => (
  <ContainerView style={styles.box}>
    <TextView
      font={Theme.fonts.PoppinsBold}
      size={20}
      align="center"
      color={Theme.colors.text.secondary}
    >
      {title}
      {title2 && `\n${title2}`}
    </TextView>
    <ContainerView style={styles.answers}>
      <Answer
        name={leftIconName}
        picture={imgLeftSrc}
        color={leftBorderC}
        onPress={leftAction}
        label={accessibilityLabel}
        hint={accessibilityHint}
        testID={testID}
      />
      <Answer
        name={rightIconName}
        picture={imgRightSrc}
        color={rightBorderC}
        onPress={rightAction}
        testID={tID('home/header/linkHeader')}
      />
    </ContainerView>
    {bottomButton ? (
      <LRVButton
        type="buttonWithBlueIcon"
        title={bottomButton}
        height={46}
        iconSrc={IconAssets.new_call_icon}
        iconPosition="right"
        iconSize="mediumLarge"
        paddingRight={8}
        accessibilityLabel="Call hospital"
        accessibilityHint="Tap to call the hospital."
        onPress={bottomAction}
        testID={tID('createAccount/verifyIDFailed/customer-service-btn')}
      />
    ) : null}
  </ContainerView>
);

interface AnswerProps {
  name: string;
  picture: ImageSourcePropType;
  /**
   * Colours the border, not the text.
   */
  color: string;
  onPress: () => void;
  label?: string;
  hint?: string;
  testID?: string;
}

/**
 * The name stands in for a label that is undefined, which is how the right answer gets its own.
 * The picture is not accessible by itself, so a screen reader meets one button and not a button
 * with an image in it.
 */
const Answer = ({ name, picture, color, onPress, label = name, hint, testID }: AnswerProps) => (
  <TouchableView
    accessibilityRole="button"
    accessibilityLabel={label}
    accessibilityHint={hint}
    activeOpacity={0.6}
    onPress={onPress}
    testID={testID}
    style={[styles.answer, { borderColor: color }]}
  >
    <ImageView
      source={picture}
      accessible={false}
      resizeMode="contain"
      w={52}
      h={52}
      testID={tID('home/header/linkHeader-ICON')}
    />
    <TextView
      font={Theme.fonts.PoppinsBold}
      size={18}
      align="center"
      color={Theme.colors.text.secondary}
    >
      {name}
    </TextView>
  </TouchableView>
);

/**
 * The width is fixed but the height is only a minimum, so a long name wraps and makes its answer
 * higher. Before scaling the two answers and their gap take 145 + 10 + 145 = 300 across, and the
 * row does not wrap.
 */
const styles = StyleSheet.create({
  box: { gap: pxToPercent(24) },
  answers: { flexDirection: 'row', justifyContent: 'center', gap: pxToPercent(10) },
  answer: {
    width: pxToPercent(145),
    minHeight: pxToPercent(145),
    alignItems: 'center',
    justifyContent: 'center',
    gap: pxToPercent(5),
    padding: pxToPercent(8),
    borderWidth: 4,
    borderRadius: pxToPercent(10),
  },
});
