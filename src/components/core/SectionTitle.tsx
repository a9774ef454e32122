import type { ReactNode } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { TextView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';
import { CardIcon } from './CardIcon';

interface SectionTitleProps {
  icon: ImageSourcePropType;
  iconTestID?: string;
  children: ReactNode;
  testID?: string;
}

export const SectionTitle = ({ icon, iconTestID, children, testID }: SectionTitleProps) => (
  <View style={styles.row}>
    <CardIcon source={icon} size={24} accessible={false} testID={iconTestID} />
    <TextView
      size={18}
      flex-s={1}
      font={Theme.fonts.PoppinsBold}
      color={Theme.colors.text.secondary}
      accessibilityRole="header"
      testID={testID}
    >
      {children}
    </TextView>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
