/*
 * Draws the title between two buttons and turns their presses into navigation. What the buttons do
 * and whether a progress bar shows is read from the route's params on each render. A press goes to
 * `follow` at once or, with `exitModal`, opens the exit question first, whose consent leads
 * through `exit` to `follow`. While `useIsShut` is true, both buttons are dimmed and take no
 * presses.
 */
import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { HeaderButton, HeaderParams } from '@/components/contracts';
import { useSheet } from '@/components/overlays/useSheet';
import { ExitQuestion } from '@/components/wizard/ExitQuestion';
import { ImageView, TextView, TouchableView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goBack, leaveTo } from '@/navigation';
import { LRVProgressBar } from './LRVProgressBar';
import { useIsShut } from './useHold';

/** The header of every stack. Its title comes from the route table, all else from the screen. */
export function LRVHeader({ options, route }: Pick<NativeStackHeaderProps, 'options' | 'route'>) {
  const { top } = useSafeAreaInsets();
  const isShut = useIsShut();
  const { sheet, openSheet, closeSheet, afterSheet } = useSheet<'exit'>();

  // A route may come without params, hence the empty defaults. `progressPoints` gets its default
  // only at the bar, where a missing value or 0 becomes 5.
  const {
    action: { left, right } = {},
    isMiddleProgressBar,
    progressPoints,
    progressValue = 0,
    progresbarExtraProps,
  } = (route.params ?? {}) as HeaderParams;
  // The route's name steps in only when no title is set; an empty title stays empty and is then
  // hidden from screen readers.
  const title = options.title ?? route.name;
  // The inset at the top is added on iOS alone; elsewhere the header starts without extra padding.
  const barHeight = Platform.OS === 'ios' ? top : 0;

  const exit = () => {
    closeSheet();
    afterSheet(() => follow(right?.goTo));
  };

  // Needs both an icon and a `goTo`. Otherwise an empty box of the same size takes the place,
  // which keeps the title in the middle. `label` and `hint` are spoken only where the screen gives
  // none of its own.
  const button = (look: HeaderButton | undefined, label: string, hint: string) =>
    look?.icon && look.goTo ? (
      <TouchableView
        style={[styles.button, isShut && styles.disabled]}
        accessibilityRole="button"
        accessibilityLabel={look.label || label}
        accessibilityHint={look.hint || hint}
        testID={look.testId}
        disabled={isShut}
        onPress={() => (look.exitModal ? openSheet('exit') : follow(look.goTo))}
      >
        <ImageView
          source={look.icon}
          resizeMode="contain"
          accessible={false}
          style={styles.icon}
          testID={`${look.testId}-img`}
        />
      </TouchableView>
    ) : (
      <View style={styles.button} />
    );

  // Only a `goTo` given as a string can be spoken. On the left "Home" gives "Header Home" and a
  // function just "Header"; on the right they give "Home" and "close".
  const [leftName, rightName] = [left, right].map((side) =>
    typeof side?.goTo === 'string' ? side.goTo : '',
  );

  return (
    <View style={[styles.header, { paddingTop: barHeight }]}>
      <View style={styles.row}>
        {button(
          left,
          leftName ? `Header ${leftName}` : 'Header',
          leftName ? `Tap here to navigate ${leftName}` : 'Tap to Go back to previous screen',
        )}
        <View style={styles.middle}>
          <TextView
            size={14}
            align="center"
            font={Theme.fonts.PoppinsBold}
            color={Theme.colors.text.lowgray}
            // An iPhone stops at an empty text, too.
            accessible={title ? undefined : false}
            accessibilityRole={title ? 'header' : undefined}
            testID={tID('screen/header/title')}
          >
            {title === 'Contact Lorvane' ? `${title}®` : title}
          </TextView>
          {isMiddleProgressBar && (
            <LRVProgressBar
              progressPoints={progressPoints || 5}
              currentPoint={progressValue}
              {...progresbarExtraProps}
            />
          )}
        </View>
        {button(
          right,
          rightName || 'close',
          rightName ? 'Tap here to close' : 'Tap to close this screen',
        )}
      </View>
      <ExitQuestion status={sheet === 'exit'} onClose={closeSheet} onClickable={exit} />
    </View>
  );
}

/** Goes where a button leads; a function does its own work first and may name a place, too. */
function follow(goTo: HeaderButton['goTo']) {
  // A function runs here, once per press, so its work is done even when it names no place.
  const target = typeof goTo === 'function' ? goTo() : goTo;
  // Brings both forms to one: "Home" becomes `{ screenName: 'Home' }`, with no params.
  const place = typeof target === 'string' ? { screenName: target } : target;
  // No target, an empty name and "ignore" all end here, with the user still on the page.
  if (!place?.screenName || place.screenName === 'ignore') return;
  // "back" is a reserved word rather than a screen, and params given with it are not used.
  if (place.screenName === 'back') goBack();
  else leaveTo(place.screenName, place.params);
}

const styles = StyleSheet.create({
  header: { backgroundColor: Theme.colors.background.secondary },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 64, paddingHorizontal: 8 },
  button: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.4 },
  icon: { width: 40, height: 40, flexGrow: 0 },
  middle: { flex: 1, gap: 6, paddingHorizontal: 4 },
});
