/*
 * Draws the line under a record that tells how its report stands: pending, to be requested, or
 * ready to download. The pending line is a plain view that takes no press, while the other two
 * hand the press to their caller through onPress. Nothing here keeps state, so the caller picks
 * the component and passes in the failure flag or the progress. The download button looks up its
 * words, colours and icon in one table by progress, and both buttons share the text component and
 * the styles at the end.
 */
import type { ComponentProps } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import type { DownloadProgress } from '@/components/records/useDownloads';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView, TouchableView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

/**
 * Must stay above the tables below: downloadLooks and styles read these colours while the module
 * loads, not at render.
 */
const { background, common, text } = Theme.colors;

/** The hospital is writing the report. */
export const MsrPendingButton = ({ testID }: { testID: string }) => (
  <View
    accessible
    accessibilityLabel="Pending"
    accessibilityHint="download pending"
    style={styles.line}
    testID={tID(`${testID}/status-report-touchable`)}
  >
    <Icon
      source={IconAssets.yes_yellow}
      size={14}
      accessible={false}
      testID={tID(`${testID}/download-icon-img`)}
    />
    <TextView
      size={14}
      font={Theme.fonts.PoppinsMedium}
      color={text.YellowStrong}
      testID={tID(`${testID}/item-status-type-txt`)}
    >
      Pending
    </TextView>
  </View>
);

/**
 * The button is drawn with or without a failure, so a failed request can be repeated from the same
 * line.
 */
interface MsrRequestReportButtonProps {
  /** The last request came to nothing. */
  hasFailed: boolean;
  onPress: () => void;
  testID: string;
}

/** Asks for a report. */
export const MsrRequestReportButton = ({
  hasFailed,
  onPress,
  testID,
}: MsrRequestReportButtonProps) => (
  <View style={styles.line}>
    {hasFailed && (
      <View style={styles.failed}>
        <Icon
          source={IconAssets.ic_warning_outline}
          size={14}
          accessible={false}
          testID={tID(`${testID}/forward-icon-img`)}
        />
        <TextView
          size={14}
          font={Theme.fonts.PoppinsMedium}
          color={text.redBold}
          testID={tID(`${testID}/item-status-request-type-txt`)}
        >
          Failed
        </TextView>
      </View>
    )}
    <TouchableView
      accessibilityRole="button"
      accessibilityLabel="Request report"
      accessibilityHint="Tap to request report"
      onPress={() => {
        // Goes out before onPress, so the press is counted whatever the request does afterwards.
        fireAnalyticEvent('Pet_Record_MSR_Request');
        onPress();
      }}
      testID={tID(`${testID}/status-request-report-touchable`)}
      style={[styles.button, styles.request]}
    >
      <ButtonText color={text.stongTextOrange}>Request report</ButtonText>
      <Icon
        source={IconAssets.ic_exam_icon}
        size={20}
        tintColor={text.stongTextOrange}
        accessible={false}
        testID={tID(`${testID}/forward-icon-img`)}
      />
    </TouchableView>
  </View>
);

interface MsrAvailableDownloadButtonProps {
  /**
   * Undefined means that no download was started, and gives the look named available.
   */
  progress: DownloadProgress | undefined;
  /**
   * Stays attached in all three looks, so a press during a running download reaches the caller
   * too.
   */
  onPress: () => void;
  testID: string;
}

/** Downloads a report that is ready, and tells how far it is. */
export const MsrAvailableDownloadButton = ({
  progress,
  onPress,
  testID,
}: MsrAvailableDownloadButtonProps) => {
  // With progress 'running' this gives the title 'Downloading...', the dark grey surface and no
  // icon, so the branch below draws a spinner in the title's white. With undefined it gives
  // 'Available for download' on orange with the download icon.
  const { title, color, surface, icon } = downloadLooks[progress ?? 'available'];
  return (
    <View style={styles.line}>
      <TouchableView
        accessibilityRole="button"
        accessibilityLabel={title}
        accessibilityHint="Tap to download"
        aria-busy={progress === 'running'}
        onPress={onPress}
        testID={tID(`${testID}/status-download-report-touchable`)}
        style={[styles.button, { backgroundColor: surface }]}
      >
        <ButtonText color={color} testID={tID(`${testID}/item-status-download-type-txt`)}>
          {title}
        </ButtonText>
        {icon ? (
          <Icon
            source={icon}
            size={20}
            accessible={false}
            testID={tID(`${testID}/download-icon-img`)}
          />
        ) : (
          <ActivityIndicator size="small" color={color} />
        )}
      </TouchableView>
    </View>
  );
};

/**
 * Keyed by the values of DownloadProgress, plus available for no progress. A new progress value
 * needs an entry here, or the lookup finds nothing to take apart. An undefined icon is the sign
 * for the spinner. The table can stand below the component because it is read at render, when the
 * module has finished loading.
 */
const downloadLooks = {
  available: {
    title: 'Available for download',
    color: text.white,
    surface: background.deepOrange,
    icon: IconAssets.ic_whiteDownloadIcon,
  },
  running: {
    title: 'Downloading...',
    color: text.white,
    surface: background.darkGrayBackground,
    icon: undefined,
  },
  done: {
    title: 'Downloaded',
    color: background.stongGreen,
    surface: background.sendClientID,
    icon: IconAssets.success_Icon,
  },
};

/**
 * The props are spread last, so a caller can override the size, the shrinking or the font set
 * here.
 */
const ButtonText = (props: ComponentProps<typeof TextView>) => (
  <TextView size={14} flex-s={1} font={Theme.fonts.PoppinsBold} {...props} />
);

/**
 * The line wraps, so the request button can drop below the failure mark on a narrow card. The
 * button's flexShrink lets a long title give way to the icon, and minHeight keeps it easy to hit
 * while larger text can still make it grow.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, marginTop: 8 },
  failed: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  button: {
    flexShrink: 1,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderRadius: 10,
  },
  request: { borderWidth: 2, borderColor: common.shadowOrange },
});
