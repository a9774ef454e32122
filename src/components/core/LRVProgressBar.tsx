import type { FC } from 'react';
import type { ProgressBarLooks } from '@/components/contracts';

interface LRVProgressBarProps extends ProgressBarLooks {
  progressPoints: number;
  currentPoint: number;
}

/** Steps done out of all steps, as a bar. */
export const LRVProgressBar: FC<LRVProgressBarProps> = () => null;
