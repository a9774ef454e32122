/*
 * Shows a label with an info button that opens and closes a tooltip. One state, `place`, holds
 * both whether the tooltip is open and on which side of the row: undefined means closed. A tap on
 * the closed tooltip measures the row first and opens it from the measurement's callback; a
 * further tap, or a call from `ScrollMoves`, sets `place` back to undefined.
 */
import { useContext, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { ScrollMoves } from '@/components/containers/ScrollMoves';
import { Icon } from '@/components/core/Icon';
import { useAnnouncement } from '@/components/core/useAnnouncement';
import { TextView, TouchableView } from '@/foundation/primitives';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { cardFrame } from '@/foundation/theme/cardFrame';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

/** What "In-room" and "Drop-off" mean, in a tooltip that a second tap closes, or the page's next move. */
export function AppointmentTypes({ disabled }: { disabled: boolean }) {
  const row = useRef<View>(null);
  const onMove = useContext(ScrollMoves);
  const [place, setPlace] = useState<'above' | 'below'>();
  // Without a value in the context there is nothing to listen to. What `onMove` returns becomes
  // the effect's cleanup.
  useEffect(() => onMove?.(() => setPlace(undefined)), [onMove]);
  useAnnouncement(place && CommonTexts.IN_ROOM_DROP_OFF_TOOLTIP_TEXT);

  const toggle = () => {
    if (place) return setPlace(undefined);
    // Measured anew at each opening, as scrolling changes the row's place in the window. A row at
    // 120 has little room above it and gets the tooltip below; one at 640 gets it above.
    row.current?.measureInWindow((_x, top) => setPlace(top < 300 ? 'below' : 'above'));
  };

  // Also false while the tooltip is closed, so it is read only where `place` is set.
  const isBelow = place === 'below';
  return (
    <View ref={row} style={styles.row}>
      <TextView size={15} color={Theme.colors.text.secondary}>
        {CommonTexts.APPOINTMENT_TYPES}
      </TextView>
      <TouchableView
        accessibilityRole="button"
        accessibilityLabel="Info Icon CTA"
        accessibilityHint="Tap here to see the slot info in tooltip"
        aria-expanded={place !== undefined}
        disabled={disabled}
        testID={tID('slot_availablity/info_tooltip_btn')}
        style={styles.info}
        onPress={toggle}
      >
        <Icon
          source={IconAssets.ic_info_dark}
          size={22}
          testID={tID('slot_availability/info_tooltip_icond')}
        />
        {place && (
          <View style={[styles.caret, isBelow ? styles.caretBelow : styles.caretAbove]}>
            <Icon
              source={isBelow ? IconAssets.ic_traingle_Upicon : IconAssets.ic_traingle_Downicon}
              size={14}
              accessible={false}
              testID={tID(
                `schedule/whenandwhere/choselocations/Traingle-${isBelow ? 'up' : 'down'}-icon`,
              )}
            />
          </View>
        )}
      </TouchableView>
      {place && (
        <View style={[styles.box, isBelow ? styles.below : styles.above]}>
          <TextView size={13} color={Theme.colors.text.primary}>
            {CommonTexts.IN_ROOM_DROP_OFF_TOOLTIP_TEXT}
          </TextView>
        </View>
      )}
    </View>
  );
}

/**
 * The info button's side and the tooltip's offset in one: the box starts 44 from the row's far
 * edge and so clears the button.
 */
const ROW = 44;

const styles = StyleSheet.create({
  // Above what follows on the page.
  row: { zIndex: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  info: { width: ROW, height: ROW, alignItems: 'center', justifyContent: 'center' },
  caret: { position: 'absolute' },
  caretBelow: { bottom: -4 },
  caretAbove: { top: -4 },
  box: {
    ...cardFrame,
    position: 'absolute',
    left: 0,
    maxWidth: 300,
    padding: 14,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
  },
  below: { top: ROW },
  above: { bottom: ROW },
});
