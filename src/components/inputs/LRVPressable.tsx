/*
 * Draws a button in one of two layouts. A slot shows two centred lines, the time with its smaller
 * half-day mark and the kind of slot; other buttons show one row with an icon on either side of
 * the title or of the spinner. `type` names an entry in both `surfaces` and `titles`, so one prop
 * colours the ground and the text. Presses and measuring are left to `TouchableView`, which gets
 * the remaining props unchanged.
 */
import type { Ref } from 'react';
import {
  ActivityIndicator,
  StyleSheet,
  type ImageSourcePropType,
  type TextStyle,
  type TouchableOpacityProps,
  type View,
  type ViewStyle,
} from 'react-native';
import { LRVIcons } from '@/components/core/LRVIcons';
import { ContainerView, TextView, TouchableView } from '@/foundation/primitives';
import { fontResize, pxToPercent as px } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

const { background, common, text: colors } = Theme.colors;
const { PoppinsBold, PoppinsMedium, PoppinsSemiBold } = Theme.fonts;

/**
 * What is picked here reaches `TouchableView` through `others`. The list is the whole offer: a
 * further touch prop has to be added before callers can pass it.
 */
interface LRVPressableProps extends Pick<
  TouchableOpacityProps,
  | 'accessibilityHint'
  | 'accessibilityLabel'
  | 'disabled'
  | 'onPress'
  | 'onPressIn'
  | 'onPressOut'
  | 'testID'
> {
  /**
   * Also the source of the default spoken label and hint and of the text's test id, so a new
   * wording changes those too.
   */
  title: string;
  /** Look of the surface and of the title. */
  type?: keyof typeof surfaces;
  /** Two lines: the time, its "a.m." smaller, and the kind of slot. */
  isSlotType?: boolean;
  /**
   * The second line of a slot; without `isSlotType` it isn't drawn.
   */
  slotTypeText?: string;
  /**
   * Look of the slot's second line. The first line follows `type`.
   */
  textType?: keyof typeof titles;
  /** Height of the content, in design pixels. */
  height?: number;
  iconSrc?: ImageSourcePropType;
  /** Without it no icon is drawn. */
  iconPosition?: 'left' | 'right';
  iconSize?: 'small' | 'default';
  /** Space before the icon. */
  paddingLeft?: number;
  /** A spinner in the title's place. */
  showLoader?: boolean;
  /** For measuring where the button lies. */
  ref?: Ref<View>;
}

/** A button that is made for time slots. */
export function LRVPressable({
  title,
  type,
  isSlotType,
  slotTypeText = '',
  textType,
  height,
  iconSrc,
  iconPosition,
  iconSize = 'default',
  paddingLeft,
  showLoader,
  accessibilityLabel = title,
  accessibilityHint = `Tap here to go ${title}`,
  testID = '',
  ...others
}: LRVPressableProps) {
  // Used by the slot layout alone. A title that is no time comes back whole, `half` is then
  // undefined and the smaller piece is left out.
  const [clock, half] = splitTime(title);
  const size = iconSize === 'small' ? 15 : 10;

  // Called once for each side and gives an icon only for the side that `iconPosition` names, so a
  // source without a position draws none.
  const icon = (side: 'left' | 'right') =>
    iconSrc &&
    iconPosition === side && (
      <ContainerView padding-l={paddingLeft}>
        <LRVIcons
          iconName={iconSrc}
          w={size}
          h={size}
          testID={`${testID}/${side}-icon-icn`}
          accessibilityLabel={`${title} button ${side} icon`}
          accessibilityHint={`this is the icon in the ${side} side of the ${title}`}
        />
      </ContainerView>
    );

  // `style` stands after `others`, and the surface of `type` after the common one, so the later
  // values win. A given `height` is scaled and then raised to at least 44: if it scales to 30, the
  // content is still 44 high. Without `height` the content sets its own size.
  return (
    <TouchableView
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      activeOpacity={0.6}
      testID={testID}
      {...others}
      style={[styles.surface, type && surfaces[type]]}
    >
      <ContainerView
        flex-d={isSlotType ? 'column' : 'row'}
        flex-ai="center"
        flex-jc="center"
        padding-h={isSlotType && 2}
        style={{ minHeight: height && Math.max(px(height), 44), gap: isSlotType ? 0 : 6 }}
      >
        {isSlotType ? (
          <>
            <TextView style={titleLook(type)} testID={`${testID}/${title}-txt`}>
              {clock}
              {half && (
                <TextView style={titleLook('timeSlotTimeType')} testID={`${testID}/${title}-txt`}>
                  {` ${half}`}
                </TextView>
              )}
            </TextView>
            <TextView style={titleLook(textType)} testID={`${testID}/${slotTypeText}-txt`}>
              {slotTypeText}
            </TextView>
          </>
        ) : (
          <>
            {icon('left')}
            {showLoader ? (
              <ActivityIndicator
                size="small"
                color={colors.orange}
                accessibilityLabel="Loading"
                style={styles.loader}
                testID={`${testID}/loader`}
              />
            ) : (
              <TextView style={titleLook(type)} testID={`${testID}/${title}-txt`}>
                {title}
              </TextView>
            )}
            {icon('right')}
          </>
        )}
      </ContainerView>
    </TouchableView>
  );
}

