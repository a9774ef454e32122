import { Children, isValidElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Buttons side by side, each as wide as the others, the way on at the end. */
export const ButtonRow = ({ children }: { children: ReactNode }) => (
  <View style={styles.row}>
    {Children.toArray(children).map((button, index) => (
      <View key={isValidElement(button) ? button.key : index} style={styles.share}>
        {button}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  share: { flex: 1 },
});
