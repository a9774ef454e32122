/*
 * Shows the video component with a null source at a fixed height.
 */
import { LRVVideo } from '@/components/unlinked/LRVVideo';

export const WithoutVideo = () => <LRVVideo source={null} height={120} />;