/** "9:00 a.m." becomes "9" and "a.m.", "1:30 PM" "1:30" and "PM"; what is no such time stays whole. */
export function splitTime(title: string): [clock: string, half?: string] {
  // Minutes are required, blanks before the half are not: "10:00PM" gives "10:00" and "PM", while
  // "9 a.m." doesn't match. `exec` then returns null, and the empty array leaves both names
  // undefined.
  const [, clock, half] = /^(\d{1,2}:\d{2})\s*([ap]\.?m\.?)$/i.exec(title) ?? [];
  // Only full hours are shortened: "10:00" becomes "10", and "1:30" stays.
  return clock ? [clock.replace(':00', ''), half] : [title];
}

/**
 * `satisfies` checks the styles yet keeps the exact names, from which the `type` prop is derived.
 * Each name needs an entry in `titles` as well, because `titleLook` gets the same `type`; leaving
 * it out is a type error.
 */
const surfaces = {
  borderedBlueSlotsSelectedLight: {
    backgroundColor: background.lightestBlue,
    borderRadius: 20,
    paddingHorizontal: 10,
    paddingTop: 1,
  },
  borderedBlueSlotsSelected: {
    backgroundColor: common.blue,
    borderRadius: 5,
    borderWidth: px(2),
    borderColor: common.lightBlue,
  },
  noBorderedBlueSlotsSelectedLight: { backgroundColor: background.lightestBlue, borderRadius: 5 },
  noBorderedBlueSlotsSelected: { backgroundColor: common.blue, borderRadius: 5 },
} satisfies Record<string, ViewStyle>;

/**
 * Sends size and line height through the same scaling, so that enlarged letters still fit their
 * line.
 */
const title = (
  fontFamily: string,
  fontSize: number,
  color: string,
  lineHeight: number,
): TextStyle => ({
  fontFamily,
  fontSize: fontResize(fontSize),
  color,
  lineHeight: fontResize(lineHeight),
});

/**
 * One look under two names in `titles`; changing it changes both.
 */
const kind = title(PoppinsMedium, 12, background.progressBubble, 14);

/**
 * The first four entries pair with `surfaces`; the others style the smaller texts of a slot.
 */
const titles = {
  borderedBlueSlotsSelectedLight: title(PoppinsBold, 16, colors.secondary, 20),
  borderedBlueSlotsSelected: title(PoppinsSemiBold, 13.5, colors.white, 20),
  noBorderedBlueSlotsSelectedLight: title(PoppinsSemiBold, 13.5, common.blue, 20),
  noBorderedBlueSlotsSelected: title(PoppinsSemiBold, 13.5, colors.white, 20),
  timeSlotTypeTextSelectedLight: title(PoppinsBold, 13, colors.newBlue, 16),
  timeSlotTypeText: kind,
  timeSlotTypeTextNoBorder: kind,
  timeSlotTimeType: title(PoppinsBold, 14, colors.secondary, 20),
};

/**
 * The variant follows the common style and may override it. With no variant the bare look applies,
 * which sets font and colour but no size.
 */
const titleLook = (variant?: keyof typeof titles) => [
  styles.title,
  variant ? titles[variant] : styles.bareTitle,
];

/**
 * `surface` is the ground under each button; a `type` replaces its background colour and keeps the
 * centring.
 */
const styles = StyleSheet.create({
  surface: { backgroundColor: background.secondary, justifyContent: 'center' },
  title: { textAlign: 'center' },
  bareTitle: { fontFamily: PoppinsMedium, color: background.deepOrange },
  loader: { margin: 13 },
});
