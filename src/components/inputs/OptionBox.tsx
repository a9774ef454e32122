import type { ReactNode } from 'react';
import { StyleSheet, View, type TouchableOpacityProps } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { TextView, TouchableView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';

const { background, common, text } = Theme.colors;

interface OptionBoxProps extends Pick<
  TouchableOpacityProps,
  'accessibilityHint' | 'accessibilityLabel' | 'disabled' | 'onPress' | 'testID'
> {
  isSelected: boolean;
  /** Of several options only one can be chosen. */
  isSingle?: boolean;
  /** What the option says. */
  children: ReactNode;
  iconTestID?: string;
}

/** An option in a frame of its own, blue and ticked once it is chosen. */
export const OptionBox = ({
  isSelected,
  isSingle,
  children,
  iconTestID,
  ...box
}: OptionBoxProps) => {
  const icons = isSingle ? circles : squares;
  return (
    <View style={[styles.halo, isSelected && styles.selectedHalo]}>
      <TouchableView
        accessibilityRole="checkbox"
        accessibilityState={{ checked: isSelected }}
        aria-checked={isSelected}
        activeOpacity={0.6}
        {...box}
        style={[styles.option, isSelected && styles.selected]}
      >
        {children}
        <Icon
          source={isSelected ? icons.ticked : icons.empty}
          size={isSingle ? 24 : 32}
          accessible={false}
          testID={iconTestID}
        />
      </TouchableView>
    </View>
  );
};

const squares = { ticked: IconAssets.checkBox_check, empty: IconAssets.checkBox_uncheck };
const circles = { ticked: IconAssets.circular_check, empty: IconAssets.circular_unCheck };

interface OptionCountProps {
  /** A text is shown even when it is "0". */
  count: number | string;
  isSelected: boolean;
  testID: string;
}

/** How many records an option stands for. */
export const OptionCount = ({ count, isSelected, testID }: OptionCountProps) =>
  count ? (
    <TextView
      size={15}
      font={isSelected ? Theme.fonts.PoppinsMedium : Theme.fonts.PoppinsRegular}
      color={isSelected ? text.newBlue : text.lowgray}
      testID={testID}
    >
      {` (${count})`}
    </TextView>
  ) : null;

const styles = StyleSheet.create({
  // The box itself lines up with what is above and below it.
  halo: { marginHorizontal: -3, padding: 3, borderRadius: 15 },
  selectedHalo: { backgroundColor: common.shadowBlue },
  option: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: common.shadowGrayBorder,
    backgroundColor: background.secondary,
  },
  selected: { borderColor: text.newBlue },
});
