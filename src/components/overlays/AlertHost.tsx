/*
 * Queues the questions that `onAsk` delivers and shows the first until it is closed, which brings
 * up the next. A pressed button also runs its own `onPress`; the backdrop and a close request only
 * remove the question.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Theme } from '@/foundation/theme/Theme';
import { onAsk, type Question } from '@/platform/alert';
import { Backdrop } from './Backdrop';
import { LRVAndroidAlert } from './LRVAndroidAlert';
import { LRVModel } from './LRVModel';

/** Shows what `ask` asks, one question after the other, where the system has no alert for it. */
export function AlertHost() {
  const [questions, setQuestions] = useState<Question[]>([]);
  // The updater form keeps questions that arrive before the next render. The effect returns what
  // `onAsk` returns, as its clean-up.
  useEffect(() => onAsk((question) => setQuestions((others) => [...others, question])), []);

  const [question] = questions;
  if (!question) return null;

  const { title, message = '', buttons = [{ text: 'OK' }], cancelable = true } = question;
  // With `Not now` styled as `cancel` beside `Call`, `Not now` closes and `Call` is left in
  // `others`. Without that style the first button closes, so `buttons` must be left out or hold at
  // least one.
  const closing = buttons.find(({ style }) => style === 'cancel') ?? buttons[0];
  const others = buttons.filter((button) => button !== closing);
  const close = () => setQuestions(([, ...rest]) => rest);

  return (
    <LRVModel
      visible
      isUrgent
      transparent
      aria-label={`${title} ${message}`.trim()}
      onRequestClose={cancelable ? close : undefined}
      content={
        <View style={styles.backdrop}>
          {cancelable && (
            <Backdrop
              accessible={false}
              tabIndex={-1}
              onPress={close}
              style={StyleSheet.absoluteFill}
            />
          )}
          <LRVAndroidAlert
            heading={title}
            text={message}
            actions={others.map(({ text }) => text)}
            cancelActionName={closing.text}
            onClick={(action) => {
              // Removed first, so the question is gone even if its answer throws.
              close();
              // Other buttons are found by their label, so labels must differ and none of them may
              // be `Okay`.
              const pressed =
                action === 'Okay' ? closing : others.find(({ text }) => text === action);
              pressed?.onPress?.();
            }}
          />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 28,
    backgroundColor: Theme.colors.background.shadow,
  },
});
