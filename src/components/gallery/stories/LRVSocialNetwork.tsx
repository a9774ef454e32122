/*
 * Shows the links that socialNetworkData returns, asked for on each render.
 */
import { LRVSocialNetwork } from '@/components/inputs/LRVSocialNetwork';
import { socialNetworkData } from '@/foundation/rules/socialNetworks';

export const Links = () => <LRVSocialNetwork data={socialNetworkData()} />;
