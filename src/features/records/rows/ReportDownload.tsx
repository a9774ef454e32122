import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { IconButton } from '@/components/core/IconButton';
import type { DownloadProgress } from '@/components/records/useDownloads';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

interface ReportDownloadProps {
  progress: DownloadProgress | undefined;
  onPress: () => void;
}

/** Downloads the report of a visit, and tells how far it is. */
export const ReportDownload = ({ progress, onPress }: ReportDownloadProps) =>
  progress === 'running' ? (
    <View style={styles.spinner}>
      <ActivityIndicator
        size="small"
        color={Theme.colors.text.gray}
        accessibilityLabel="Downloading…"
      />
    </View>
  ) : (
    <IconButton
      icon={progress === 'done' ? IconAssets.success_Icon : IconAssets.in_download}
      size={24}
      accessibilityLabel="download"
      accessibilityHint="Tap to download  PetExamTherapyReports"
      testID={tID('PetExamTherapyReports/do((wnload-icon-touchable')}
      iconTestID={tID('PetExamTherapyReports/download-icon-img')}
      onPress={onPress}
    />
  );

const styles = StyleSheet.create({
  spinner: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
