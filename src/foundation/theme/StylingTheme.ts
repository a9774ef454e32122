import { createContext } from 'react';
import type { StylingThemeName } from './scaling';

/** A screen wrapped in `<StylingTheme value="TAB_IPAD">` scales to the larger design on tablets. */
export const StylingTheme = createContext<StylingThemeName | undefined>(undefined);
