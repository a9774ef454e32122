import { InteractionManager } from 'react-native';

const LONGEST_PAUSE = 50;

/**
 * Lists draw all but their first rows when the browser calls itself idle. On a page where nothing
 * moves it may never do so: from now on a timer serves.
 */
export const fillLists = () => InteractionManager.setDeadline(LONGEST_PAUSE);
