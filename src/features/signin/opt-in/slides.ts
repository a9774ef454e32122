import { IconAssets } from '@/components/assets';

/** What a new user is asked for. `index` is the slide's place in a row of four dots. */
export const slides = [
  {
    index: 2,
    title: 'Interested in notifications?',
    description: "Life gets busy. We'll remind you of any\nupcoming appointments or services.",
    btn_title: 'Allow push notifications',
    image: IconAssets.onBoarding_s4,
    eventtag: 'Create_Acct_Notifications_Allow',
  },
  {
    index: 3,
    title: 'Share your location',
    description:
      'Quickly find nearby Lorvane locations\nand get the most accurate driving\ndirections.',
    btn_title: 'Allow location services',
    image: IconAssets.locationservices,
    eventtag: 'Create_Acct_Location_Allow',
  },
] as const;
