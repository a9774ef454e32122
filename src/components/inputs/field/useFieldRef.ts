import { useImperativeHandle, useRef, type Ref } from 'react';
import type { TextInput } from 'react-native';

/** A hold on the field for the component that draws it, which hands it on to its caller. */
export function useFieldRef(callers: Ref<TextInput> | undefined) {
  const field = useRef<TextInput>(null);
  useImperativeHandle(callers, () => field.current as TextInput, []);
  return field;
}
