/*
 * Puts an optional cross and a message side by side below a field. The message goes through
 * FieldError, which also announces it, so prefix and message are spoken as one text.
 */
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { LRVIcons } from '@/components/core/LRVIcons';
import { TextView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';
import { FieldError } from './FieldError';

interface ErrorLineProps {
  id: string;
  /**
   * When empty, the text is left out together with its prefix, and only the cross can remain.
   */
  message: string;
  color: string;
  /** In bold before the message. */
  prefix?: string;
  prefixColor: string;
  hasCross?: boolean;
  testID: string;
}

/** What is wrong with a field, below it. */
export function ErrorLine({
  id,
  message,
  color,
  prefix,
  prefixColor,
  hasCross,
  testID,
}: ErrorLineProps) {
  // No space is put between prefix and message: "Whoops!" and "Try again" would read "Whoops!Try
  // again", so one of them has to bring it.
  return (
    <View style={styles.line}>
      {hasCross && (
        <LRVIcons
          iconName={IconAssets.cross}
          w={13}
          h={13}
          accessibilityLabel="Error Icon"
          accessibilityHint="this is the icon for show error"
        />
      )}
      {message !== '' && (
        <FieldError size={15} color={color} flex-s={1} id={id} testID={testID}>
          {!!prefix && (
            <TextView size={15} font={Theme.fonts.PoppinsBold} color={prefixColor}>
              {prefix}
            </TextView>
          )}
          {message}
        </FieldError>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'baseline', gap: 8, marginVertical: 2 },
});
