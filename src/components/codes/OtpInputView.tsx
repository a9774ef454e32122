import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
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
  ref?: Ref<OtpInput>;
}

const LENGTH = 6;
const cellsOf = (code: string) => Array.from({ length: LENGTH }, (_, index) => code[index] ?? '');

/** Six cells for a one-time code. It may be typed, pasted or filled in by the phone. */
export function OtpInputView({ handleTextChange, autoFocus, ref }: OtpInputViewProps) {
  const [cells, setCells] = useState(cellsOf(''));
  // Fast typing reaches the next cell before this one is drawn again.
  const latest = useRef(cells);
  const fields = useRef<(TextInput | null)[]>([]);

  const show = (next: string[]) => {
    latest.current = next;
    setCells(next);
  };
  useImperativeHandle(ref, () => ({
    clear: () => show(cellsOf('')),
    setValue: (code) => show(cellsOf(code)),
  }));

  const change = (next: string[], focus: number) => {
    show(next);
    handleTextChange(next.join(''));
    fields.current[Math.min(focus, LENGTH - 1)]?.focus();
  };

  const write = (index: number, text: string) => {
    const digits = text.replace(/\D/g, '');
    // A whole code fills the cells wherever it is put.
    if (digits.length >= LENGTH) return change(cellsOf(digits), LENGTH);
    const old = latest.current[index];
    // A digit typed beside the old one takes its place.
    const typed = old && digits.length === 2 ? digits.replace(old, '') : digits;
    const next = latest.current.map((cell, at) =>
      at === index ? (typed[0] ?? '') : (typed[at - index] ?? cell),
    );
    change(next, index + typed.length);
  };

  const eraseBefore = (index: number) => {
    if (latest.current[index] || index === 0) return;
    change(
      latest.current.map((cell, at) => (at === index - 1 ? '' : cell)),
      index - 1,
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
          onKeyPress={({ nativeEvent }) => nativeEvent.key === 'Backspace' && eraseBefore(index)}
          autoFocus={autoFocus && index === 0}
          selectTextOnFocus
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
