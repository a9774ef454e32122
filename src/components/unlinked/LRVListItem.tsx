/*
 * Draws one pressable row with a picture, a name and, while chosen, a check mark. The row keeps no
 * state: `isSelected` comes from the parent and has three meanings, where true adds the check
 * mark, false fades the row and undefined leaves it plain. The picture is looked up in `pictures`,
 * and a key that isn't there, such as 7, gets `icon_reason_new_vet_new`.
 */
import { StyleSheet, type ImageSourcePropType } from 'react-native';
import { IconAssets } from '@/components/assets';
import { ImageView, TextView, TouchableView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';

interface LRVListItemProps {
  /**
   * Also built into the accessibility texts: "Checkup" is announced as "Select Checkup".
   */
  text: string;
  /** The visit type's `Key`; it chooses the picture. */
  uniqueID: number;
  /**
   * Gets no argument, so the parent has to bind the visit type itself. It also fires for a row
   * that is already selected.
   */
  onClick: () => void;
  /** Nothing while no type is chosen. */
  isSelected?: boolean;
  onBlur?: () => void;
  /**
   * Prefix for the ids of the parts: `visit/0` gives `visit/0/item-img`, `visit/0/visitname` and
   * `visit/0/selected-icn`.
   */
  testID?: string;
}

/** One reason for a visit, as a row. Once there is a choice, the others step back. */
export const LRVListItem = ({
  text,
  uniqueID,
  onClick,
  isSelected,
  onBlur,
  testID,
}: LRVListItemProps) => (
  <TouchableView
    style={[styles.row, isSelected === false && styles.other]}
    accessibilityRole="button"
    accessibilityLabel={`Select ${text}`}
    accessibilityHint={`Tap here to select ${text}`}
    accessibilityState={{ selected: !!isSelected }}
    aria-pressed={!!isSelected}
    testID={testID}
    onPress={onClick}
    onBlur={onBlur}
  >
    <ImageView
      source={pictures[uniqueID] ?? IconAssets.icon_reason_new_vet_new}
      w={38}
      h={38}
      resizeMode="contain"
      accessibilityRole="image"
      accessibilityLabel={`${text} Image`}
      accessibilityHint={`This is the image of ${text}`}
      testID={`${testID}/item-img`}
    />
    <TextView
      size={15}
      font={Theme.fonts.PoppinsMedium}
      color={Theme.colors.text.secondary}
      style={styles.name}
      testID={`${testID}/visitname`}
    >
      {text}
    </TextView>
    {isSelected && (
      <ImageView
        source={IconAssets.green_check_scheduling}
        w={24}
        h={24}
        resizeMode="contain"
        accessibilityRole="image"
        accessibilityLabel="Selected Icon Image"
        accessibilityHint={`This image will show when user select ${text} from the list`}
        testID={`${testID}/selected-icn`}
      />
    )}
  </TouchableView>
);

/** By the visit type's `Key`. */
const pictures: Record<number, ImageSourcePropType | undefined> = {
  1: IconAssets.icon_reason_checkup_new,
  2: IconAssets.icon_reason_new_pet_new,
  3: IconAssets.icon_reason_illness_new,
  4: IconAssets.icon_reason_injury_new,
};

/**
 * `other` fades the whole row, picture included. `name` takes the free width, which keeps the
 * check mark at the far end, and `minHeight` lets a row grow with a long name.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 72,
    paddingHorizontal: 16,
    gap: 16,
    marginBottom: 8,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Theme.colors.common.borderGray,
    backgroundColor: Theme.colors.background.secondary,
  },
  other: { opacity: 0.5 },
  name: { flex: 1, paddingVertical: 12 },
});
