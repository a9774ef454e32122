import { LRVSocialNetwork } from '@/components/inputs/LRVSocialNetwork';

export const Links = () => <LRVSocialNetwork />;
