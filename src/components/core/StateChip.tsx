/*
 * Draws a small pill with an icon and a word, whose colours come from the `looks` table by the
 * name in `look`. The table stands below the component, which works because it is read only when a
 * chip is drawn, after the whole module has run.
 */
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { TextView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';
import { Icon } from './Icon';

interface StateChipProps {
  state: string;
  icon: ImageSourcePropType;
  look: keyof typeof looks;
  iconTestID?: string;
  testID?: string;
}

/** How something is, in a word and a colour. */
export const StateChip = ({ state, icon, look, iconTestID, testID }: StateChipProps) => (
  <View style={[styles.chip, { backgroundColor: looks[look].ground }]}>
    <Icon source={icon} size={16} accessible={false} testID={iconTestID} />
    <TextView
      size={13}
      font={Theme.fonts.PoppinsSemiBold}
      color={looks[look].color}
      testID={testID}
    >
      {state}
    </TextView>
  </View>
);

const { background, common, text } = Theme.colors;

/**
 * `color` is for the word and `ground` for the pill; the icon gets neither. A new entry is at once
 * allowed as a `look`.
 */
const looks = {
  good: { color: background.stongGreen, ground: background.sendClientID },
  waiting: { color: text.YellowStrong, ground: common.lightYellow },
  off: { color: text.secondary, ground: common.animatedLoader },
};

const styles = StyleSheet.create({
  chip: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 3,
    paddingHorizontal: 10,
    borderRadius: 12,
  },
});
