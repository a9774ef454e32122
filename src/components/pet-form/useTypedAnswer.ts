import { useEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native';

const SHEET_HAS_RISEN = 300;

/** The text of a sheet's only field. It is gone with the sheet unless it was committed. */
export function useTypedAnswer(committed: string) {
  const [typed, setTyped] = useState(committed);
  const field = useRef<TextInput>(null);

  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), SHEET_HAS_RISEN);
    return () => clearTimeout(timer);
  }, []);

  return { typed, setTyped, field };
}
