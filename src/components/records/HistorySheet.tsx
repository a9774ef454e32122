/*
 * Shows a titled bottom sheet with a pet's history grouped into years, and leaves the inside of a
 * record's card to the caller's `renderItem`. `HistorySheet` draws the frame, the heading and the
 * caller's children. `Years` then picks what stands below them by the `progress` of the history: a
 * failure with a retry, a line for an empty history, a placeholder or the list of years. The
 * caller loads the history; the sheet only reads it and passes on its `reload`.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View, type ImageSourcePropType } from 'react-native';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { Icon } from '@/components/core/Icon';
import { LoadFailure } from '@/components/core/LoadFailure';
import { Title } from '@/components/core/Title';
import { LRVBottomSheet } from '@/components/overlays/LRVBottomSheet';
import { TextView } from '@/foundation/primitives';
import { MY_PET_TEXTS } from '@/foundation/tables/texts/MY_PET_TEXTS';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { HistoryTransaction } from '@/store/records/types';
import { LRVRecordAccordian } from './LRVRecordAccordian';
import type { History } from './usePetHistory';

/**
 * Both have defaults below. What the caller passes is spread after them and so replaces them.
 */
interface HistorySheetProps extends Pick<
  ComponentProps<typeof LRVBottomSheet>,
  'closeBtnAccessibilityHint' | 'closeBtnAccessibilityLabel'
> {
  title: string;
  icon: ImageSourcePropType;
  iconLabel: string;
  iconTestID: string;
  titleTestID?: string;
  /** None for what the pet never got. */
  history?: History;
  /** Between the title and the years. */
  children?: ReactNode;
  /**
   * Raises the body from 70 to 80 percent of the window's height. It has no effect without a
   * history, as no height is set then.
   */
  isTall?: boolean;
  /** Draws the inside of a record's card. Years are counted from 0. */
  renderItem: (record: HistoryTransaction, year: number) => ReactNode;
  testID: string;
  onClose: () => void;
}

/** When a pet got one vaccine, medication or test, by year. It is open as long as it is drawn. */
export function HistorySheet({
  title,
  icon,
  iconLabel,
  iconTestID,
  titleTestID,
  history,
  children,
  isTall,
  renderItem,
  testID,
  onClose,
  ...closeButton
}: HistorySheetProps) {
  // Comes from a hook, so the height follows when the window changes, as on rotation. A window 800
  // high gives a body of 560, or 640 with `isTall`.
  const { height } = useWindowDimensions();

  return (
    <LRVBottomSheet
      visible
      backDrop={onClose}
      hasOwnScroll
      isShowHomeIndicator
      buttonStyle
      openDropSheetCallout={title}
      closeBtnAccessibilityLabel="Close button"
      closeBtnAccessibilityHint="Tap to close"
      {...closeButton}
    >
      {/* The sheet is as high while the history loads as it is afterwards. */}
      <ScrollContainerView
        style={[styles.body, history && { height: height * (isTall ? 0.8 : 0.7) }]}
      >
        <View style={styles.content}>
          <View style={styles.title}>
            <Icon
              source={icon}
              size={28}
              tintColor={Theme.colors.text.orange}
              accessibilityLabel={iconLabel}
              testID={tID(iconTestID)}
            />
            <Title flex-s={1} testID={titleTestID && tID(titleTestID)}>
              {title}
            </Title>
          </View>
          {children}
          {history && <Years {...{ history, renderItem, testID }} />}
        </View>
      </ScrollContainerView>
    </LRVBottomSheet>
  );
}

/**
 * Drawn only when there is a history, which is why `Required` can take the undefined out of its
 * type.
 */
function Years({
  history,
  renderItem,
  testID,
}: Required<Pick<HistorySheetProps, 'history' | 'renderItem' | 'testID'>>) {
  const { progress, years, reload } = history;
  if (progress === 'failed') {
    return <LoadFailure what="history" message="We couldn’t load this history." onRetry={reload} />;
  }
  // Waits for `loaded`: an empty list during loading must fall through to the placeholder instead
  // of claiming that nothing is on file.
  if (progress === 'loaded' && years.length === 0) {
    return (
      <TextView size={15} color={Theme.colors.text.darkGray}>
        {MY_PET_TEXTS.NOTHING_ON_FILE}
      </TextView>
    );
  }
  // The year is the React key, so it must not occur twice in the list. A sole year is first and
  // last at once.
  return (
    <View testID={tID(testID)}>
      {progress === 'loading' ? (
        <LRVRecordAccordian loading renderItem={() => null} />
      ) : (
        years.map((year, index) => (
          <LRVRecordAccordian
            key={year.year}
            recordItem={year}
            itemIndex={index}
            isFirstItem={index === 0}
            isLastItem={index === years.length - 1}
            isHideRightArrow
            renderItem={(record) => renderItem(record, index)}
            testID={testID}
          />
        ))
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  body: { flexShrink: 1 },
  content: { gap: 12, padding: 20 },
  title: { flexDirection: 'row', gap: 10 },
});
