export { createNativeStackNavigator as createStack } from '@react-navigation/native-stack';

/** These pages only move like sheets: what an iPhone presents lies above all tabs, whatever else opens. */
export const presentations = {
  modal: { animation: 'slide_from_bottom' },
  transparentModal: { animation: 'fade' },
} as const;
