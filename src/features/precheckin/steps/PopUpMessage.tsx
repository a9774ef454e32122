/*
 * Shows a card at the bottom of the window that offers two ways out: to the phone's settings, or
 * on without notifications. Both buttons close the prompt through the same function, which is the
 * caller's callback or, without one, a step back in the navigation. Analytics events record that
 * the prompt was seen and which button was pressed.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { useLowerEdge } from '@/components/containers/useLowerEdge';
import { LRVButton } from '@/components/core/LRVButton';
import { Title } from '@/components/core/Title';
import { ContinueButton } from '@/components/wizard/ContinueButton';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { ImageView, TextView } from '@/foundation/primitives';
import { PrecheckinTexts } from '@/foundation/tables/texts/PrecheckinTexts';
import { column } from '@/foundation/theme/column';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goBack } from '@/navigation';
import { openAppSettings } from '@/platform/systemSettings';

interface PopUpMessageProps {
  /** Absent on its own route. */
  onCloseModal?: () => void;
}

/** Asks for the notifications that the phone doesn't allow. */
export default function PopUpMessage({ onCloseModal }: PopUpMessageProps) {
  const paddingBottom = useLowerEdge();
  // The handlers below call `close` without having to know whether they sit in a modal or on a
  // route.
  const close = onCloseModal ?? goBack;
  // The empty list makes the event fire once per mount and not on each render. `void` drops the
  // result of the call, since React would take a returned value for a cleanup function.
  useEffect(() => void fireAnalyticEvent('Notification_prompt_screen'), []);

  // Closes the prompt before the settings open, so that the client doesn't come back to it.
  const openSettings = () => {
    fireAnalyticEvent('Notification_prompt_settings_CTA');
    close();
    openAppSettings();
  };

  const refuse = () => {
    close();
    fireAnalyticEvent('Notification_prompt_Notnow_CTA');
  };

  return (
    <ScrollView style={styles.backdrop} contentContainerStyle={styles.screen}>
      <View style={[styles.card, { paddingBottom }]}>
        <ImageView
          source={IconAssets.veterinarian}
          resizeMode="contain"
          accessibilityRole="image"
          accessibilityLabel="pop up message image"
          accessibilityHint="This is notification modal showing on confirmation screen"
          testID={tID('pre-check/confirmation/veterinarian-image')}
          style={styles.picture}
        />
        <Title size={20} align="center">
          {PrecheckinTexts.POPUPMESSAGE}
        </Title>
        <TextView size={15} align="center" color={Theme.colors.text.secondary}>
          {PrecheckinTexts.STAYNOTIFICATION}
        </TextView>
        <ContinueButton
          title={PrecheckinTexts.POPUP_OPEN}
          accessibilityHint="Tap to allow notifications in your phone's settings"
          testID={tID('Precheckin/popUpOpen-btn')}
          onPress={openSettings}
        />
        <LRVButton
          type="noBorderOrange"
          title={PrecheckinTexts.POPUP_NOT_RIGHT}
          height={40}
          accessibilityHint="Tap to go on without notifications"
          testID={tID('Precheckin/PopupNotNow-btn')}
          onPress={refuse}
        />
      </View>
    </ScrollView>
  );
}

/**
 * `flexGrow` lets the content fill the window, so that `flex-end` can push a short card to the
 * bottom. On the card, the `paddingBottom` from `useLowerEdge` takes the place of the 24 on that
 * side, as a single side wins over `padding`.
 */
const styles = StyleSheet.create({
  backdrop: { backgroundColor: Theme.colors.background.darkShadow },
  // Clear of the system's bars, also when the card is higher than the window.
  screen: { flexGrow: 1, justifyContent: 'flex-end', paddingTop: 60 },
  card: {
    ...column,
    gap: 16,
    padding: 24,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    backgroundColor: Theme.colors.background.secondary,
  },
  picture: { width: '100%', height: 145, flexGrow: 0 },
});
