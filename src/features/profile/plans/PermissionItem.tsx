/*
 * Makes one pressable card for each permission, with its title, a chip for its state and an icon
 * at the end. It keeps no state: the status of an item decides the words, icon and look, and a
 * press hands the whole item back to the parent. The result is a bare array without a view around
 * it, so the cards are laid out by whatever contains them.
 */
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { StateChip } from '@/components/core/StateChip';
import { spokenValue } from '@/components/inputs/spokenValue';
import { TextView, TouchableView } from '@/foundation/primitives';
import type { DevicePermission } from '@/foundation/tables/devicePermissions';
import { SettingsTexts } from '@/foundation/tables/texts/SettingsTexts';
import { cardFrame } from '@/foundation/theme/cardFrame';
import { Theme } from '@/foundation/theme/Theme';

interface PermissionItemProps {
  /**
   * Each ptype may occur only once, for it is the key of the card. The order here is the order on
   * the screen, and the index ends up in the card's test id.
   */
  items: readonly DevicePermission[];
  /**
   * Gets the item with its present status, from which the parent tells whether to offer turning it
   * on or off.
   */
  onClick: (item: DevicePermission) => void;
  /**
   * Used as it is, so the caller applies tID beforehand. Only the card's own id carries an index;
   * the ids of the parts inside are the same on each card.
   */
  testID: string;
}

/** What the app may use of the phone, or not, as cards. */
export const PermissionItem = ({ items, onClick, testID }: PermissionItemProps) =>
  items.map((item, index) => (
    <TouchableView
      key={item.ptype}
      accessibilityRole="button"
      accessibilityLabel={item.label}
      accessibilityHint={`${item.status ? 'Enabled' : 'Disabled'}  ${item.hint}`}
      {...spokenValue(item.status ? 'Enabled' : 'Disabled', item.ptype)}
      testID={`${testID}/main_container/${index}`}
      style={styles.card}
      onPress={() => onClick(item)}
    >
      <View style={styles.texts}>
        <TextView
          size={15}
          font={Theme.fonts.PoppinsSemiBold}
          color={Theme.colors.text.secondary}
          testID={`${testID}/item_titel`}
        >
          {item.title}
        </TextView>
        <View id={item.ptype} style={styles.status}>
          <StateChip
            state={item.status ? 'Enabled' : 'Disabled'}
            icon={item.status ? IconAssets.tickIcon : IconAssets.cancelIcon}
            look={item.status ? 'good' : 'off'}
            iconTestID={`${testID}/right_icon`}
          />
          <TextView size={13} testID={`${testID}/device_label`}>
            {SettingsTexts.DEVICE_STATUS_LABEL}
          </TextView>
        </View>
      </View>
      <Icon
        source={IconAssets.open_Url}
        size={22}
        accessible={false}
        testID={`${testID}/right_icon`}
      />
    </TouchableView>
  ));

/**
 * The texts take the free width, which pushes the icon to the end of the card.
 */
const styles = StyleSheet.create({
  card: {
    ...cardFrame,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 14,
  },
  texts: { flex: 1, gap: 6 },
  status: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
