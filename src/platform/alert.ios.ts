import { Alert } from 'react-native';
import type { Question } from './alert';

export function ask({ title, message, buttons, cancelable }: Question): void {
  Alert.alert(title, message, buttons, { cancelable });
}

/** iOS shows its own alerts: no panel of the app's needs to hear of the questions. */
export const onAsk = () => () => undefined;
