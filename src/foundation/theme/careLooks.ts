import { Theme } from './Theme';

const { background, common, text } = Theme.colors;

/** How a pet stands with its care: the colour of the words, and the brighter one of a dot or a line. */
export const careLooks = {
  good: { words: background.stongGreen, mark: background.green },
  soon: { words: text.YellowStrong, mark: common.yellow },
  overdue: { words: text.redBold, mark: text.deepOrange },
  unknown: { words: text.darkGray, mark: text.lightGray },
} as const;
