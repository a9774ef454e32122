import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonRow } from '@/components/core/ButtonRow';
import { LRVButton } from '@/components/core/LRVButton';
import { Title } from '@/components/core/Title';
import { useAskToLeave } from '@/components/forms/useAskToLeave';
import { LRVBottomSheet } from '@/components/overlays/LRVBottomSheet';
import { useSheet } from '@/components/overlays/useSheet';
import { TextView } from '@/foundation/primitives';
import { SettingsTexts } from '@/foundation/tables/texts/SettingsTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

/** The sheet stays for so long after "Discard", so that the client sees the form change back. */
const ANSWER_SHOWS_FOR = 500;

interface UnSavedPopupProps {
  form: { isChanged: boolean; reset: () => void };
  /** While the changes are being saved, they can't be discarded. */
  isSaving: boolean;
  /** The last try to save had no answer, and may have worked. */
  mayBeSaved: boolean;
}

/**
 * Keeps the user on a screen with a changed form, whichever way they leave, and asks what is to become
 * of the changes. Who discards them stays, too, and leaves with the next step back.
 */
export function UnSavedPopup({ form, isSaving, mayBeSaved }: UnSavedPopupProps) {
  const { sheet, openSheet, closeSheet } = useSheet<'unsaved'>();
  useAskToLeave(form.isChanged && !isSaving, () => openSheet('unsaved'));

  // Closes the question once there is nothing left to ask: the changes are discarded or being saved.
  const close = useEffectEvent(closeSheet);
  useEffect(() => {
    if (isSaving) return close();
    if (form.isChanged) return;
    const timer = setTimeout(() => close(), ANSWER_SHOWS_FOR);
    return () => clearTimeout(timer);
  }, [form.isChanged, isSaving]);

  const title = mayBeSaved ? SettingsTexts.MAY_BE_SAVED : SettingsTexts.POPUP_TITLE_TEXT;
  return (
    <LRVBottomSheet
      visible={sheet === 'unsaved'}
      isShowHomeIndicator
      closeBtnAccessibilityLabel="Close"
      closeBtnAccessibilityHint="Closes the warning message."
      openDropSheetCallout={title}
      backDrop={closeSheet}
    >
      <Title testID={tID('profile/unsaved/dialog/title')}>{title}</Title>
      <TextView
        size={15}
        color={Theme.colors.text.secondary}
        style={styles.message}
        testID={tID('profile/unsaved/dialog/subTitle')}
      >
        {mayBeSaved ? SettingsTexts.SAVE_AGAIN : SettingsTexts.POPUP_SUB_TEXT}
      </TextView>
      <View style={styles.buttons}>
        <ButtonRow>
          <LRVButton
            type="borderOnlyShadowBlue"
            title="Discard changes"
            height={42}
            accessibilityHint={SettingsTexts.CANCEL_CHANGES_HINT}
            testID={tID('shipping_address/cancel-btn-1')}
            onPress={() => form.reset()}
          />
          <LRVButton
            type="borderedFilledOrange"
            title="Continue editing"
            height={48}
            accessibilityHint="Tap here Continue editing"
            testID={tID('shipping_address/cancel-btn-1')}
            onPress={closeSheet}
          />
        </ButtonRow>
      </View>
    </LRVBottomSheet>
  );
}

const styles = StyleSheet.create({
  message: { marginTop: 10 },
  buttons: { marginTop: 30 },
});
