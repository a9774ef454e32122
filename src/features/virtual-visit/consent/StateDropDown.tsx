/*
 * Draws a field that shows the chosen state and, while open, a scrolling list of radio rows below
 * it. It keeps neither the choice nor the open flag itself: both come in as props, and a press
 * only reports the wish through the callbacks, so nothing changes until the parent passes new
 * values. The list is mounted anew at each opening and, once its rows have a size, jumps without
 * animation to the row of the chosen state.
 */
import { useRef } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { TextView, TouchableView } from '@/foundation/primitives';
import { stateList } from '@/foundation/tables/states';
import { CLIENT_CONSENT_TEXTS } from '@/foundation/tables/texts/CLIENT_CONSENT_TEXTS';
import { Theme } from '@/foundation/theme/Theme';

const { background, common, text } = Theme.colors;

interface StateDropDownProps {
  /** The two letters of the chosen state, or an empty text. */
  state: string;
  /**
   * Gets the value of the pressed row, also when that row was the chosen one already.
   */
  onChoose: (state: string) => void;
  isOpen: boolean;
  onToggle: (isOpen: boolean) => void;
}

/** A field that unfolds into the list of all states. */
export function StateDropDown({ state, onChoose, isOpen, onToggle }: StateDropDownProps) {
  const list = useRef<ScrollView>(null);
  // Without a match this is -1, and as no entry lies there, the label falls back to the prompt to
  // select a location. The same happens for a text that isn't a value of the list.
  const place = stateList.findIndex(({ value }) => value === state);
  const label = stateList[place]?.label ?? CLIENT_CONSENT_TEXTS.SELECT_YOUR_LOCATION;

  return (
    <View>
      <TouchableView
        style={[styles.box, isOpen && styles.openBox]}
        accessibilityRole="button"
        accessibilityLabel={`${CLIENT_CONSENT_TEXTS.LOCATION} ${label}`}
        accessibilityHint={isOpen ? 'Tap to close the list' : 'Tap to choose a state'}
        aria-expanded={isOpen}
        testID="client-consent/select/location-drop-down"
        onPress={() => {
          // A keyboard that another field has left open would otherwise stay up and could cover
          // the list.
          Keyboard.dismiss();
          onToggle(!isOpen);
        }}
      >
        <TextView size={15} color={state ? text.inputBoxTextGray : text.placeholderTextGray}>
          {label}
        </TextView>
        <Icon
          source={isOpen ? IconAssets.arrowdarkGreyUp : IconAssets.arrowdarkGreyDown}
          size={30}
          accessible={false}
        />
      </TouchableView>
      {isOpen && (
        <ScrollView
          ref={list}
          style={styles.list}
          nestedScrollEnabled
          accessibilityRole="radiogroup"
          accessibilityLabel={CLIENT_CONSENT_TEXTS.LOCATION}
          onContentSizeChange={() =>
            list.current?.scrollTo({ y: place * ROW_HEIGHT, animated: false })
          }
        >
          {stateList.map(({ value, label }) => (
            <TouchableView
              key={value}
              style={styles.row}
              accessibilityRole="radio"
              accessibilityLabel={label}
              aria-checked={value === state}
              testID={`client-consent/select/${value}`}
              onPress={() => {
                onChoose(value);
                // Closes with a plain false instead of the opposite of the flag, so a second quick
                // press on a row can't open the list again.
                onToggle(false);
              }}
            >
              <TextView
                size={15}
                font={value === state ? Theme.fonts.PoppinsSemiBold : Theme.fonts.PoppinsRegular}
                color={value === state ? text.newBlue : text.inputBoxTextGray}
              >
                {label}
              </TextView>
            </TouchableView>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

/**
 * The rows are drawn with this height and the jump to the chosen one counts with it, so both must
 * use the same number. The tenth state has place 9, and the list scrolls to 9 * 44 = 396.
 */
const ROW_HEIGHT = 44;

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    paddingLeft: 15,
    paddingRight: 8,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: text.inputBoxBorderGray,
    backgroundColor: background.secondary,
  },
  openBox: {
    borderColor: common.borderBlue,
    borderBottomLeftRadius: 0,
    borderBottomRightRadius: 0,
  },
  // A piece of the fourth row shows that there are more.
  list: {
    height: 140,
    borderWidth: 1,
    borderTopWidth: 0,
    borderColor: common.borderBlue,
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
  },
  row: {
    height: ROW_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: 15,
    borderBottomWidth: 1,
    borderColor: common.horizontalGray,
  },
});
