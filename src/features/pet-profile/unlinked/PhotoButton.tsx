/*
 * Lets the user add or replace the photo of the new pet, from the access check to the stored
 * result. A press asks for access, then the sheet offers the sources, and the picked photo goes to
 * the store. Screens that show the photo read it from there, so this button needs no props and
 * reports nothing to its parent.
 */
import { IconAssets } from '@/components/assets';
import { LRVButton } from '@/components/core/LRVButton';
import { useSheet } from '@/components/overlays/useSheet';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { AddPetTexts } from '@/foundation/tables/texts/AddPetTexts';
import { tID } from '@/foundation/theme/scaling';
import type { takePhoto } from '@/platform/photo';
import { useAppDispatch, useAppSelector } from '@/store';
import { setSelectedPhoto } from '@/store/pet-profile/slice';
import { pickPhoto, withPhotoAccess } from '../photo/pickPhoto';
import { CameraModal } from './CameraModal';

/** Gives the new pet a photo, or another one. */
export function PhotoButton() {
  const dispatch = useAppDispatch();
  const hasPhoto = useAppSelector((state) => state.ADDPET_REDUCER.SELECTED_PHOTO !== '');
  const { sheet, openSheet, closeSheet, afterSheet } = useSheet<'source'>();

  // The sheet opens from the callback, so it is withPhotoAccess that decides whether it appears at
  // all.
  const ask = () => {
    fireAnalyticEvent('addpet_upload_photo');
    withPhotoAccess(() => openSheet('source'));
  };

  // Closes the sheet for every answer, then stops if no source was given. The picker waits in
  // afterSheet, so that it does not start while the sheet is still on screen.
  const choose = (pick?: typeof takePhoto) => {
    closeSheet();
    if (!pick) return;
    afterSheet(async () => {
      const photo = await pickPhoto(pick);
      // Without a result nothing is dispatched, so a photo chosen earlier stays.
      if (photo) dispatch(setSelectedPhoto({ SELECTED_PHOTO: photo }));
    });
  };

  return (
    <>
      <LRVButton
        type="borderedGrayWithOrangeText"
        {...looks[hasPhoto ? 'change' : 'add']}
        iconPosition="left"
        paddingRight={8}
        onPress={ask}
      />
      <CameraModal visible={sheet === 'source'} handleOnClick={choose} />
    </>
  );
}

/**
 * The title, icon and test id change together, so they are kept as two complete sets and spread
 * into the button according to hasPhoto.
 */
const looks = {
  add: {
    title: AddPetTexts.ADD_PHOTO,
    iconSrc: IconAssets.ic_add_orange,
    testID: tID('AddPet/Steps/TellUsAboutYourPet/YourPets/AddPet-btn'),
  },
  change: {
    title: AddPetTexts.CHANGE_PHOTO,
    iconSrc: IconAssets.edit,
    testID: tID('AddPet/Steps/UpdatepetImage/change-photo-btn'),
  },
};
