/*
 * Draws a round-the-clock pressable icon for a visit's report, with its look derived from the
 * progress that the caller passes in. The caller also owns the download itself, which a press asks
 * for through onPress.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import type { DownloadProgress } from '@/components/records/useDownloads';
import { TouchableView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

interface ReportDownloadProps {
  /**
   * Undefined shows the download icon, 'running' the spinner and 'done' the success icon.
   */
  progress: DownloadProgress | undefined;
  onPress: () => void;
}

/** Downloads the report of a visit, and tells how far it is. */
export function ReportDownload({ progress, onPress }: ReportDownloadProps) {
  // Worked out once so that the spoken label, the busy state and the spinner change together.
  const isRunning = progress === 'running';
  return (
    <TouchableView
      accessibilityRole="button"
      accessibilityLabel={isRunning ? 'Downloading…' : 'download'}
      accessibilityHint="Tap to download  PetExamTherapyReports"
      aria-busy={isRunning}
      testID={tID('PetExamTherapyReports/do((wnload-icon-touchable')}
      style={styles.button}
      onPress={onPress}
    >
      {isRunning ? (
        <ActivityIndicator size="small" color={Theme.colors.text.gray} />
      ) : (
        <Icon
          source={progress === 'done' ? IconAssets.success_Icon : IconAssets.in_download}
          size={24}
          accessible={false}
          testID={tID('PetExamTherapyReports/download-icon-img')}
        />
      )}
    </TouchableView>
  );
}

/**
 * The fixed box of 44 by 44 is larger than the icon of 24, which widens the area to press and
 * keeps the layout still when the spinner takes the icon's place.
 */
const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
