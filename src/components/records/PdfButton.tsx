/*
 * Draws a download button whose look, label and behaviour all follow from `progress`. Idle, it
 * shows the title and takes taps; while running, animated dots replace its content and taps do
 * nothing; when done, it reads "Success" and is disabled. It holds no state of its own, so the
 * caller has to answer `onPress` by passing a new `progress`.
 */
import { StyleSheet } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { LRVDotsAnimation } from '@/components/core/LRVDotsAnimation';
import { TextView, TouchableView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { DownloadProgress } from './useDownloads';

interface PdfButtonProps {
  title: string;
  hint?: string;
  /**
   * Undefined means idle: a screen reader then gets the title and `hint`. With a value the label
   * comes from `spoken` and the hint is dropped, since a tap has no effect then.
   */
  progress: DownloadProgress | undefined;
  /** What a screen reader says while it downloads, and when it is done. */
  spoken?: Record<DownloadProgress, string>;
  testID: string;
  /** Test ids of what stands on the button, also when it is done. */
  partIDs?: { text?: string; icon: string; doneText?: string; doneIcon?: string };
  onPress: () => void;
}

/** Downloads a document; when it is done, the button tells so and rests. */
export const PdfButton = ({
  title,
  hint = 'Tap to download',
  progress,
  spoken = { running: 'Loading', done: 'Success' },
  testID,
  partIDs = { icon: 'download/DPXCard', doneIcon: 'download/DPXCard' },
  onPress,
}: PdfButtonProps) => {
  const isRunning = progress === 'running';
  const isDone = progress === 'done';
  return (
    <TouchableView
      accessibilityRole="button"
      accessibilityLabel={progress ? spoken[progress] : title}
      accessibilityHint={progress ? undefined : hint}
      aria-busy={isRunning}
      disabled={isDone}
      testID={testID}
      style={isRunning ? undefined : [styles.button, isDone && styles.done]}
      onPress={isRunning ? undefined : onPress}
    >
      {isRunning ? (
        <LRVDotsAnimation height={44} borderRadius={12} />
      ) : (
        <>
          <TextView
            size={14}
            flex-s={1}
            font={Theme.fonts.PoppinsBold}
            color={isDone ? background.stongGreen : Theme.colors.text.white}
            testID={tID(isDone ? partIDs.doneText : partIDs.text)}
          >
            {isDone ? 'Success' : title}
          </TextView>
          <Icon
            source={isDone ? IconAssets.success_Icon : IconAssets.ic_whiteDownloadIcon}
            size={20}
            accessible={false}
            testID={tID(isDone ? partIDs.doneIcon : partIDs.icon)}
          />
        </>
      )}
    </TouchableView>
  );
};

/**
 * `styles` reads this while the module loads, so it must stay above it; the component reads it
 * only on render.
 */
const { background } = Theme.colors;

/**
 * Height 44 and radius 12 equal those given to the dots, so the button keeps its shape when a
 * download starts.
 */
const styles = StyleSheet.create({
  button: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 10,
    borderRadius: 12,
    backgroundColor: background.deepOrange,
  },
  done: { backgroundColor: background.sendClientID },
});
