import { StyleSheet, View, type ViewStyle } from 'react-native';
import { IconAssets } from '@/components/assets';
import { LRVIcons } from '@/components/core/LRVIcons';
import { TextView, TouchableView } from '@/foundation/primitives';
import { pxToPercent } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

const { background, common, text: colors } = Theme.colors;
const { PoppinsRegular, PoppinsSemiBold } = Theme.fonts;

/** Lists of the services write the same fields with capitals. */
interface SelectionOption {
  id?: string | number;
  value?: string;
  Value?: string | number | null;
  /** Shown instead of `value`. */
  Text?: string;
  /** A radio button that can't be chosen. */
  disabled?: boolean;
  /** Puts an asterisk after a disabled option. */
  highlight?: boolean;
}

interface LRVSelectionProps<Option extends SelectionOption> {
  data: readonly Option[];
  /**
   * What is chosen: the `value` of an option; with `isRadioList` an option; with `multiSelect`
   * options of `data`; for check boxes whether they are ticked.
   */
  selectedData?: Option | readonly Option[] | string | boolean | null;
  /** Gets the pressed option. What is chosen then is up to the caller. */
  onSelect?: (option: Option) => void;
  /** Chips without a type. */
  type?: 'Radio' | 'CheckBox';
  multiSelect?: boolean;
  /** Compares options by their `Value`. */
  isRadioList?: boolean;
  testID?: string;
  font?: string;
  font_Size?: number;
  /** Of the labels, except those of chips. */
  color?: string;
  /** Of each chip. */
  width?: ViewStyle['width'];
  /** Space at the sides of a chip's label. */
  paddingHorizontal?: number;
  /** Stands before the value of a check box. */
  checkBoxLabel?: string;
  /** A check box without its label. */
  hideLabel?: boolean;
  'flex-jc'?: ViewStyle['justifyContent'];
}

/** Radio buttons, check boxes or chips. */
export function LRVSelection<Option extends SelectionOption>({
  data,
  selectedData,
  onSelect,
  type,
  multiSelect,
  isRadioList,
  testID = '',
  font = PoppinsRegular,
  font_Size = 14,
  color = colors.secondary,
  width,
  paddingHorizontal = 14,
  checkBoxLabel = '',
  hideLabel,
  'flex-jc': justifyContent = 'space-between',
}: LRVSelectionProps<Option>) {
  const isChosen = (option: Option) => {
    if (type === 'CheckBox') return selectedData === true;
    if (type === 'Radio' && isRadioList) {
      return !!selectedData && (selectedData as Option).Value === option.Value;
    }
    if (!type && multiSelect) return !!(selectedData as readonly Option[])?.includes(option);
    return option.value === selectedData;
  };

  const radio = (option: Option, id: string) => (
    <>
      {option.disabled ? (
        <View style={styles.disabledRadio} />
      ) : (
        <LRVIcons
          iconName={isChosen(option) ? IconAssets.radio_checked : IconAssets.radio_unchecked}
          w={25}
          h={25}
          testID={`${id}/radio-img`}
          accessibilityLabel={`${labelOf(option)} Radio Icon`}
          accessibilityHint={`this is the radio icon of ${labelOf(option)}`}
        />
      )}
      <TextView
        size={font_Size}
        font={font}
        color={option.disabled ? colors.gray : color}
        flex-s={1}
        testID={`${id}/name-img`}
      >
        {labelOf(option)}
      </TextView>
    </>
  );

  const checkBox = (option: Option) => (
    <>
      <LRVIcons
        iconName={isChosen(option) ? IconAssets.checked : IconAssets.unchecked}
        w={27}
        h={27}
        accessibilityLabel={`${labelOf(option)} Checkbox Icon`}
        accessibilityHint={`this is the checkbox icon of ${labelOf(option)}`}
      />
      {!hideLabel && (
        <TextView size={font_Size} font={font} color={color} flex-s={1}>
          {checkBoxLabel}
          {option.value}
        </TextView>
      )}
    </>
  );

  const chip = (option: Option) => (
    <View
      style={[
        styles.chip,
        isChosen(option) && styles.chosenChip,
        multiSelect && styles.raised,
        { paddingHorizontal: pxToPercent(paddingHorizontal) },
      ]}
    >
      <TextView
        size={font_Size}
        align="center"
        font={!multiSelect && isChosen(option) ? PoppinsSemiBold : font}
        color={!multiSelect && isChosen(option) ? colors.orange : colors.secondary}
      >
        {labelOf(option)}
      </TextView>
    </View>
  );

  return (
    <View style={[styles.list, { justifyContent }]}>
      {data.map((option, index) => {
        const id = `${testID}/${index}`;
        return (
          <TouchableView
            key={id}
            style={
              type ? [styles.row, type === 'Radio' && styles.wholeRow] : [styles.chipBox, { width }]
            }
            accessibilityRole="button"
            accessibilityLabel={`Select ${checkBoxLabel}${labelOf(option)}`}
            accessibilityHint={`Tap here to select ${checkBoxLabel}${labelOf(option)}`}
            accessibilityState={{ selected: isChosen(option) }}
            aria-pressed={isChosen(option)}
            disabled={type === 'Radio' && option.disabled}
            testID={id}
            onPress={() => onSelect?.(option)}
          >
            {type === 'Radio' && radio(option, id)}
            {type === 'CheckBox' && checkBox(option)}
            {!type && chip(option)}
          </TouchableView>
        );
      })}
    </View>
  );
}

const labelOf = ({ Text, value = '', highlight, disabled }: SelectionOption) =>
  Text ? Text + (highlight && disabled ? '*' : '') : value;

const styles = StyleSheet.create({
  list: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 7, rowGap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
  wholeRow: { width: '100%' },
  disabledRadio: {
    width: pxToPercent(25),
    height: pxToPercent(25),
    borderRadius: 99,
    opacity: 0.5,
    backgroundColor: colors.gray,
  },
  chipBox: { maxWidth: '100%' },
  // The space of a chosen chip's thicker border belongs to the others' padding.
  chip: {
    minHeight: 44,
    justifyContent: 'center',
    paddingVertical: 7,
    margin: 2,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: common.gray,
    backgroundColor: background.secondary,
  },
  chosenChip: { margin: 0, minHeight: 48, borderWidth: 3, borderColor: colors.orange },
  raised: { boxShadow: '3px 3px 5px rgba(0, 0, 0, 0.1)' },
});
