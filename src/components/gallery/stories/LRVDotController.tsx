import { LRVDotController } from '@/components/core/LRVDotController';

export const SecondOfFour = () => <LRVDotController length={4} active={2} />;
