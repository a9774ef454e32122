import { useState } from 'react';
import { useSend } from '@/components/core/useSend';
import type { NewPet } from '@/components/pet-form/petFacts';
import { AddPetTexts } from '@/foundation/tables/texts/AddPetTexts';
import { store, useAppDispatch } from '@/store';
import { isUnsure } from '@/store/api';
import { initFetchPetList } from '@/store/home/requests';
import { initAddPet, initUpdatePetImage, whichPet } from '@/store/pet-profile/requests';

/** Adds a pet to the client's, then its photo: `const [isAdding, addPet, triedPet] = useAddPet(…)`. */
export function useAddPet(onAdded: (pet: NewPet, id: string) => void) {
  const dispatch = useAppDispatch();
  /** The pet of an earlier try that may have been added. With a corrected name it is still the same pet. */
  const [triedPet, setTriedPet] = useState<string>();

  const [isAdding, addPet] = useSend((end, pet: NewPet) => {
    const { ClientGuid: clientId, UserMembershipId: userId } =
      store.getState().PERSIST_REDUCER.USER_INFO ?? {};

    /** The pet counts as added, whatever becomes of its photo and of the new list. */
    const finish = (id: string, added: NewPet) => {
      dispatch(initFetchPetList({ clientId, userId, isQuiet: true }));
      end(() => onAdded(added, id), `${added.petName} ${AddPetTexts.ADDED_CONFIRMATION}`);
    };

    const upload = (id: string, added: NewPet) =>
      dispatch(
        initUpdatePetImage({
          BASE64IMAGE: `data:image/png;base64,${pet.photo}`,
          Image_Name: id,
          PATIENT_ID: id,
          PATIENT_NAME: added.petName,
          USER_ID: userId,
          onUploadSuccess: () => finish(id, { ...added, photo: pet.photo }),
          onUploadFailed: () => finish(id, { ...added, photo: '' }),
        }),
      );

    dispatch(
      initAddPet({
        pet,
        triedPet,
        onSuccess({ PatientID }, added) {
          if (pet.photo) upload(PatientID, added);
          else finish(PatientID, { ...added, photo: '' });
        },
        onFailed(failure) {
          if (failure && isUnsure(failure)) setTriedPet(triedPet ?? whichPet(pet));
          end();
        },
      }),
    );
  });
  return [isAdding, addPet, triedPet] as const;
}
