import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { ButtonRow } from '@/components/core/ButtonRow';
import { LRVButton } from '@/components/core/LRVButton';
import { Title } from '@/components/core/Title';
import { useAnnouncement } from '@/components/core/useAnnouncement';
import { useIsHeld } from '@/components/core/useHold';
import { TextView } from '@/foundation/primitives';
import { pxToPercent, tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { LRVBottomSheet } from './LRVBottomSheet';

interface ExitModalProps {
  /** Open while true. */
  status?: boolean;
  title: string;
  description?: string;
  /** "No", and every other way to close the sheet. */
  onClose?: () => void;
  /** "No" alone, before the sheet closes. */
  onNo?: () => void;
  /** "Yes". It leaves the sheet open. */
  onClickable?: () => void;
  leftBtnTitle?: string;
  leftBtnLable?: string;
  leftBtnHint?: string;
  leftBtnTestID?: string;
  rightBtnTitle?: string;
  rightBtnLable?: string;
  rightBtnHint?: string;
  rightBtnTestID?: string;
  /** "Yes" is under way: see `LRVButton`. */
  isWaiting?: boolean;
  /** "Cancelled" in the place of "yes", once it is done. */
  successStatus?: boolean;
}

/** Asks whether the user means it: "Are you sure you want to exit?" */
export function ExitModal({
  status = false,
  title,
  description = '',
  onClose = () => undefined,
  onNo,
  onClickable,
  leftBtnTitle,
  leftBtnLable = 'No',
  leftBtnHint = 'Tap to continue',
  leftBtnTestID = tID('addpet/exit/close-modal'),
  rightBtnTitle,
  rightBtnLable = 'Yes',
  rightBtnHint = 'Tap to exit',
  rightBtnTestID = tID('addpet/exit/back-modal'),
  isWaiting,
  successStatus,
}: ExitModalProps) {
  const isHeld = useIsHeld();
  useAnnouncement(status && description);
  const isDone = successStatus && !isWaiting;
  useAnnouncement(isDone && CANCELLED);

  const yes = () => {
    if (isDone) {
      return (
        <View style={styles.done}>
          <LRVButton
            type="clientIdSent"
            title={CANCELLED}
            disabled
            iconSrc={IconAssets.success_Icon}
            iconPosition="right"
            iconSize="small"
            paddingLeft={12}
            testID={tID('createaccount/singupforlorvane/clientidtitle')}
          />
        </View>
      );
    }
    return (
      <LRVButton
        type="borderedFilledOrange"
        title={rightBtnTitle || 'Yes, exit'}
        height={HEIGHT}
        accessibilityLabel={rightBtnLable}
        accessibilityHint={rightBtnHint}
        isWaiting={isWaiting}
        testID={rightBtnTestID}
        onPress={onClickable}
      />
    );
  };

  return (
    <LRVBottomSheet
      visible={status}
      title={title}
      backDrop={onClose}
      isShowHomeIndicator
      closeBtnAccessibilityLabel="Close"
      closeBtnAccessibilityHint="Tap to close the sheet"
    >
      <Title>{title}</Title>
      {!!description && (
        <TextView size={15} color={Theme.colors.text.secondary} style={styles.description}>
          {description}
        </TextView>
      )}
      <View style={styles.buttons}>
        <ButtonRow>
          <LRVButton
            type="borderOnlyShadowBlue"
            title={leftBtnTitle || 'No, continue'}
            height={HEIGHT - 2 * BORDER}
            accessibilityLabel={leftBtnLable}
            accessibilityHint={leftBtnHint}
            // A question above a page that waits for something else can still be taken back.
            disabled={isWaiting && isHeld}
            testID={leftBtnTestID}
            onPress={() => {
              onNo?.();
              onClose();
            }}
          />
          {yes()}
        </ButtonRow>
      </View>
    </LRVBottomSheet>
  );
}

const CANCELLED = 'Cancelled';
const HEIGHT = 52;
/** The left button's border, which adds to its height. */
const BORDER = 4;

const styles = StyleSheet.create({
  description: { marginTop: 10 },
  buttons: { marginTop: 30 },
  done: {
    minHeight: pxToPercent(HEIGHT),
    borderRadius: 16,
    justifyContent: 'center',
    backgroundColor: Theme.colors.background.sendClientID,
  },
});
