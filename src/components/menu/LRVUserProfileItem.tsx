/*
 * Draws one row of a menu: an icon chosen by type, the title, and a sign at the end that tells
 * where a press leads or how a download stands. The row keeps no state. The caller can give all
 * rows the same download state, and each finds out by its title whether it is meant. That
 * comparison steers the spinner, the success icon and whether a press is passed on.
 */
import { ActivityIndicator, StyleSheet, type ImageSourcePropType } from 'react-native';
import { IconAssets } from '@/components/assets';
import { ContainerView, ImageView, TextView, TouchableView } from '@/foundation/primitives';
import { pxToPercent } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { menuIcons, type MenuIcon } from './menuIcons';

interface LRVUserProfileItemProps {
  title: string;
  /** A route or a web address. */
  link?: string;
  /** Chooses the icon. */
  type?: MenuIcon;
  /**
   * Gets the row's `link` as it came, so `undefined` for a row without one. No longer called once
   * the row's download is done.
   */
  onClick?: (link?: string) => void;
  /**
   * Unlike `onClick`, this is still called after the download is done.
   */
  onLongPress?: () => void;
  hint?: string;
  /** In place of the arrow. */
  customRightIcon?: ImageSourcePropType;
  /** Title of the row whose download `isLoading`, or is done. */
  selectDownloadData?: string;
  /**
   * Puts a spinner in the place of the end icon; it does not hold back presses.
   */
  isLoading?: boolean;
  successDownload?: boolean;
  testID?: string;
}

/**
 * The scheme is optional, but the host needs a dot: `Home` fails, `lorvane.example` passes.
 * Whatever follows the host has to start with a slash, as in `lorvane.example/terms?a=1`. Without
 * the `g` flag, `test` keeps no position between calls, so all rows can share the constant.
 */
const webAddress = /^(https?:\/\/)?([\w-]+\.)+[\w-]+(\/[\w\-./?%&=]*)?$/i;

/** A row of a menu: it opens a page of the app or of the web, or downloads a document. */
export function LRVUserProfileItem({
  title,
  link,
  type = 'default',
  onClick,
  onLongPress,
  hint = `Tap to navigate to ${title}`,
  customRightIcon = IconAssets.ForwardIcon,
  selectDownloadData,
  isLoading,
  successDownload,
  testID = '',
}: LRVUserProfileItemProps) {
  // Rows are told apart by title alone, so two rows with the same title would both show the
  // download.
  const isDownload = selectDownloadData === title;
  const isBusy = isDownload && isLoading;
  const isDone = isDownload && successDownload;

  // Success goes before the web icon, and the web icon before `customRightIcon`, which therefore
  // has no effect on a row with a web address. While `isBusy` holds, the spinner is shown instead
  // of any of them.
  const rightIcon = () => {
    if (isDone) return IconAssets.success_Icon;
    return webAddress.test(link ?? '') ? IconAssets.open_Url : customRightIcon;
  };

  // Spinner and icon share a box of fixed width, so the title does not shift when a download
  // starts.
  return (
    <TouchableView
      accessibilityRole="button"
      accessibilityLabel={title}
      accessibilityHint={hint}
      aria-busy={isBusy}
      activeOpacity={0.6}
      onPress={() => !isDone && onClick?.(link)}
      onLongPress={onLongPress}
      testID={testID}
      style={styles.row}
    >
      <ImageView
        source={menuIcons[type] ?? menuIcons.default}
        accessible={false}
        resizeMode="contain"
        w={24}
        h={24}
        testID={`${testID}/right-icon-img`}
      />
      <TextView
        font={Theme.fonts.PoppinsMedium}
        size={15}
        color={Theme.colors.text.secondary}
        testID={`${testID}/${title}-txt`}
        style={styles.title}
      >
        {title}
      </TextView>
      <ContainerView w={24} flex-ai="center">
        {isBusy ? (
          <ActivityIndicator
            size="small"
            color={Theme.colors.text.newBlue}
            accessibilityLabel="Loading"
          />
        ) : (
          <ImageView
            source={rightIcon()}
            accessible={false}
            resizeMode="contain"
            w={20}
            h={20}
            testID={`${testID}/right_icon`}
          />
        )}
      </ContainerView>
    </TouchableView>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: pxToPercent(8),
    paddingVertical: pxToPercent(8),
    paddingHorizontal: pxToPercent(10),
    marginBottom: pxToPercent(6),
    borderWidth: 1,
    borderColor: Theme.colors.common.shadowGrayBorder,
    borderRadius: pxToPercent(15),
    backgroundColor: Theme.colors.background.secondary,
  },
  title: { flex: 1 },
});
