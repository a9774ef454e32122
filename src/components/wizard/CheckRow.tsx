/*
 * Draws one possible answer as a framed card: an optional picture, the text and a box whose image
 * follows isChecked and disabled. The row keeps no state of its own: a press calls onPress, and
 * the look changes once the parent hands back another isChecked. Card and box are nested and get
 * the same onPress and disabled, so a change to one of them belongs in the other too.
 */
import { useId } from 'react';
import { Pressable, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { IconAssets } from '@/components/assets';
import { ImageView, TextView, TouchableView } from '@/foundation/primitives';
import { cardFrame } from '@/foundation/theme/cardFrame';
import { Theme } from '@/foundation/theme/Theme';

const { common, text: colors } = Theme.colors;

interface CheckRowProps {
  text: string;
  isChecked: boolean;
  /**
   * Stops the card and the box alike. The box then shows its disabled image even when isChecked is
   * true, while the blue frame and the blue text stay.
   */
  disabled?: boolean;
  picture?: ImageSourcePropType;
  /** Of the list, from 0; a part of the pictures' ids. */
  index: number;
  /**
   * Runs for ticking and for unticking, without a value: the owner works out the new state.
   */
  onPress: () => void;
  testID: string;
}

/** One of several answers, with its check box. A tap anywhere on the row ticks it. */
export function CheckRow({
  text,
  isChecked,
  disabled,
  picture,
  index,
  onPress,
  testID,
}: CheckRowProps) {
  // Links the box to the text through aria-describedby; useId gives each row on the page an id of
  // its own.
  const textId = useId();
  const label = `Checkbox ${isChecked ? 'checked' : 'not checked'}`;
  const { checkBox_check, checkBox_disable, checkBox_uncheck } = IconAssets;

  return (
    <View style={[styles.halo, isChecked && styles.checkedHalo]}>
      <Pressable
        // The box does the same for a keyboard and a screen reader.
        accessible={false}
        tabIndex={-1}
        disabled={disabled}
        onPress={onPress}
        style={[styles.row, isChecked && styles.checkedRow]}
      >
        {picture && (
          <View style={styles.picture}>
            <ImageView
              source={picture}
              resizeMode="contain"
              accessibilityRole="image"
              accessibilityLabel={text}
              testID={`schedule/whyareyoucomingin/image${index}`}
              style={styles.icon}
            />
          </View>
        )}
        <TextView
          size={15}
          line-h={20}
          font={Theme.fonts.PoppinsMedium}
          color={isChecked ? colors.newBlue : colors.secondary}
          id={textId}
          style={styles.text}
        >
          {text}
        </TextView>
        <TouchableView
          accessibilityRole="button"
          accessibilityLabel={label}
          accessibilityHint={text}
          {...{ 'aria-describedby': textId }}
          disabled={disabled}
          onPress={onPress}
          testID={testID}
          style={styles.button}
        >
          <ImageView
            source={disabled ? checkBox_disable : isChecked ? checkBox_check : checkBox_uncheck}
            resizeMode="contain"
            accessibilityLabel={label}
            accessibilityHint={text}
            testID={`schedule/whyareyoucomingin/checkbox-image${index}`}
            style={styles.check}
          />
        </TouchableView>
      </Pressable>
    </View>
  );
}

/**
 * The halo's margin of -3 makes up for its border of 3, so the card lies where it would without a
 * halo. The checked styles come second in their arrays, and so their border colours win.
 */
const styles = StyleSheet.create({
  // There from the start, so that a tick moves nothing.
  halo: { margin: -3, borderWidth: 3, borderRadius: 18, borderColor: 'transparent' },
  checkedHalo: { borderColor: common.shadowBlue },
  row: {
    ...cardFrame,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 50,
    paddingLeft: 12,
  },
  checkedRow: { borderColor: common.borderBlue },
  picture: { marginRight: 12 },
  icon: { width: 36, height: 36, flexGrow: 0 },
  text: { flex: 1, paddingVertical: 6 },
  button: { alignItems: 'center', justifyContent: 'center', width: 56, minHeight: 48 },
  check: { width: 32, height: 32, flexGrow: 0 },
});
