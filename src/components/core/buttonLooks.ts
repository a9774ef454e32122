/*
 * Turns short descriptions into a table of button styles, keyed by variant. Small helpers build
 * the entries: `title` makes the text style, and the others pair such a style with a box, or leave
 * the box out. They run while the module is loaded, so the theme and the scaling functions must be
 * ready by then, and a later change to either doesn't reach the table. The table's keys make up
 * `ButtonVariant`, against which the exported margins and the set of spread variants are checked
 * as well.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { getHorizontalPadding } from '@/foundation/theme/platformLayout';
import { fontResize, pxToPercent as px } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

/**
 * The palettes don't tell where a colour ends up: `background.deepOrange` colours many titles, and
 * `text.primary` some borders. `background.deepOrange` and `text.deepOrange` are separate entries,
 * and both are used below, so look up which one a variant reads before changing either.
 */
const { background, common, text } = Theme.colors;

/**
 * Weight is chosen by font family alone; no look sets `fontWeight`. The keys double as the type of
 * the `font` argument of `title`, so a misspelt weight fails to compile.
 */
const fonts = {
  Regular: Theme.fonts.PoppinsRegular,
  Medium: Theme.fonts.PoppinsMedium,
  SemiBold: Theme.fonts.PoppinsSemiBold,
  Bold: Theme.fonts.PoppinsBold,
};

/** What a variant adds to the bare touchable and to the bare title. */
interface Look {
  /**
   * Left out by the variants that are text only. Numbers in a box come in two kinds: those passed
   * through `px` are scaled, and plain ones are used as they stand. `paleCard` has a plain border
   * of 4, for instance, while `cancelButtonNew` overrides it with `px(4)`, so the two can differ
   * in thickness on a device.
   */
  box?: ViewStyle;
  /**
   * `borderedSmallOrangeBg`, `borderedMiniGrey` and `NotNownoBorderOrange` have none, so code that
   * reads a look must cope with undefined here.
   */
  title?: TextStyle;
}

/**
 * Builds a text style from unscaled sizes: `title(text.primary, 'SemiBold', 15, 22, all(12))`
 * gives a font size of `fontResize(15)`, a line height of `px(22)` and a padding of `px(12)`.
 * Without a line height the key is missing altogether, as spreading undefined adds nothing, and
 * the text keeps its natural height. `more` is spread last, so it wins over the rest, and its
 * lengths are not scaled here: the caller wraps them in `px` or means them as they are, like the
 * `padding: 10` of `disabledWithoutBorder`.
 */
const title = (
  color: string,
  font: keyof typeof fonts,
  size: number,
  lineHeight?: number,
  more?: TextStyle,
): TextStyle => ({
  color,
  fontFamily: fonts[font],
  fontSize: fontResize(size),
  ...(lineHeight && { lineHeight: px(lineHeight) }),
  ...more,
});

/**
 * Gives no box at all, so the touchable gets neither fill nor border from such a variant.
 */
const bare = (style: TextStyle): Look => ({ title: style });

/**
 * The border's width is scaled but the radius of 15 is not. The ground is `background.secondary`
 * unless another is given; variants that should let the page show through pass
 * `background.transparent`. Some variants take only the `box` of the result and spread it before
 * their own values: `slots` starts from a radius of 15 this way and ends with 5, because the later
 * key wins. Putting the spread last would undo such changes.
 */
const outlined = (
  borderColor: string,
  borderWidth: number,
  style?: TextStyle,
  backgroundColor: string = background.secondary,
): Look => ({
  box: { backgroundColor, borderColor, borderWidth: px(borderWidth), borderRadius: 15 },
  title: style,
});

/**
 * Sets a ground and nothing else, so a border or round corners must come in through `box`, as
 * `primary` shows by having neither. `box` is spread last and could even replace the ground.
 */
const filled = (backgroundColor: string, style: TextStyle, box?: ViewStyle): Look => ({
  box: { backgroundColor, ...box },
  title: style,
});

