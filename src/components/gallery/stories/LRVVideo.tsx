import { LRVVideo } from '@/components/core/LRVVideo';

export const WithoutVideo = () => <LRVVideo source={null} height={120} />;
