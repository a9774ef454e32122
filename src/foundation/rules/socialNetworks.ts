import { IconAssets } from '@/components/assets';
import { settings } from '@/foundation/settings';

/** The chain's pages on the social networks. */
export const socialNetworkData = () =>
  [
    {
      testID: 'facebook',
      iconName: IconAssets.facebook,
      link: settings.social.facebook.web,
      fireAnalyticEventTag: 'profile_facebook_cta',
    },
    {
      testID: 'instagram',
      iconName: IconAssets.instagram,
      link: settings.social.instagram.web,
      fireAnalyticEventTag: 'profile_instagram_cta',
    },
    {
      testID: 'youtube',
      iconName: IconAssets.youtube,
      link: settings.social.youtube.web,
      fireAnalyticEventTag: 'profile_youtube_cta',
    },
  ] as const;
