import { StyleSheet, View } from 'react-native';
import { RowIcon, VisitCard } from '@/components/appointments/VisitCard';
import { IconAssets } from '@/components/assets';
import { CopyText } from '@/components/core/CopyText';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { Theme } from '@/foundation/theme/Theme';

const { secondary } = Theme.colors.text;

/** A travel certificate may take longer than the visit. */
export const CertificateReminder = () => (
  <View style={styles.section}>
    <CopyText size={15} font={Theme.fonts.PoppinsBold} color={secondary} accessibilityRole="header">
      {CommonTexts.IMPORTANT_REMAINDER}
    </CopyText>
    <VisitCard>
      <View style={styles.row}>
        <RowIcon
          icon={IconAssets.ic_important_remainder}
          label="important remainder"
          testID="login/checkbox-label-action-img"
        />
        <CopyText size={13} color={secondary} flex-s={1}>
          {CommonTexts.CERTIFICATE_INFO}
        </CopyText>
      </View>
    </VisitCard>
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
});
