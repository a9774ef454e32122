import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { goTo } from '@/navigation';
import { useNavigationHistory } from '@/navigation/NavigationHistory';
import { store, useAppDispatch } from '@/store';
import { initFetchPetList, initGetRecommendedAppointments } from '@/store/home/requests';
import { setPetItem } from '@/store/home/slice';
import type { PetItem } from '@/store/home/types';
import { initUpdatePetImage } from '@/store/pet-profile/requests';
import { setSelectedPhoto } from '@/store/pet-profile/slice';

/** Saves a new photo of a pet, and shows it on the pet's overview. */
export function useNewPhoto({ PatientGuid: petId, Name }: PetItem) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { setHistoryScreen } = useNavigationHistory();
  const [isSaving, setIsSaving] = useState(false);
  const end = () => setIsSaving(false);

  const savePhoto = (photo: string) => {
    const { ClientGuid: clientId, UserMembershipId: userId } =
      store.getState().PERSIST_REDUCER.USER_INFO ?? {};
    setIsSaving(true);
    dispatch(setSelectedPhoto({ SELECTED_PHOTO: photo }));
    dispatch(
      initUpdatePetImage({
        BASE64IMAGE: `data:image/png;base64,${photo}`,
        Image_Name: petId,
        PATIENT_ID: petId,
        PATIENT_NAME: Name,
        USER_ID: userId,
        onUploadSuccess() {
          dispatch(initFetchPetList({ clientId, userId, onSuccess: show, onFailed: end }));
          dispatch(initGetRecommendedAppointments({ clientId, userId }));
        },
        onUploadFailed() {
          end();
          const { SELECTED_PHOTO } = store.getState().ADDPET_REDUCER;
          if (SELECTED_PHOTO === photo) dispatch(setSelectedPhoto({ SELECTED_PHOTO: '' }));
        },
      }),
    );
  };

  const show = () => {
    end();
    const { AllPetList, PetItem } = store.getState().HOME_REDUCER;
    // The user may have turned to another pet meanwhile.
    if (PetItem?.PatientGuid !== petId) return;
    dispatch(setPetItem({ PetItem: AllPetList.find(({ PatientGuid }) => PatientGuid === petId) }));
    if (!navigation.isFocused()) return;
    setHistoryScreen('PetDetailsScreen');
    goTo('PetDetailsScreen');
  };

  return { isSaving, savePhoto };
}
