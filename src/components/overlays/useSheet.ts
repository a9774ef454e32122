import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';
import { whenGone } from '@/platform/whenGone';

interface Sheets<Name> {
  sheet?: Name;
  next?: () => void;
}

const closed = {};

/**
 * Which of a screen's sheets is open: one at a time, and none while another screen is in front. What
 * comes after a sheet waits until that is gone:
 *
 *     closeSheet();
 *     afterSheet(() => leaveTo('Login'));
 */
export function useSheet<Name>() {
  const [state, setState] = useState<Sheets<Name>>(closed);
  const navigation = useContext(NavigationContext);

  useEffect(() => navigation?.addListener('blur', () => setState(closed)), [navigation]);
  useEffect(() => state.next && whenGone(state.next), [state]);

  return {
    sheet: state.sheet,
    openSheet: (sheet: Name) => {
      // A late answer must not open a sheet of a screen that was left.
      if (navigation?.isFocused() !== false) setState({ sheet });
    },
    closeSheet: () => setState(closed),
    afterSheet: (next: () => void) => setState({ next }),
  };
}
