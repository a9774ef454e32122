import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef, useState } from 'react';

/** iOS opens no sheet while another one is closing. */
const SHEET_IS_GONE = 300;

/**
 * Which of a screen's sheets is open: one at a time, and none once the screen is left. What comes
 * after a sheet waits until that is gone:
 *
 *     closeSheet();
 *     afterSheet(() => leaveWizard('Login'));
 */
export function useSheet<Name>() {
  const [sheet, setSheet] = useState<Name>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const navigation = useContext(NavigationContext);
  useEffect(() => () => clearTimeout(timer.current), []);
  useEffect(() => navigation?.addListener('blur', () => setSheet(undefined)), [navigation]);

  const closeSheet = () => {
    clearTimeout(timer.current);
    setSheet(undefined);
  };

  const afterSheet = (next: () => void) => {
    timer.current = setTimeout(next, SHEET_IS_GONE);
  };

  const openSheet = (next: Name) => {
    closeSheet();
    if (sheet === undefined) setSheet(next);
    else afterSheet(() => setSheet(next));
  };

  return { sheet, openSheet, closeSheet, afterSheet };
}
