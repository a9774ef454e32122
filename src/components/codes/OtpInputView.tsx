import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { plainDigits } from '@/foundation/rules/digits';
import { fontResize, tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

export interface OtpInput {
  clear: () => void;
  /** Fills the cells with a code. */
  setValue: (code: string) => void;
}

interface OtpInputViewProps {
  /** Gets the whole code after every change. */
  handleTextChange: (code: string) => void;
  autoFocus?: boolean;
  /** The code is being checked: it stays as it is. */
  isLocked?: boolean;
  ref?: Ref<OtpInput>;
}

const LENGTH = 6;
const cellsOf = (code: string) => Array.from({ length: LENGTH }, (_, index) => code[index] ?? '');

/** Six cells for a one-time code. It may be typed, pasted or filled in by the phone. */
export function OtpInputView({ handleTextChange, autoFocus, isLocked, ref }: OtpInputViewProps) {
  const [cells, setCells] = useState(cellsOf(''));
  // Fast typing reaches the next cell before this one is drawn again.
  const latest = useRef(cells);
  const fields = useRef<(TextInput | null)[]>([]);
  /** The cell that the next digits may still reach, though the focus is on its way to another one. */
  const left = useRef<number>(undefined);

  const show = (next: string[]) => {
    latest.current = next;
    setCells(next);
  };
  useImperativeHandle(ref, () => ({
    clear: () => show(cellsOf('')),
    setValue: (code) => show(cellsOf(code)),
  }));

  const change = (next: string[], index: number, focus: number) => {
    show(next);
    handleTextChange(next.join(''));
    const target = Math.min(focus, LENGTH - 1);
    left.current = target === index ? undefined : index;
    fields.current[target]?.focus();
  };

  const write = (index: number, text: string) => {
    // A digit that was typed just now is followed by the next one, not replaced by it.
    const old = left.current === index ? '' : latest.current[index];
    const typed = withoutOld(plainDigits(text).replace(/\D/g, ''), old);
    // A whole code fills the cells wherever it is put.
    if (typed.length >= LENGTH) return change(cellsOf(typed), index, LENGTH);
    const next = latest.current.map((cell, at) =>
      at === index ? (typed[0] ?? '') : (typed[at - index] ?? cell),
    );
    change(next, index, index + typed.length);
  };

  /** The digit of this cell, on whichever side of it the caret stands, else the one before. */
  const erase = (index: number) => {
    const place = latest.current[index] ? index : Math.max(index - 1, 0);
    change(
      latest.current.map((cell, at) => (at === place ? '' : cell)),
      index,
      place,
    );
  };

  return (
    <View style={styles.row}>
      {cells.map((digit, index) => (
        <TextInput
          key={index}
          ref={(field) => {
            fields.current[index] = field;
          }}
          value={digit}
          onChangeText={(text) => write(index, text)}
          onFocus={() => {
            left.current = undefined;
          }}
          onKeyPress={({ nativeEvent }) => nativeEvent.key === 'Backspace' && erase(index)}
          autoFocus={autoFocus && index === 0}
          editable={!isLocked}
          keyboardType="number-pad"
          autoComplete="one-time-code"
          allowFontScaling={false}
          accessibilityLabel={`Verification code, digit ${index + 1} of ${LENGTH}`}
          testID={tID(`otp/cell-${index}`)}
          style={styles.cell}
        />
      ))}
    </View>
  );
}

/**
 * What is typed, pasted or filled in beside a cell's old digit takes its place. The old one isn't selected
 * for that: the same digit typed over it would count as no change.
 */
function withoutOld(digits: string, old: string) {
  if (!old || digits.length === LENGTH) return digits;
  if (digits.startsWith(old)) return digits.slice(1);
  return digits.length > 1 ? digits.slice(0, -1) : digits;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  cell: {
    flex: 1,
    minWidth: 0,
    maxWidth: 56,
    height: 52,
    padding: 0,
    borderWidth: 2,
    borderRadius: 8,
    borderColor: Theme.colors.text.meadiumGray,
    color: Theme.colors.text.secondary,
    fontFamily: Theme.fonts.PoppinsSemiBold,
    fontSize: fontResize(20),
    textAlign: 'center',
  },
});