/** A coloured card with an icon at its end. */
const iconCard = (
  backgroundColor: string,
  color: string,
  width: TextStyle['width'],
  paddingLeft = 16,
) =>
  filled(backgroundColor, title(color, 'Bold', 15, undefined, { width }), {
    borderRadius: 15,
    paddingLeft,
  });

/** A card with a thick, pale border. */
const paleCard = (borderColor: string, color: string, box?: ViewStyle): Look => ({
  box: { borderColor, borderWidth: 4, borderRadius: 15, ...box },
  title: title(color, 'Bold', 15),
});

/** A card with a thick, pale border and an icon at its end. */
const paleIconCard = (borderColor: string, color: string): Look => ({
  ...paleCard(borderColor, color, { backgroundColor: background.secondary, paddingLeft: 15 }),
  title: title(color, 'Bold', 15, undefined, { width: '84%' }),
});

/**
 * Padding on all four sides. A more specific key beside it wins for its side:
 * `borderedWhiteFilledOrange` spreads `all(1)` and then sets `paddingTop`, which changes the top
 * alone.
 */
const all = (value: number): TextStyle => ({ padding: px(value) });
/**
 * Leaves the top and bottom without padding, so the height of such a title comes from its line
 * height: 45 in `questionModalStay`, before scaling.
 */
const sides = (value: number): TextStyle => ({ paddingHorizontal: px(value) });
/**
 * Shared by `borderedNextBtn` and `disabledGreyNextBtn`, which also agree in line height and
 * border. Their titles both take 18 + 2 × 13 = 44 in height before scaling, so a button that
 * changes from one to the other keeps its size.
 */
const nextPadding: TextStyle = { paddingVertical: px(13), paddingHorizontal: px(24) };

/**
 * This and the next four styles are single objects shared by several variants: an edit here
 * changes all of them, and code that wrote into one variant's title would change the others too.
 * This one takes 22 + 2 × 12 = 46 in height before scaling.
 */
const orangeText = title(background.deepOrange, 'SemiBold', 15, 22, all(12));
/**
 * For the smaller buttons: 22 + 2 × 8 = 38 in height before scaling, so 8 less than `orangeText`,
 * with a lighter weight as well.
 */
const smallOrangeText = title(background.deepOrange, 'Medium', 13, 22, all(8));
/**
 * Differs from `orangeText` in colour alone. Keep their measures equal, or a button that changes
 * between an orange and a grey variant will change its size.
 */
const grayText = title(text.primary, 'SemiBold', 15, 22, all(12));
/**
 * The grey partner of `smallOrangeText`, again with the same measures. `borderedMiniLight` and
 * `borderedMiniLightGray` rely on this: they share the border width and the margin too, and so
 * differ only in colours.
 */
const smallGrayText = title(text.primary, 'Medium', 13, 22, all(8));
/**
 * Padded on the left only, which leaves room after an icon that stands before the text.
 * `noBorderGray` repeats these measures in another colour and must be changed along with it.
 */
const link = title(background.deepOrange, 'Medium', 13, 22, { paddingLeft: px(10) });

/**
 * `satisfies` checks each entry against `Look` but keeps the exact keys; a plain `Record<string,
 * Look>` annotation would widen `ButtonVariant` to any string. Several variants look alike under
 * different names, so changing one leaves its twin as it was. `buttonWithBackgroundGray` adds two
 * digits to `text.txtGray`, which gives a valid colour only while that entry is a hex colour of
 * six digits; the added 90 is then its opacity, 144 of 255. The percentage widths of the icon
 * cards leave the rest of the row to the icon: 84% leaves 16%.
 */
