/*
 * Shows the button in each of its looks, then with icons, busy, disabled and as a time slot. The
 * plain variants come from the table of looks itself, while the other stories pick the types they
 * need by hand.
 */
import { View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { buttonLooks, type ButtonVariant } from '@/components/core/buttonLooks';
import { LRVButton } from '@/components/core/LRVButton';

/**
 * Read from the table, so a look added there appears here without a change. `Object.keys` gives
 * plain strings, hence the cast.
 */
const variants = Object.keys(buttonLooks) as ButtonVariant[];
/** Their titles are white: the caller draws the coloured box around them. */
const onOrange: ButtonVariant[] = ['continueButton'];

/**
 * For types outside `onOrange` the style is `false`, which React Native ignores.
 */
export const Variants = () => (
  <View style={{ gap: 10 }}>
    {variants.map((type) => (
      <View key={type} style={onOrange.includes(type) && { backgroundColor: '#E35205' }}>
        <LRVButton type={type} title={type} height={44} onPress={() => undefined} />
      </View>
    ))}
  </View>
);

/**
 * `as const` keeps the names as literal types; as plain strings they wouldn't fit `type`. The long
 * title shows what becomes of the icon when space runs out.
 */
export const WithIcons = () => (
  <View style={{ gap: 10 }}>
    {(['buttonWithBlueIcon', 'buttonIconOrange', 'borderShadowGray', 'bordered'] as const).map(
      (type) => (
        <LRVButton
          key={type}
          type={type}
          title="See the whole visit of Sir Barksalot the Third"
          height={48}
          iconSrc={IconAssets.button_forward}
          iconPosition="right"
          iconSize="mediumLarge"
        />
      ),
    )}
    <LRVButton
      type="buttonWithBlueIcon"
      title="Icon on the left"
      height={48}
      iconSrc={IconAssets.calendar}
      iconPosition="left"
      iconSize="medium"
      paddingRight={8}
    />
  </View>
);

/**
 * Three ways to be busy: a loader alone, a loader with the title on a disabled button, and the
 * flag for a download on a button with an icon.
 */
export const Busy = () => (
  <View style={{ gap: 10 }}>
    <LRVButton type="borderedFilledOrange" title="Sending" height={48} showLoader />
    <LRVButton type="bordered" title="Sending" showLoader showLoaderTitle disabled />
    <LRVButton
      type="borderShadowGray"
      title="Download"
      height={48}
      iconSrc={IconAssets.button_forward}
      iconPosition="right"
      loadingLabRecordDownLoad
    />
  </View>
);

export const Disabled = () => (
  <LRVButton type="disabledWithFilled" title="Next" height={48} disabled />
);

/**
 * `type` and `textType` are set separately and have to be chosen as a pair, here both for the
 * light selected look.
 */
export const TimeSlot = () => (
  <LRVButton
    type="borderedBlueSlotsSelectedLight"
    textType="timeSlotTypeTextSelectedLight"
    title="9:00 a.m."
    slotTypeText="In-room"
    isSlotType
    height={44}
  />
);
