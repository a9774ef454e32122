/*
 * Shows the profile picture for a logged-in client with a short name and for a guest with a long
 * one.
 */
import { ImageAssets } from '@/components/assets';
import { LRVPetProfilePicture } from '@/components/unlinked/LRVPetProfilePicture';

export const Client = () => (
  <LRVPetProfilePicture src={ImageAssets.cat} title="Mochi" show_visit isLoggedInUser />
);
export const Guest = () => (
  <LRVPetProfilePicture
    src={ImageAssets.dog_2}
    title="Sir Barksalot the Third of Willowbrook"
    show_visit
  />
);
