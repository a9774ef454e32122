import { useEffect, useState } from 'react';
import { Animated, Modal, StyleSheet, type ModalProps } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { useAnnouncement } from '@/components/core/useAnnouncement';
import { movement } from '@/foundation/theme/motion';

const APPEARS_WITHIN = 1500;

/**
 * While something of the system's is open or closing, an iPhone drops a new modal without a word. One that
 * doesn't appear is presented anew.
 */
export function SystemModal(modal: ModalProps) {
  const [attempt, setAttempt] = useState(1);
  const [hasAppeared, setHasAppeared] = useState(false);

  useEffect(() => {
    if (hasAppeared) return;
    const timer = setTimeout(() => setAttempt(attempt + 1), APPEARS_WITHIN);
    return () => clearTimeout(timer);
  }, [attempt, hasAppeared]);

  return (
    <Modal
      key={attempt}
      // By itself it would turn a tablet back upright.
      supportedOrientations={['portrait', 'landscape']}
      {...modal}
      onShow={() => setHasAppeared(true)}
    />
  );
}

/** Lies above everything, open modals and pages that are modals themselves included. */
export function TopModal({ children, testID, 'aria-label': name }: ModalProps) {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(opacity, { toValue: 1, ...movement(200) }).start();
  }, [opacity]);
  // It doesn't take VoiceOver's focus, as the system's modals do.
  useAnnouncement(name);

  return (
    <FullWindowOverlay>
      <Animated.View testID={testID} style={[styles.window, { opacity }]}>
        {children}
      </Animated.View>
    </FullWindowOverlay>
  );
}

const styles = StyleSheet.create({ window: { flex: 1 } });
