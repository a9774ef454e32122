/*
 * Draws a row of four dots with `active` fixed at 2.
 */
import { LRVDotController } from '@/components/unlinked/LRVDotController';

export const SecondOfFour = () => <LRVDotController length={4} active={2} />;
