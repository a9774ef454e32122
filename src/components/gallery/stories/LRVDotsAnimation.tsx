/*
 * Draws the waiting dots, which need no props.
 */
import { LRVDotsAnimation } from '@/components/core/LRVDotsAnimation';

export const Waiting = () => <LRVDotsAnimation />;
