/*
 * Shows the bar at two of four points and past its end.
 */
import { LRVProgressBar } from '@/components/core/LRVProgressBar';

export const Half = () => <LRVProgressBar progressPoints={4} currentPoint={2} />;

/**
 * Point 6 lies beyond the four there are.
 */
export const Full = () => <LRVProgressBar progressPoints={4} currentPoint={6} />;
