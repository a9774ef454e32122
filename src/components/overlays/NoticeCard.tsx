/*
 * Puts a centred card with optional parts into `LRVModel`, which decides when it may be seen. The
 * card keeps no state: its buttons and the system's back button call the handlers it was given,
 * and the owner closes it by setting `visible` to false. The dimmed area around the card has no
 * press handler, so a tap there closes nothing. The content scrolls, which keeps the foot of a
 * long card within reach.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { LRVButton } from '@/components/core/LRVButton';
import { LRVIcons } from '@/components/core/LRVIcons';
import { Title } from '@/components/core/Title';
import { TextView, TouchableView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { LRVModel } from './LRVModel';

/**
 * Parts that are given appear in a fixed order: cross, title, message, children, button.
 */
interface NoticeCardProps {
  /**
   * A wish rather than a promise: the card still waits while another modal is open or its page
   * isn't in front.
   */
  visible: boolean;
  /**
   * When absent, undefined is handed on, so that the default id of `LRVModel` applies.
   */
  testID?: string;
  /**
   * Names the whole modal for a screen reader as well. Only an absent title falls back to the
   * message: without a title, a message "Saved" makes the label "Saved". A card with nothing but
   * `children` therefore gets no useful name.
   */
  title?: string;
  titleTestID?: string;
  /** Below the title; what is more than a text stands in `children`. */
  message?: string;
  /**
   * Counts only together with `message`.
   */
  messageTestID?: string;
  /**
   * Stands between the message and the button, with the card's gap of 16 on either side.
   */
  children?: ReactNode;
  /** At the foot. */
  button?: { title: string; testID: string; onPress: () => void };
  /** Answers the system's back button; without it the card stays. */
  onRequestClose?: () => void;
  /** A cross in the corner. */
  closeButton?: { hint: string; testID: string; iconTestID: string; onPress: () => void };
}

/** A white card in the middle of the dimmed screen. */
export const NoticeCard = ({
  visible,
  testID,
  title,
  titleTestID,
  message,
  messageTestID = '',
  children,
  button,
  onRequestClose,
  closeButton,
}: NoticeCardProps) => (
  <LRVModel
    visible={visible}
    testID={testID && tID(testID)}
    transparent
    aria-label={title ?? message ?? ''}
    onRequestClose={onRequestClose}
    content={
      <ScrollView style={styles.backdrop} contentContainerStyle={styles.screen}>
        <View style={styles.card}>
          {closeButton && (
            <TouchableView
              style={styles.close}
              accessibilityRole="button"
              accessibilityLabel="Close popup"
              accessibilityHint={closeButton.hint}
              testID={tID(closeButton.testID)}
              onPress={closeButton.onPress}
            >
              <LRVIcons
                iconName={IconAssets.close}
                w={24}
                h={24}
                accessibilityLabel="Close Icon"
                accessibilityHint="Image of close icon"
                testID={closeButton.iconTestID}
              />
            </TouchableView>
          )}
          {title && (
            <Title size={20} align="center" testID={tID(titleTestID)}>
              {title}
            </Title>
          )}
          {message && (
            <TextView
              size={15}
              align="center"
              color={Theme.colors.text.secondary}
              testID={tID(messageTestID)}
            >
              {message}
            </TextView>
          )}
          {children}
          {button && (
            <LRVButton
              type="bordered"
              title={button.title}
              testID={tID(button.testID)}
              onPress={button.onPress}
            />
          )}
        </View>
      </ScrollView>
    }
  />
);

/**
 * The cross has a touch area of 44 around an icon of 24, which leaves 10 on each side. The margins
 * of -12 pull that area into the card's padding of 24, so the icon ends up 24 - 12 + 10 = 22 from
 * the edges, and the gap of 16 below it shrinks to 4. `flexGrow` centres a short card and still
 * lets a tall one scroll. With 30 at each side, a window 375 wide gives a card of 315; from 500 on
 * it stays at 440.
 */
const styles = StyleSheet.create({
  backdrop: { backgroundColor: Theme.colors.background.shadow },
  // Clear of the system's bars, also when the card is higher than the window.
  screen: {
    flexGrow: 1,
    justifyContent: 'center',
    alignItems: 'center',
    paddingHorizontal: 30,
    paddingVertical: 60,
  },
  card: {
    width: '100%',
    maxWidth: 440,
    gap: 16,
    padding: 24,
    borderRadius: 24,
    backgroundColor: Theme.colors.background.secondary,
  },
  close: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'flex-end',
    marginTop: -12,
    marginRight: -12,
    marginBottom: -12,
  },
});
