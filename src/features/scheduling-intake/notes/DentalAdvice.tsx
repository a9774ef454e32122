import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { TextView } from '@/foundation/primitives';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { Theme } from '@/foundation/theme/Theme';

/** A dental cleaning is no part of a comprehensive exam. */
export const DentalAdvice = ({ testID }: { testID: string }) => (
  <View style={styles.advice}>
    <Icon
      source={IconAssets.ic_warning}
      size={24}
      accessible={false}
      testID="shipping_address/NotesForTheVet/warning-img"
    />
    <TextView size={13} color={Theme.colors.text.secondary} style={styles.text} testID={testID}>
      {CommonTexts.DOES_YOUR_PET_NEEDS_DENTAL_CLEANING}
    </TextView>
  </View>
);

const styles = StyleSheet.create({
  advice: { flexDirection: 'row', alignItems: 'flex-start', gap: 10 },
  text: { flex: 1 },
});
