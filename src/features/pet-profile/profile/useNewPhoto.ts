import { useSend } from '@/components/core/useSend';
import { leaveTo } from '@/navigation';
import { store, useAppDispatch } from '@/store';
import { initFetchPetList, initGetRecommendedAppointments } from '@/store/home/requests';
import type { PetItem } from '@/store/home/types';
import { initUpdatePetImage } from '@/store/pet-profile/requests';
import { setSelectedPhoto } from '@/store/pet-profile/slice';

/** Saves a new photo of a pet, and shows it on the pet's overview: `const [isSaving, savePhoto] = …`. */
export function useNewPhoto({ PatientGuid: petId, Name }: PetItem) {
  const dispatch = useAppDispatch();

  /** Loads what shows the new photo from now on. */
  const loadPhoto = () => {
    const { ClientGuid: clientId, UserMembershipId: userId } =
      store.getState().PERSIST_REDUCER.USER_INFO ?? {};
    dispatch(initFetchPetList({ clientId, userId, isQuiet: true }));
    dispatch(initGetRecommendedAppointments({ clientId, userId, isQuiet: true }));
  };

  return useSend((end, photo: string) => {
    dispatch(setSelectedPhoto({ SELECTED_PHOTO: photo }));
    dispatch(
      initUpdatePetImage({
        BASE64IMAGE: `data:image/png;base64,${photo}`,
        Image_Name: petId,
        PATIENT_ID: petId,
        PATIENT_NAME: Name,
        USER_ID: store.getState().PERSIST_REDUCER.USER_INFO?.UserMembershipId,
        onUploadSuccess() {
          loadPhoto();
          end(() => leaveTo('PetDetailsScreen', { petId }), `${Name}’s new photo has been saved.`);
        },
        onUploadFailed() {
          const { SELECTED_PHOTO } = store.getState().ADDPET_REDUCER;
          if (SELECTED_PHOTO === photo) dispatch(setSelectedPhoto({ SELECTED_PHOTO: '' }));
          loadPhoto();
          end();
        },
      }),
    );
  });
}
