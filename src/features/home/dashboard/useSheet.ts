import { useEffect, useRef, useState } from 'react';

/** iOS opens no sheet while another one is closing. */
const SHEET_IS_GONE = 300;

/** Which of a screen's sheets is open: one at a time. */
export function useSheet<Name>() {
  const [sheet, setSheet] = useState<Name>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const closeSheet = () => {
    clearTimeout(timer.current);
    setSheet(undefined);
  };

  const openSheet = (next: Name) => {
    closeSheet();
    if (sheet === undefined) setSheet(next);
    else timer.current = setTimeout(() => setSheet(next), SHEET_IS_GONE);
  };

  return { sheet, openSheet, closeSheet };
}
