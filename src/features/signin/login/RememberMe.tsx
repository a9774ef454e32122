/*
 * Draws a tick box and its words as two separate touch targets that behave as one control. It
 * holds no state of its own: the caller says whether the box is ticked, and a press on either part
 * only calls back. The picture and the spoken state therefore change once the caller renders it
 * with the other value.
 */
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { ImageView, TextView, TouchableView } from '@/foundation/primitives';
import { LoginTexts } from '@/foundation/tables/texts/LoginTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

interface RememberMeProps {
  isTicked: boolean;
  onPress: () => void;
}

/** A box and its words, which can each be tapped. */
export function RememberMe({ isTicked, onPress }: RememberMeProps) {
  // Spread into both touchables, so that box and words share one role, label, state and press
  // handler. The test IDs stay outside, because each touchable has its own.
  const control = {
    accessibilityRole: 'checkbox',
    accessibilityLabel: 'Remember Me',
    accessibilityHint: isTicked ? 'Checked' : 'not checked',
    accessibilityState: { checked: isTicked },
    'aria-checked': isTicked,
    style: styles.control,
    onPress,
  } as const;

  return (
    <View style={styles.row}>
      <TouchableView {...control} testID={tID('login/checkboxlabelaction')}>
        <ImageView
          source={isTicked ? IconAssets.checkBox_check : IconAssets.checkBox_uncheck}
          style={styles.box}
          accessible={false}
          testID={tID('login/checkbox-label-action-img')}
        />
      </TouchableView>
      <TouchableView {...control} testID={tID('login/rememberme')}>
        <TextView
          size={15}
          color={Theme.colors.text.secondary}
          testID={tID('login/rememberme-txt')}
        >
          {LoginTexts.REMEMBER_ME}
        </TextView>
      </TouchableView>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 6, flexShrink: 1 },
  control: { minHeight: 44, justifyContent: 'center', flexShrink: 1 },
  box: { width: 30, height: 30, flexGrow: 0, flexShrink: 0 },
});
