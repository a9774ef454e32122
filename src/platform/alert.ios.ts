import { Alert } from 'react-native';
import type { Question } from './alert';

export function ask({ title, message, buttons, cancelable }: Question): void {
  Alert.alert(title, message, buttons, { cancelable });
}

/** iOS has its own alerts; nobody else needs to hear. */
export const onAsk = () => () => undefined;
