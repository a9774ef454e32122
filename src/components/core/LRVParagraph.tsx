import type { FC, ReactNode } from 'react';

interface LRVParagraphProps {
  children?: ReactNode;
  testID?: string;
}

/** An indented paragraph. */
export const LRVParagraph: FC<LRVParagraphProps> = () => null;
