import { StyleSheet, View } from 'react-native';
import { ContainerView, TextView, TouchableView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

const { background, text: colors } = Theme.colors;
const font = Theme.fonts.RobotoMedium;

interface LRVAndroidAlertProps {
  /** An empty one takes no room. */
  heading: string;
  text: string;
  /** One button for each, before the closing one. */
  actions?: string[];
  /** Label of the closing button. */
  cancelActionName?: string;
  /** Gets the pressed action, and "Okay" for the closing button whatever its label. */
  onClick: (action: string) => void;
}

/** A question in the app's own looks, for platforms whose system alert does not do. */
export function LRVAndroidAlert({
  heading,
  text,
  actions = [],
  cancelActionName = 'Okay',
  onClick,
}: LRVAndroidAlertProps) {
  return (
    <ContainerView
      bg={background.secondary}
      padding-h={24}
      padding-t={29}
      padding-b={20}
      border-r={16}
      style={styles.card}
    >
      {heading !== '' && (
        <TextView
          size={20}
          font={font}
          color={colors.secondary}
          accessibilityRole="header"
          testID="androidalert/popup/heading"
        >
          {heading}
        </TextView>
      )}
      <ContainerView margin-t={10}>
        <TextView size={16} font={font} color={colors.darkGray} testID="androidalert/popup/text">
          {text}
        </TextView>
      </ContainerView>
      <View style={styles.buttons}>
        {actions.map((action) => (
          <TouchableView
            key={action}
            padding-v={12}
            accessibilityRole="button"
            accessibilityLabel={action}
            accessibilityHint={`Tap here to ${action}`}
            testID={tID(`androidalert/${action}`)}
            onPress={() => onClick(action)}
          >
            <TextView size={14} font={font} color={colors.secondary}>
              {action}
            </TextView>
          </TouchableView>
        ))}
        <TouchableView
          padding-v={12}
          accessibilityRole="button"
          accessibilityLabel={`Cancel ${cancelActionName}`}
          accessibilityHint={`Tap here to cancel ${cancelActionName}`}
          testID={tID('androidalert/okay')}
          onPress={() => onClick('Okay')}
        >
          <TextView size={14} font={font} color={colors.darkBlue}>
            {cancelActionName}
          </TextView>
        </TouchableView>
      </View>
    </ContainerView>
  );
}

const styles = StyleSheet.create({
  card: { width: '100%', maxWidth: 440 },
  // Long names take a row each.
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    columnGap: 24,
    marginTop: 12,
  },
});
