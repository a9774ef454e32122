/*
 * Writes the client's first name into the title of the current screen, and again when the name
 * changes.
 */
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { useAppSelector } from '@/store';

/** Greets the client in the header. */
export function useGreeting() {
  const navigation = useNavigation();
  const firstName = useAppSelector((state) => state.PERSIST_REDUCER.USER_PROFILE?.FirstName);
  // A layout effect runs before the screen is painted, so the former title doesn't flash. Without
  // a name the title is just "Hi, ".
  useLayoutEffect(() => {
    navigation.setOptions({ title: `Hi, ${firstName ?? ''}` });
  }, [navigation, firstName]);
}
