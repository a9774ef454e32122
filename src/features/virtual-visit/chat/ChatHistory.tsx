/*
 * Draws one chat message as a row of a bubble, the time below it and a small tail image at the
 * author's side. Whether userType is 'client' decides the margins, the colours, the square corner,
 * the tail and the spoken label. The side of the row comes from the item's direction instead, so
 * the two fields have to agree for the tail to point outwards.
 */
import { Image, StyleSheet, View } from 'react-native';
import { ImageAssets } from '@/components/assets';
import { TextView } from '@/foundation/primitives';
import { VIRTUALVISIT_CHAT_TESTID_SUFFIX } from '@/foundation/tables/virtualVisit';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { ChatHistoryItem } from '@/store/virtual-visit/types';

/**
 * The styles at the end of the module read both palettes as it loads, so this line has to stay
 * above them.
 */
const { background, text } = Theme.colors;

/** One message, in a bubble that points to the side of its author. */
export function ChatHistory({ userType, message, direction, messageTime }: ChatHistoryItem) {
  // Any other userType counts as the provider. The row is one accessible element, so a screen
  // reader speaks a single label, such as "You, 10:05: Hello", in place of the separate texts.
  const isOwn = userType === 'client';
  return (
    <View
      style={[
        styles.row,
        isOwn ? styles.ownRow : styles.providerRow,
        { justifyContent: direction },
      ]}
      accessible
      accessibilityLabel={`${isOwn ? 'You' : 'Your provider'}, ${messageTime}: ${message}`}
      testID={tID(`${VIRTUALVISIT_CHAT_TESTID_SUFFIX}/bubble`)}
    >
      {!isOwn && (
        <Image
          source={ImageAssets.provider_bubble_chat}
          style={styles.tail}
          testID={tID('provider_bubble')}
        />
      )}
      <View style={styles.message}>
        <View style={[styles.bubble, isOwn ? styles.ownBubble : styles.providerBubble]}>
          <TextView
            size={16}
            color={text.secondary}
            testID={tID(`${VIRTUALVISIT_CHAT_TESTID_SUFFIX}/message`)}
          >
            {message}
          </TextView>
        </View>
        <TextView
          size={12}
          align={isOwn ? 'left' : 'right'}
          color={text.darkGray}
          testID={tID(`${VIRTUALVISIT_CHAT_TESTID_SUFFIX}/time`)}
        >
          {messageTime}
        </TextView>
      </View>
      {isOwn && (
        <Image
          source={ImageAssets.client_bubble_chat}
          style={[styles.tail, styles.ownTail]}
          testID={tID('client_bubble')}
        />
      )}
    </View>
  );
}

/**
 * The corner with radius 0 is the one beside the tail: top left for the provider, top right for
 * the client. The message may shrink, so a long text wraps instead of pushing the tail out of the
 * row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  providerRow: { marginLeft: 16, marginRight: 32 },
  ownRow: { marginLeft: 48, marginRight: 16 },
  tail: { width: 20, height: 20 },
  // The tail covers a piece of the bubble's border, so that both look like one.
  ownTail: { marginLeft: -3 },
  message: { flexShrink: 1, gap: 4 },
  bubble: { paddingVertical: 15, paddingHorizontal: 24, borderWidth: 1.4, borderRadius: 15 },
  providerBubble: {
    borderTopLeftRadius: 0,
    borderColor: text.lightSilver,
    backgroundColor: text.lightSilver,
  },
  ownBubble: {
    borderTopRightRadius: 0,
    borderColor: background.darkMediumGray,
    backgroundColor: background.secondary,
  },
});
