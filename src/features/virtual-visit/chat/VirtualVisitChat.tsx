/*
 * Shows the chat of a virtual visit: the messages so far, a field for the next one and, while the
 * provider is connected, their small video. Messages, conversation and typed text live in the
 * store, so an unsent text does not depend on this component staying mounted. Sending goes through
 * the conversation object, and the typed text is cut back only after that succeeds. Two refs keep
 * the list at its end when its content or its height changes.
 */
import { useEffect, useRef } from 'react';
import { KeyboardAvoidingView, Platform, StyleSheet, View, type ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconAssets } from '@/components/assets';
import { SafeAreaContainerView } from '@/components/containers/SafeAreaContainerView';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { IconButton } from '@/components/core/IconButton';
import { LRVButton } from '@/components/core/LRVButton';
import { useSendInPassing } from '@/components/core/useSend';
import { LRVTextInput } from '@/components/inputs/LRVTextInput';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView } from '@/foundation/primitives';
import { VISIT_ROOM_TEXTS } from '@/foundation/tables/texts/VISIT_ROOM_TEXTS';
import {
  CHAT_PLACEHOLDER_TEXT,
  VIRTUALVISIT_CHAT_TESTID_SUFFIX,
} from '@/foundation/tables/virtualVisit';
import { column } from '@/foundation/theme/column';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goBack } from '@/navigation';
import { store, useAppDispatch, useAppSelector } from '@/store';
import { setTypedMessage } from '@/store/virtual-visit/chatSlice';
import { showVisitFailure } from '../showVisitFailure';
import { ChatHistory } from './ChatHistory';
import { ProviderVideo } from './ProviderVideo';

const id = (element: string) => tID(`${VIRTUALVISIT_CHAT_TESTID_SUFFIX}/${element}`);

/** What client and provider write to each other during a virtual visit. */
export default function VirtualVisitChat() {
  const dispatch = useAppDispatch();
  const history = useAppSelector((state) => state.VIRTUAL_VISIT_CHAT_REDUCER.ChatHistory);
  // May be missing, in which case a press on Send ends in the failure notice and the typed text
  // stays.
  const conversation = useAppSelector((state) => state.VIRTUAL_VISIT_CHAT_REDUCER.ChatConversation);
  // Decides three things at once: the notice that the provider is still to come, the small video,
  // and the room that the messages leave for it.
  const isProviderThere = useAppSelector((state) => state.VISIT_ROOM_REDUCER.providerConnected);
  const typed = useAppSelector((state) => state.VIRTUAL_VISIT_CHAT_REDUCER.TypedMessage);
  const { bottom } = useSafeAreaInsets();
  const list = useRef<ScrollView>(null);
  // A ref and not a state, since it changes while scrolling and nothing drawn depends on it.
  const isAtEnd = useRef(false);

  // The void keeps the effect from returning a value, which React would take for a cleanup
  // function.
  useEffect(() => void fireAnalyticEvent('VirtualVisit_ChatRoom'), []);

  const type = (text: string) => dispatch(setTypedMessage(text));

  // Sends the text as it stood at the press. The two failing paths hand the notice to end, and
  // neither touches the typed text, so the client can press Send again.
  const [isSending, send] = useSendInPassing(async (end) => {
    if (!conversation) return end(showVisitFailure);
    try {
      await conversation.send(typed);
      // Words that were typed while the message was sent belong to the next one.
      const { TypedMessage } = store.getState().VIRTUAL_VISIT_CHAT_REDUCER;
      // If "Hello" was sent and the store now holds "Hello you", " you" remains. A text that was
      // changed at its beginning no longer starts with what was sent and is left whole.
      if (TypedMessage.startsWith(typed)) type(TypedMessage.slice(typed.length));
      end();
    } catch {
      end(showVisitFailure);
    }
  });

  // Runs at each change of the content's size, so a new message brings the list down even if the
  // client was reading further up. The flag is set here as well, so a layout change that follows
  // finds it true without waiting for a scroll event.
  const scrollToEnd = () => {
    isAtEnd.current = true;
    list.current?.scrollToEnd({ animated: false });
  };

  // The top edge alone is inset here; the bar at the bottom takes the lower inset into its own
  // padding, at least 19 points: an inset of 34 gives 34, and none gives 19. When the list's
  // height changes, as when the keyboard takes room, onLayout scrolls down again only for a client
  // who was at the end.
  return (
    <SafeAreaContainerView flex={1} edges={['top']} bg={Theme.colors.background.primary}>
      <KeyboardAvoidingView
        behavior="padding"
        enabled={Platform.OS === 'ios'}
        style={styles.page}
        testID={id('container')}
      >
        <IconButton
          icon={IconAssets.ic_chat_close}
          size={14}
          style={styles.close}
          accessibilityLabel="Close chat"
          accessibilityHint="Tap to return to the room"
          testID={id('close-btn')}
          onPress={goBack}
        />
        {!isProviderThere && (
          <View style={styles.pill} testID={id('no-provider')}>
            <TextView size={14} color={Theme.colors.text.secondary}>
              {VISIT_ROOM_TEXTS.PROVIDER_WILL_BE_HERE}
            </TextView>
          </View>
        )}
        <View style={styles.rest}>
          <ScrollContainerView
            ref={list}
            tabIndex={0}
            onContentSizeChange={scrollToEnd}
            onLayout={() => isAtEnd.current && scrollToEnd()}
            onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
              // What is still hidden below the visible part: a content of 1000 in a window of 600,
              // scrolled by 390, leaves 10 and counts as the end. Scrolled by 350 it leaves 50 and
              // does not.
              const below = contentSize.height - layoutMeasurement.height - contentOffset.y;
              isAtEnd.current = below < 20;
            }}
            testID={id('list')}
          >
            <View style={[styles.messages, isProviderThere && styles.aboveProvider]}>
              {history.map((item, index) => (
                <ChatHistory key={index} {...item} />
              ))}
            </View>
          </ScrollContainerView>
          {isProviderThere && <ProviderVideo />}
        </View>
        <View style={[styles.bar, { paddingBottom: Math.max(19, bottom) }]}>
          <View style={styles.field}>
            <LRVTextInput
              value={typed}
              onChangetext={type}
              placeholder={CHAT_PLACEHOLDER_TEXT}
              testID={id('input')}
            />
          </View>
          <LRVButton
            type="borderedOrange"
            title="Send"
            showLoader={isSending}
            accessibilityHint="Tap to send your message"
            testID={id('send-btn')}
            onPress={send}
          />
        </View>
      </KeyboardAvoidingView>
    </SafeAreaContainerView>
  );
}

/**
 * aboveProvider comes after messages in the style array, so its bottom padding of 124 replaces the
 * 8 while the video is shown. The bar stands outside the part named rest, so the video floats over
 * the messages and never over the input.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  close: { alignSelf: 'flex-end', width: 64, height: 64 },
  pill: {
    alignSelf: 'center',
    marginBottom: 12,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: Theme.colors.background.secondary,
  },
  rest: { flex: 1 },
  messages: { ...column, gap: 16, paddingVertical: 8 },
  /** Leaves room below the last message, which the provider's small video would cover. */
  aboveProvider: { paddingBottom: 124 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingTop: 19,
    paddingHorizontal: 16,
    backgroundColor: Theme.colors.background.grayMedium,
  },
  field: { flex: 1 },
});
