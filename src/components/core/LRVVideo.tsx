/*
 * Draws nothing: the component ignores its props and returns null.
 */
import type { FC } from 'react';

interface LRVVideoProps {
  source: string;
  testID?: string;
}

/** A video player. */
export const LRVVideo: FC<LRVVideoProps> = () => null;