const looks = {
  // Text only
  noBorderOrange: bare(link),
  NotNownoBorderOrange: {},
  notNowNoBorderOrange: bare(link),
  noBorderGray: bare(title(text.primary, 'Medium', 13, 22, { paddingLeft: px(10) })),
  noBorderOrangeLarge: bare(title(background.deepOrange, 'SemiBold', 15, 22)),
  noBorderOrangeLargeIcon: bare(title(background.deepOrange, 'SemiBold', 15, 22)),
  noBorderOrangeFullWidth: bare(title(background.deepOrange, 'SemiBold', 15, 22)),
  noBorderOrangeCTARightIcon: bare(title(background.deepOrange, 'SemiBold', 14, 22)),
  noBorderOrangeCTARightIconUpArrow: bare(title(background.deepOrange, 'SemiBold', 14, 22)),
  noBorderGrayCTARightIcon: bare(title(text.primary, 'SemiBold', 14, 22)),
  noBorderAvailablity: bare(title(background.deepOrange, 'Medium', 14, 22)),
  secondaryHalfWidth: bare(title(background.deepOrange, 'Medium', 15, 22, all(15))),
  noborderedFilterCancel: bare(title(text.orange, 'SemiBold', 15, 22, all(12))),
  disabledLightSilver: bare(title(text.lightSilver, 'SemiBold', 15, 22, all(12))),
  retrieveClientIDButton: bare(title(text.newBlue, 'Bold', 15, 35)),
  continueButton: bare(title(text.white, 'Bold', 15, 35)),
  clientIdSent: bare(title(background.stongGreen, 'Bold', 15, 35)),
  timeSlotTypeText: bare(title(text.secondary, 'Medium', 12, 14, all(1))),
  timeSlotTypeTextSelectedLight: bare(title(text.secondary, 'Medium', 12, 14, all(1))),
  noBorderUnderline: bare(
    title(text.blueBold, 'Regular', 14, undefined, { textDecorationLine: 'underline' }),
  ),

  // Orange outline
  secondary: outlined(
    background.orange,
    3,
    title(background.deepOrange, 'Medium', 15, 22, all(17)),
    background.transparent,
  ),
  bordered: outlined(background.darkOrange, 4, orangeText),
  borderedFullWidth: outlined(background.darkOrange, 4, orangeText),
  borderedFullWidthLight: outlined(background.orange, 3, orangeText),
  borderedFullWidthMini: outlined(background.orange, 3, smallOrangeText),
  borderedWithLeftIcon: outlined(background.darkOrange, 4, orangeText),
  borderedWithRightIcon: outlined(background.darkOrange, 4, orangeText),
  borderedHalfWidth: outlined(background.darkOrange, 4, orangeText),
  borderedHalfWidthDoubleCTA: outlined(background.darkOrange, 4, orangeText),
  borderedHalfWidthMediumFont: outlined(
    background.darkOrange,
    4,
    title(background.deepOrange, 'Medium', 15, 22, all(12)),
  ),
  borderedDeepOrange: outlined(background.deepOrange, 4, orangeText),
  borderedNextBtn: outlined(
    background.orange,
    4,
    title(background.orange, 'SemiBold', 15, 18, nextPadding),
  ),
  borderedOrange: {
    box: { ...outlined(background.deepOrange, 3).box, height: 47 },
    title: title(text.orange, 'SemiBold', 13, undefined, sides(16)),
  },
  borderedOrangeSelectDate: outlined(
    background.orange,
    3,
    title(text.deepOrange, 'SemiBold', 13, 22, all(8)),
  ),
  borderedSharebleRecord: outlined(background.orange, 3, orangeText),
  borderedMini: outlined(background.orange, 3, smallOrangeText),
  borderedMiniOrangedark: outlined(background.darkOrange, 3, smallOrangeText),
  borderedMiniWelcomeEnroll: outlined(background.orange, 3, smallOrangeText),
  borderedMiniHighlightEnroll: outlined(background.darkOrange, 4, smallOrangeText),
  borderedMiniLight: outlined(background.orange, 3, smallOrangeText),
  borderedMiniLightLatest: outlined(background.orange, 3, smallOrangeText, background.transparent),
  borderedMiniLightApplyFilter: outlined(
    background.orange,
    3,
    title(text.deepOrange, 'SemiBold', 15, 22, all(12)),
  ),
  borderedThikMini: outlined(background.orange, 4, smallOrangeText),
  borderedThikMiniNormalFont: outlined(background.orange, 4, smallOrangeText),
  borderedSmall: outlined(
    background.orange,
    1,
    title(background.deepOrange, 'Medium', 11, 16, sides(8)),
  ),
  borderedSmallOrangeBg: outlined(background.orange, 3),
  atpcBorderedMiniLight: outlined(
    background.orange,
    3,
    title(background.orange, 'SemiBold', 15, 45, sides(13)),
  ),
  atpcBorderedMiniLightVisit: outlined(
    background.orange,
    3,
    title(background.orange, 'SemiBold', 15, 45, sides(13)),
  ),
  atpcBorderedMiniLightLatest: outlined(
    background.orange,
    3,
    title(background.orange, 'SemiBold', 15, 45, sides(13)),
    background.transparent,
  ),
  questionModalStay: outlined(
    background.orange,
    3,
    title(background.orange, 'SemiBold', 15, 45, sides(13)),
    background.transparent,
  ),
  cancelButton: outlined(background.orange, 3, title(text.orange, 'SemiBold', 15, 22, all(12))),
  cancelButtonCheckin: outlined(
    background.orange,
    3,
    title(text.orange, 'SemiBold', 15, 22, all(12)),
  ),

  // Grey outline
  secondaryGray: outlined(common.gray, 3, title(text.lightSilver, 'SemiBold', 15, 15, all(15))),
  secondaryGrayVisit: outlined(
    common.visitgray,
    3,
    title(text.lightSilver, 'SemiBold', 15, 45, sides(13)),
  ),
  secondaryGrayStart: outlined(
    common.gray,
    3,
    title(text.lightSilver, 'SemiBold', 15, 45, sides(13)),
  ),
  secondaryGrayWhite: outlined(text.primary, 3, grayText),
  secondaryGrayWhiteLatest: outlined(
    text.primary,
    3,
    title(text.primary, 'SemiBold', 15, 45, sides(13)),
    background.transparent,
  ),
  secondaryBordered: outlined(common.gray, 3, orangeText),
  disabledGrey: outlined(
    background.darkGray,
    2,
    title(text.secondary, 'SemiBold', 15, 22, all(12)),
  ),
  disabledGreyNextBtn: outlined(
    common.gray,
    4,
    title(text.lightSilver, 'SemiBold', 15, 18, nextPadding),
  ),
  disabledGreyNextBtnWithLoader: outlined(
    background.hospitalShadowGray,
    4,
    title(text.primary, 'Bold', 15, 18, sides(10)),
  ),
  borderedGray: outlined(common.gray, 3, grayText),
  borderedGraySmall: outlined(common.gray, 1, title(text.primary, 'Medium', 11, 16, sides(8))),
  borderedGrayWithOrangeText: outlined(
    common.gray,
    3.7,
    title(text.deepOrange, 'SemiBold', 15, 22, all(12)),
  ),
  borderedGrayWithOrangeTextNew: outlined(
    common.gray,
    3.7,
    title(text.deepOrange, 'SemiBold', 15, 22, all(12)),
  ),
  borderedMiniGrey: outlined(common.gray, 3),
  borderedMiniLightGray: outlined(common.gray, 3, smallGrayText),
  borderedMiniLightGraydark: outlined(background.darkGray, 3, smallGrayText),
  labeled: outlined(common.gray, 1, title(text.secondary, 'Regular', 14, 22, all(12))),
  reschedulebutton: outlined(common.gray, 3, grayText),
  reschedulebuttoncheckin: outlined(common.gray, 3, grayText),
  questionModalLeave: outlined(
    text.primary,
    2.5,
    title(text.primary, 'SemiBold', 16, 45, sides(13)),
    background.transparent,
  ),

  // Blue outline and slots
  borderedBlue: outlined(common.blue, 4, title(common.blue, 'SemiBold', 15, 22, all(12))),
  borderedBlueSlots: {
    box: { ...outlined(common.lightBlue, 2).box, borderRadius: 5 },
    title: title(common.blue, 'SemiBold', 13.5, 20, all(1)),
  },
  slots: {
    box: { ...outlined(common.gray, 1).box, borderRadius: 5, height: px(34), alignItems: 'center' },
    title: title(text.primary, 'Regular', 14, undefined, sides(2)),
  },
  slotSelected: {
    box: {
      ...outlined(common.lightBlue, 3).box,
      borderRadius: 5,
      height: px(34),
      alignItems: 'center',
    },
    title: title(text.primary, 'Regular', 14, undefined, sides(2)),
  },

  // Filled
  primary: filled(background.deepOrange, title(background.secondary, 'SemiBold', 15, 22, all(17))),
  primaryHalfWidth: filled(
    background.deepOrange,
    title(background.secondary, 'Medium', 15, 22, all(15)),
  ),
  disabled: filled(background.manatee, title(background.secondary, 'Regular', 11, 22, all(12)), {
    borderWidth: px(2),
    borderColor: background.darkGray,
  }),
  borderedFilledOrange: filled(background.orange, title(common.white, 'Bold', 15), {
    borderRadius: px(15),
  }),
  disabledWithFilled: filled(background.updatedButtonDisabled, title(text.white, 'Bold', 15), {
    borderRadius: px(15),
  }),
  filledRed: filled(background.shadedRed, title(text.darkRed, 'Bold', 15), {
    borderRadius: px(15),
  }),
  borderedwithorange: filled(
    background.darkOrange,
    title(background.secondary, 'SemiBold', 15, 22, all(12)),
    { borderRadius: 15 },
  ),
  disabledWithoutBorder: filled(
    background.shadedGray,
    title(background.secondary, 'Bold', 15, undefined, { padding: 10 }),
    { borderRadius: 15 },
  ),
  borderWithFilledBlue: filled(
    background.blueBold,
    title(text.white, 'Bold', 15, undefined, { padding: 10 }),
    { borderRadius: 15 },
  ),
  disabledWithShadowGreenFilled: filled(
    background.sendClientID,
    title(background.stongGreen, 'Bold', 15),
    { borderRadius: 15 },
  ),
  disabledWithLightFilled: filled(common.shadowGrayBorder, title(common.stongGray, 'Bold', 15), {
    borderRadius: 15,
  }),
  borderedWhiteFilledOrange: filled(
    background.deepOrange,
    title(common.white, 'SemiBold', 14.7, 29, { ...all(1), paddingTop: 1 }),
    { borderWidth: px(4), borderColor: background.secondary, borderRadius: 60 },
  ),
  noBorderOrangeBgSmall: filled(
    background.deepOrange,
    title(text.white, 'Medium', 14, undefined, { paddingRight: px(getHorizontalPadding()) }),
    { paddingHorizontal: px(1) },
  ),
  borderedBlueSlotsSelectedLight: filled(
    background.lightestBlue,
    title(common.blue, 'SemiBold', 13.5, 20, all(1)),
    { borderWidth: px(2), borderColor: common.lightBlue, borderRadius: 5 },
  ),
  borderedBlueSlotsSelected: filled(common.blue, title(text.white, 'SemiBold', 13.5, 20, all(1)), {
    borderWidth: px(2),
    borderColor: common.lightBlue,
    borderRadius: 5,
  }),
  borderedGraySlotsSelected: filled(
    background.primary,
    title(background.black, 'Regular', 14, 26, { paddingLeft: px(10) }),
    { borderWidth: px(2), borderColor: common.silver, borderRadius: 5 },
  ),

  // Icon cards
  enableButtonLightOrange: {
    box: { backgroundColor: common.shadowOrange, borderRadius: 15, paddingLeft: 16 },
    title: title(text.stongTextOrange, 'Bold', 15, undefined, { paddingRight: 1 }),
  },
  buttonWithIconDark: iconCard(common.blue, text.white, '84%'),
  buttonWithIconDarkNew: iconCard(common.blue, text.white, '84%'),
  buttonWithIconlightBlue: iconCard(common.shadowBlue, common.blue, '84%'),
  buttonWithIconGreenBG: iconCard(background.sendClientID, background.stongGreen, '84%'),
  buttonWithBackgroundGray: iconCard(`${text.txtGray}90`, text.white, '88%', 18),
  buttonWithBlueIcon: iconCard(common.shadowBlue, text.newBlue, '84%'),
  buttonWithBlueIconDarkBlueText: iconCard(common.shadowBlue, common.blue, '84%'),
  buttonWithOrangeIcon: iconCard(common.shadowOrange, text.stongTextOrange, '80%', 15),
  buttonWithOrangeIconNew: iconCard(common.shadowOrange, text.stongTextOrange, '80%', 15),
  buttonIconDeepOrange: iconCard(background.deepOrange, text.white, '88%', 18),
  buttonIconOrange: iconCard(background.orange, text.white, '88%', 18),
  buttonWithRedIconNew: iconCard(background.shadedRed, text.darkRed, '84%'),
  buttonWithRedIconWithFullSize: iconCard(background.shadedRed, text.darkRed, '90%'),

  // Shadow cards
  borderOnlyShadowBlue: paleCard(common.shadowBlue, text.newBlue, {
    backgroundColor: background.secondary,
    borderRadius: 20,
  }),
  borderOnlyShadowOrange: paleCard(common.shadowOrange, background.stongOrange),
  borderOnlyShadowGrey: paleCard(text.lightSilver, text.lightSilver),
  borderOnlyShadowGray: paleCard(common.shadowGrayBorder, text.darkGrayText),
  cancelButtonNew: paleCard(common.shadowOrange, text.orange, { borderWidth: px(4) }),
  borderShadowblue: paleIconCard(common.shadowBlue, text.newBlue),
  borderShadowGray: paleIconCard(text.grayMedium, text.darkGrayText),
  borderShadowFullGreen: paleIconCard(background.sendClientID, background.stongGreen),
} satisfies Record<string, Look>;

