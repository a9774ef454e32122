import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { ImageView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

/** The cross beside a sheet, on a disc that stands out from whatever is dimmed behind it. */
export const CloseDisc = () => (
  <View style={styles.disc}>
    <ImageView
      source={IconAssets.close_button}
      resizeMode="contain"
      accessible={false}
      style={styles.icon}
      testID={tID('close/btn')}
    />
  </View>
);

const styles = StyleSheet.create({
  disc: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: Theme.colors.background.secondary,
  },
  icon: { width: 20, height: 20, flexGrow: 0 },
});
