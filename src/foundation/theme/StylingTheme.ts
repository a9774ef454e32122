import { createContext } from 'react';
import type { StylingThemeName } from './scaling';

/** What stands in `<StylingTheme value="TAB_IPAD">`, as all screens do, scales to the larger design on tablets. */
export const StylingTheme = createContext<StylingThemeName | undefined>(undefined);