/**
 * Follows the table, so a new entry is a valid variant at once, and renaming one makes the
 * compiler point out its old name in the margins and the set below. What it can't point out is an
 * omission: a new variant has no margin and isn't spread until it is added there by hand. The set
 * also admits undefined as a type, so that it can be asked about a button without a variant; the
 * answer is then false.
 */
export type ButtonVariant = keyof typeof looks;

/** Every variant of the button. All lengths are worked out once, when the kit is first loaded. */
export const buttonLooks: Record<ButtonVariant, Look> = looks;

/** A title without a variant, or with one that says nothing about it. */
export const bareTitle: TextStyle = {
  color: background.deepOrange,
  fontFamily: fonts.Medium,
  fontSize: fontResize(14),
};

/** Space above and below the content of some variants, in design pixels. */
export const buttonMargins: { [variant in ButtonVariant]?: number } = {
  borderedMini: 6,
  noBorderOrange: 6,
  borderedMiniWelcomeEnroll: 5,
  borderedMiniHighlightEnroll: 5,
  borderedMiniLight: 5,
  borderedMiniLightGray: 5,
  borderedGraySmall: 5,
  borderedSmall: 5,
  noBorderOrangeBgSmall: 5,
};

/** Variants whose icon and title stand at the ends of the button. */
export const spreadVariants = new Set<ButtonVariant | undefined>([
  'buttonWithIconDark',
  'buttonWithBlueIcon',
  'buttonWithBlueIconDarkBlueText',
  'buttonWithOrangeIcon',
  'buttonWithIconDarkNew',
  'buttonWithOrangeIconNew',
  'borderShadowblue',
  'borderShadowGray',
  'borderShadowFullGreen',
  'buttonWithIconGreenBG',
  'buttonWithIconlightBlue',
  'enableButtonLightOrange',
]);
