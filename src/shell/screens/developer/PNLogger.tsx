/*
 * Lists the push messages held in the store and opens the tapped one in a modal over the list.
 * Rows and modal read the same `parsed` part for title and alert; the modal adds the parsed and
 * the raw form as trees. The selected message lives in local state, while clearing the log goes
 * through the store.
 */
import { useState } from 'react';
import { FlatList, Modal, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaContainerView } from '@/components/containers/SafeAreaContainerView';
import { useLowerEdge } from '@/components/containers/useLowerEdge';
import { TextView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';
import { useAppDispatch, useAppSelector } from '@/store';
import { clearPushNotifications } from '@/store/notifications/slice';
import type { LoggedNotification } from '@/store/notifications/types';
import { LogButton } from './LogButton';
import { LogRow } from './LogRow';
import { TreeView } from './TreeView';
import { useBackButton } from './useBackButton';

const BUTTON_ID = 'pushnotification-logger/clear-log-btn';

/** The push messages that reached this device, newest first. */
export default function PNLogger() {
  const dispatch = useAppDispatch();
  const messages = useAppSelector((state) => state.PN_REDUCER.pushNotifications);
  // Holds the message itself, not its place in the list, so an open message stays the same when
  // the list changes under it. Undefined means that no modal is shown.
  const [selected, setSelected] = useState<LoggedNotification>();
  const paddingBottom = useLowerEdge();
  // Shared by the Close button and the modal's `onRequestClose`, which on Android is called for
  // the hardware back button.
  const close = () => setSelected(undefined);
  useBackButton('networklogger/header');

  // Title and alert pass through `textOf` because React throws when a plain object is rendered as
  // a child; anything but a string shows as empty text. The modal is mounted only while a message
  // is selected, so its trees start open again for each one opened.
  return (
    <SafeAreaContainerView flex={1} bg={Theme.colors.background.secondary}>
      <LogButton
        title="Clear"
        hint="Tap to clear the log"
        onPress={() => dispatch(clearPushNotifications())}
        testID={BUTTON_ID}
      />
      <FlatList
        data={messages}
        contentContainerStyle={{ paddingBottom }}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item, index }) => (
          <LogRow
            title={textOf(item.parsed.title)}
            text={textOf(item.parsed.alert)}
            onPress={() => setSelected(item)}
            testID={`pushnotification-logger/notification/${index}`}
          />
        )}
      />
      {selected && (
        <Modal transparent animationType="slide" aria-label="Push message" onRequestClose={close}>
          <View style={styles.backdrop}>
            <View style={styles.card}>
              <View style={styles.heading}>
                <TextView
                  size={16}
                  flex-s={1}
                  font={Theme.fonts.PoppinsSemiBold}
                  color={Theme.colors.text.secondary}
                >
                  {textOf(selected.parsed.title)}
                </TextView>
                <LogButton
                  title="Close"
                  hint="Tap to close the message"
                  onPress={close}
                  testID={BUTTON_ID}
                />
              </View>
              <TextView size={14}>{textOf(selected.parsed.alert)}</TextView>
              <ScrollView>
                <TreeView name="Parsed" value={selected.parsed} isOpen />
                <TreeView name="Raw" value={selected.raw} isOpen />
              </ScrollView>
            </View>
          </View>
        </Modal>
      )}
    </SafeAreaContainerView>
  );
}

/** A message may hold anything. */
const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

/**
 * The card takes a fixed share of the screen, 80% of its height, so long trees scroll within it
 * while heading and alert stay in place.
 */
const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Theme.colors.background.shadow,
  },
  card: {
    width: '90%',
    height: '80%',
    padding: 16,
    borderRadius: 16,
    backgroundColor: Theme.colors.background.secondary,
  },
  heading: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
});
