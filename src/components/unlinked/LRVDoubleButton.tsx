/*
 * Renders a question with two picture tiles side by side beneath it and, when `bottomButton` has
 * text, a call button under them. It holds no state: a press goes straight to `leftAction`,
 * `rightAction` or `bottomAction`, and nothing here remembers which tile was chosen.
 */
import { StyleSheet, type ImageSourcePropType } from 'react-native';
import { IconAssets } from '@/components/assets';
import { CardButton } from '@/components/core/CardButton';
import { SquareTile } from '@/components/pets/SquareTile';
import { ContainerView, TextView } from '@/foundation/primitives';
import { pxToPercent, tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

interface LRVDoubleButtonProps {
  title: string;
  /**
   * Goes on a new line inside the same text element, so it shares font, size and colour with
   * `title`. When it is missing or empty, no line break is added.
   */
  title2?: string;
  titleFont?: string;
  titleFontSize?: number;
  titleColor?: string;
  /**
   * Passed to the left tile as its title. The picture comes from `imgLeftSrc`, so the two have to
   * be changed together.
   */
  leftIconName: string;
  rightIconName: string;
  imgLeftSrc: ImageSourcePropType;
  imgRightSrc: ImageSourcePropType;
  /**
   * Falls back to the same blue as `rightBorderC`, so two tiles without colours of their own look
   * alike.
   */
  leftBorderC?: string;
  rightBorderC?: string;
  leftAction: () => void;
  rightAction: () => void;
  /** Of the left answer. */
  accessibilityLabel?: string;
  accessibilityHint?: string;
  /**
   * Identifies the left tile, not the question as a whole.
   */
  testID?: string;
  /** Title of a button that calls the hospital. */
  bottomButton?: string;
  /**
   * Out of reach without `bottomButton`, since the button isn't rendered then.
   */
  bottomAction?: () => void;
}

/** A question with two pictures as answers. */
export const LRVDoubleButton = ({
  title,
  title2,
  titleFont = Theme.fonts.PoppinsBold,
  titleFontSize = 20,
  titleColor = Theme.colors.text.secondary,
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
    <TextView font={titleFont} size={titleFontSize} align="center" color={titleColor}>
      {title}
      {title2 && `\n${title2}`}
    </TextView>
    <ContainerView style={styles.answers}>
      <SquareTile
        title={leftIconName}
        icon={imgLeftSrc}
        borderColor={leftBorderC}
        accessibilityLabel={accessibilityLabel}
        accessibilityHint={accessibilityHint}
        testID={testID}
        iconTestID={tID('home/header/linkHeader-ICON')}
        onPress={leftAction}
      />
      <SquareTile
        title={rightIconName}
        icon={imgRightSrc}
        borderColor={rightBorderC}
        testID={tID('home/header/linkHeader')}
        iconTestID={tID('home/header/linkHeader-ICON')}
        onPress={rightAction}
      />
    </ContainerView>
    {bottomButton ? (
      <CardButton
        type="buttonWithBlueIcon"
        title={bottomButton}
        height={46}
        iconSrc={IconAssets.new_call_icon}
        accessibilityLabel="Call hospital"
        accessibilityHint="Tap to call the hospital."
        onPress={bottomAction}
        testID={tID('createAccount/verifyIDFailed/customer-service-btn')}
      />
    ) : null}
  </ContainerView>
);

/**
 * Both gaps pass through `pxToPercent`, so 24 and 10 are its input and not final sizes.
 */
const styles = StyleSheet.create({
  box: { gap: pxToPercent(24) },
  answers: { flexDirection: 'row', justifyContent: 'center', gap: pxToPercent(10) },
});
