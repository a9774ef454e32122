/*
 * Draws a pressable row with an optional picture, a label and an icon at its end. It keeps no
 * selection of its own: `isSelected` drives the colours, the default end icon, the default hint
 * and the state told to screen readers. A press only calls `onClick`, and the look changes once
 * the caller passes the new value.
 */
import { StyleSheet, type ImageSourcePropType } from 'react-native';
import { IconAssets } from '@/components/assets';
import { ContainerView, ImageView, TextView, TouchableView } from '@/foundation/primitives';
import { pxToPercent } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

interface LRVCheckBoxItemProps {
  label: string;
  img?: ImageSourcePropType;
  isSelected?: boolean;
  /** Ends the row, in place of the check mark. */
  endIcon?: ImageSourcePropType;
  /**
   * Spoken in place of `label`. An empty string counts as missing, so a caller may pass '' and the
   * label is read.
   */
  accessLebel?: string;
  /**
   * When empty or missing, "Selected" or "Tap to select" is spoken, depending on `isSelected`.
   */
  accessHint?: string;
  onClick?: () => void;
  testID?: string;
}

/** A row to choose: blue, with a halo and a check mark, once its caller says that it is chosen. */
export function LRVCheckBoxItem({
  label,
  img,
  isSelected = false,
  endIcon = isSelected ? IconAssets.circular_check : IconAssets.circular_unCheck,
  accessLebel,
  accessHint,
  onClick,
  testID = '',
}: LRVCheckBoxItemProps) {
  // One lookup gives text, halo and border together, so the three can't disagree about the state.
  const look = looks[isSelected ? 'chosen' : 'open'];
  return (
    <TouchableView
      accessibilityRole="button"
      accessibilityLabel={accessLebel || label}
      accessibilityHint={accessHint || (isSelected ? 'Selected' : 'Tap to select')}
      accessibilityState={{ selected: isSelected }}
      aria-pressed={isSelected}
      activeOpacity={1}
      onPress={onClick}
      testID={testID}
      style={[styles.halo, { backgroundColor: look.halo }]}
    >
      <ContainerView style={[styles.row, { borderColor: look.border }]}>
        {img && (
          <ImageView
            source={img}
            accessible={false}
            resizeMode="contain"
            w={24}
            h={24}
            testID={`${testID}/icon`}
          />
        )}
        <TextView font={Theme.fonts.PoppinsMedium} size={15} color={look.text} style={styles.label}>
          {label}
        </TextView>
        <ImageView
          source={endIcon}
          accessible={false}
          resizeMode="contain"
          w={29}
          h={29}
          testID={`${testID}/checked_icon-icn`}
        />
      </ContainerView>
    </TouchableView>
  );
}

const { common, text } = Theme.colors;

/**
 * Both looks have the same keys and differ in colour alone; sizes stay in `styles`, so choosing a
 * row doesn't shift its neighbours.
 */
const looks = {
  chosen: { text: text.newBlue, halo: common.shadowBlue, border: common.borderBlue },
  open: { text: text.secondary, halo: text.white, border: common.shadowGrayBorder },
};

/**
 * The halo is the outer view's padding showing around the row. Its radius of 13 is the row's 10
 * plus the padding of 3, which keeps the two curves parallel; change them together.
 */
const styles = StyleSheet.create({
  halo: { padding: pxToPercent(3), borderRadius: pxToPercent(13) },
  row: {
    minHeight: 46,
    flexDirection: 'row',
    alignItems: 'center',
    gap: pxToPercent(8),
    paddingVertical: pxToPercent(6),
    paddingHorizontal: pxToPercent(10),
    borderWidth: 1,
    borderRadius: pxToPercent(10),
    backgroundColor: Theme.colors.background.secondary,
  },
  label: { flex: 1 },
});
