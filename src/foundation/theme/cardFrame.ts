import { Theme } from './Theme';

/** The frame of a white card; spread it in a style sheet. */
export const cardFrame = {
  borderWidth: 1,
  borderRadius: 16,
  borderColor: Theme.colors.common.shadowGrayBorder,
  backgroundColor: Theme.colors.background.secondary,
} as const;
