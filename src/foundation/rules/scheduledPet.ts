import { ImageAssets } from '@/components/assets';
import type { RootState } from '@/store/slices';
import { bannerOf, isGeneric, remote, type Picture } from './petPictures';

type Persist = Pick<RootState['PERSIST_REDUCER'], 'USER_INFO'>;
type Schedule = Pick<RootState['SCHEDULE_REDUCER'], 'PetItem' | 'ABOUT_PET'>;

/** The name of the pet that is being scheduled. */
export function getProfileName(persist: Persist, schedule: Schedule) {
  const name = persist.USER_INFO?.UserEmail && schedule.PetItem?.Name;
  return name || schedule.ABOUT_PET.MORE.name || '';
}

/** The picture of the pet that is being scheduled; a guest's dog or cat gets a drawn one. */
export function getProfileImage(
  persist: Pick<RootState['PERSIST_REDUCER'], 'USER_INFO'>,
  schedule: Pick<RootState['SCHEDULE_REDUCER'], 'PetItem' | 'ABOUT_PET'>,
  screenName: string,
  isCircular = false,
): Picture | undefined {
  const pet = schedule.PetItem;
  if (persist.USER_INFO?.UserEmail && pet) {
    const url = pet.ProfileImageUrl;
    const isPhotoShown = url && (!isGeneric(url) || screenName === 'EverythingLooksOk');
    return isPhotoShown ? remote(url) : bannerOf(pet);
  }
  switch (schedule.ABOUT_PET.SPECIES.Description) {
    case 'Dog':
      return isCircular ? ImageAssets.dogCircular : ImageAssets.add_pet.dog;
    case 'Cat':
      return isCircular ? ImageAssets.catCircular : ImageAssets.add_pet.cat;
    default:
      return undefined;
  }
}
