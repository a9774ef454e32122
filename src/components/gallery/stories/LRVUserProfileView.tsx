/*
 * Shows the profile menu with the account data of the app and with one section that has a row per
 * icon type.
 */
import { LRVUserProfileView } from '@/components/menu/LRVUserProfileView';
import { menuIcons, type MenuIcon } from '@/components/menu/menuIcons';
import { USER_PROFILE_LANDING_DATA } from '@/foundation/tables/accountMenus';

export const Account = () => (
  <LRVUserProfileView data={USER_PROFILE_LANDING_DATA} onClick={() => undefined} />
);

/**
 * The rows are built from the keys of menuIcons, so a new icon shows up by itself. Object.keys is
 * typed as string[], hence the cast.
 */
export const AllTypes = () => (
  <LRVUserProfileView
    name="Sir Barksalot the Third of Willowbrook"
    data={[
      {
        header: 'About',
        data: (Object.keys(menuIcons) as MenuIcon[]).map((type) => ({
          title: type,
          type,
          link: 'Home',
        })),
      },
    ]}
    onClick={() => undefined}
  />
);
