import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { LRVButton } from '@/components/core/LRVButton';
import { TextView } from '@/foundation/primitives';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

interface LocationPanelProps {
  onIgnore: () => void;
  onSettings: () => void;
}

/** Asks for the device's position, without which the map shows at most the hospitals one knows. */
export const LocationPanel = ({ onIgnore, onSettings }: LocationPanelProps) => (
  <View style={styles.panel}>
    <Icon source={IconAssets.ic_map_pin} size={28} testID={tID(`${ID}/map-icon`)} />
    <View style={styles.words}>
      <TextView
        size={16}
        font={Theme.fonts.PoppinsBold}
        color={Theme.colors.text.secondary}
        testID={tID(`${ID}/locationoff`)}
      >
        Location services
      </TextView>
      <TextView size={14} color={Theme.colors.text.secondary} testID={tID(`${ID}/locationError`)}>
        {CommonTexts.LOCATION_ERROR}
      </TextView>
      <View style={styles.buttons}>
        <LRVButton
          type="noBorderOrange"
          title="Ignore"
          accessibilityHint="Tap to hide this notice."
          testID={tID(`${ID}/ignore`)}
          onPress={onIgnore}
        />
        <LRVButton
          type="noBorderOrange"
          title="Settings"
          accessibilityHint="Tap to open device settings."
          testID={tID(`${ID}/settings`)}
          onPress={onSettings}
        />
      </View>
    </View>
  </View>
);

const ID = 'schedule/whenandwhere/showMapOverlayScreen';

const styles = StyleSheet.create({
  panel: { flexDirection: 'row', gap: 12, paddingVertical: 8, paddingHorizontal: 20 },
  words: { flex: 1, gap: 4 },
  buttons: { flexDirection: 'row', gap: 32 },
});
