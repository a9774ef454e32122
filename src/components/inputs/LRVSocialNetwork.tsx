import type { FC } from 'react';
import type { ImageSourcePropType } from 'react-native';

interface LRVSocialNetworkProps {
  data: {
    testID: string;
    iconName: ImageSourcePropType;
    link: string;
    fireAnalyticEventTag: string;
  }[];
}

/** Links to the social networks. */
export const LRVSocialNetwork: FC<LRVSocialNetworkProps> = () => null;
