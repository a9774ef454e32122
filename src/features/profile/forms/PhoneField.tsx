/*
 * Combines a masked phone input with a button that marks the number as preferred. The text input
 * gets the caller's props, while isPreferred and onPrefer concern only the button. The component
 * stores nothing: the form outside owns both the number and the preference.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { phoneMask } from '@/components/inputs/field/mask';
import { LRVTextInput } from '@/components/inputs/LRVTextInput';
import { TextView, TouchableView } from '@/foundation/primitives';
import { SettingsTexts } from '@/foundation/tables/texts/SettingsTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

const { background, text } = Theme.colors;

/**
 * The caller's input props are spread first, so mask, keyboardType, autoComplete and testID set
 * here win over them.
 */
interface PhoneFieldProps extends ComponentProps<typeof LRVTextInput> {
  /**
   * Takes precedence in the label's colour: a preferred phone is orange even when empty. Otherwise
   * the colour depends on whether there is a number.
   */
  isPreferred: boolean;
  /**
   * Also called when the field is empty. The button then merely gives no press feedback
   * (activeOpacity 1), so the caller has to decide whether an empty number may be preferred.
   */
  onPrefer: () => void;
  /**
   * The stem of four ids: the input uses it as it is, and the button, its text and its icon add
   * '/preferred-btn', '/preferred/name-text' and '/preferred/radio-img'.
   */
  testID: string;
}

/** One of the client's numbers, which can be made the preferred one. */
export const PhoneField = ({ isPreferred, onPrefer, testID, ...field }: PhoneFieldProps) => (
  <View>
    <LRVTextInput
      {...field}
      mask={phoneMask}
      keyboardType="numeric"
      autoComplete="tel"
      testID={tID(testID)}
    />
    <TouchableView
      style={styles.preferred}
      activeOpacity={field.value ? 0.5 : 1}
      accessibilityRole="button"
      accessibilityLabel={SettingsTexts.SELECT_PREFER}
      accessibilityHint={SettingsTexts.SELECT_PREFER_MSG}
      accessibilityState={{ selected: isPreferred }}
      aria-pressed={isPreferred}
      testID={tID(`${testID}/preferred-btn`)}
      onPress={onPrefer}
    >
      <TextView
        size={13}
        color={
          isPreferred ? text.stongTextOrange : field.value ? text.textGray : background.darkGray
        }
        testID={tID(`${testID}/preferred/name-text`)}
      >
        {SettingsTexts.PREFERED_TEXT}
      </TextView>
      <Icon
        source={isPreferred ? IconAssets.radio_checkedStart : IconAssets.radio_uncheck_newStart}
        size={17}
        accessibilityLabel={SettingsTexts.PREFERED_RADIO_ICON}
        accessibilityHint={SettingsTexts.PREFERED_RADIO_ICON_HINT}
        testID={tID(`${testID}/preferred/radio-img`)}
      />
    </TouchableView>
  </View>
);

const styles = StyleSheet.create({
  // Lies at the end of the label's line, and reaches into the space above.
  preferred: {
    position: 'absolute',
    top: -10,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 44,
    paddingTop: 8,
    paddingLeft: 12,
  },
});
