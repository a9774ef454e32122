import type { ComponentProps } from 'react';
import { OpenSheet } from './OpenSheet';

/** A sheet that rises from the bottom edge over the dimmed screen. */
export const LRVBottomSheet = ({
  visible,
  ...sheet
}: ComponentProps<typeof OpenSheet> & { visible: boolean }) =>
  visible ? <OpenSheet {...sheet} /> : null;
