/*
 * Shows the log of requests as a list and, after a tap, one request in full. Which of the two is
 * drawn depends on whether `selectedId` is found in the log, so there is no second route: the
 * header button first leads from the detail to the list and only then off the screen.
 */
import { useState } from 'react';
import { FlatList, ScrollView, StyleSheet } from 'react-native';
import { SafeAreaContainerView } from '@/components/containers/SafeAreaContainerView';
import { useLowerEdge } from '@/components/containers/useLowerEdge';
import { TextView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';
import { clearRequestLog, useRequestLog } from '@/platform/requestLog';
import { LogButton } from './LogButton';
import { LogRow } from './LogRow';
import { TreeView } from './TreeView';
import { useBackButton } from './useBackButton';

/** The requests of this run, newest first, and all of one of them. */
export default function NetworkLogger() {
  const requests = useRequestLog();
  const paddingBottom = useLowerEdge();
  const [selectedId, setSelectedId] = useState<number>();
  // Looked up on each render instead of kept in state, so the detail shows the entry as the log
  // holds it now. An id that is no longer in the log gives undefined and brings the list back.
  const selected = requests.find(({ id }) => id === selectedId);

  useBackButton('networklogger/header', () => {
    // 'back' is the answer only on the list; on the detail the handler clears the selection and
    // returns nothing.
    if (!selected) return 'back';
    setSelectedId(undefined);
  });

  if (selected) {
    const { method, address, headers, body, reply } = selected;
    return (
      <ScrollView style={styles.screen} contentContainerStyle={[styles.detail, { paddingBottom }]}>
        <TextView size={14} color={Theme.colors.text.secondary} selectable>
          {`${method} ${address}`}
        </TextView>
        <TextView size={13}>{outcomeOf(selected)}</TextView>
        <TreeView name="headers" value={headers} />
        <TreeView name="body" value={parsed(body)} isOpen />
        <TreeView name="reply" value={parsed(reply)} isOpen />
      </ScrollView>
    );
  }

  return (
    <SafeAreaContainerView flex={1} bg={Theme.colors.background.secondary}>
      <LogButton
        title="Clear"
        hint="Tap to clear the log"
        onPress={clearRequestLog}
        testID="network-logger/clear-log-btn"
      />
      <FlatList
        data={requests}
        contentContainerStyle={{ paddingBottom }}
        keyExtractor={({ id }) => String(id)}
        ListEmptyComponent={
          <TextView size={14} align="center">
            No requests yet
          </TextView>
        }
        renderItem={({ item, index }) => (
          <LogRow
            title={`${item.method} ${pathOf(item.address)}`}
            text={outcomeOf(item)}
            onPress={() => setSelectedId(item.id)}
            testID={`network-logger/request/${index}`}
          />
        )}
      />
    </SafeAreaContainerView>
  );
}

type LoggedRequest = ReturnType<typeof useRequestLog>[number];

function outcomeOf({ status, milliseconds, startedAt }: LoggedRequest) {
  const time = new Date(startedAt).toLocaleTimeString();
  // Compared with undefined, so a request that took 0 ms counts as finished. One that finished
  // without a status reads 'no answer', as in "10:15:00, no answer, 30 ms".
  if (milliseconds === undefined) return `${time}, waiting`;
  return `${time}, ${status ?? 'no answer'}, ${milliseconds} ms`;
}

/**
 * Scheme and host are cut first, then the query: the path `/v1/pets` with `?id=7` is listed as
 * `/v1/pets`. The detail view keeps the full address.
 */
const pathOf = (address: string) => address.replace(/^https?:\/\/[^/]+/, '').replace(/\?.*/, '');

/** Bodies are logged as they were sent: as text. */
function parsed(body: unknown) {
  if (typeof body !== 'string') return body;
  try {
    // The text `{"a":1}` becomes an object that TreeView can open level by level; text that isn't
    // JSON throws and is shown unchanged.
    return JSON.parse(body) as unknown;
  } catch {
    return body;
  }
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Theme.colors.background.secondary },
  detail: { padding: 16, gap: 8 },
});
