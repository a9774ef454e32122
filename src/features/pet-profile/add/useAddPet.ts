import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { getGenderCode } from '@/foundation/rules/petKinds';
import { store, useAppDispatch } from '@/store';
import { initFetchPetList } from '@/store/home/requests';
import { initAddPet, initUpdatePetImage } from '@/store/pet-profile/requests';
import { setPetDetails, setSelectedPhoto, setSelectedSpecies } from '@/store/pet-profile/slice';
import type { ChosenSpecies, PetDetails } from '@/store/pet-profile/types';

/** A pet that the services know by now. */
interface AddedPet {
  patientId: string;
  name: string;
  /** The photo that they have, in base64, or an empty text. */
  photo: string;
  // What they were told.
  species: ChosenSpecies;
  details: PetDetails;
}

/**
 * Adds the pet that a form has described in the store, then uploads its photo, then loads the client's
 * pets. After a failure the next press goes on where this one ended: no pet is added twice.
 */
export function useAddPet(onAdded: (pet: AddedPet) => void) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const [isAdding, setIsAdding] = useState(false);
  /** A second tap comes before the button is gone. */
  const isRunning = useRef(false);
  const added = useRef<AddedPet>(undefined);
  const hasNoAnswer = useRef(false);

  const run = (isNow: boolean) => {
    isRunning.current = isNow;
    setIsAdding(isNow);
  };
  const end = () => run(false);

  // Who gives up would miss a pet that is there by now, and add it again.
  useEffect(
    () => () => {
      const isThere = added.current || hasNoAnswer.current;
      if (isThere && !isRunning.current) dispatch(initFetchPetList(clientKeys()));
    },
    [dispatch],
  );

  const addPet = () => {
    if (isRunning.current) return;
    run(true);
    const { ADDPET_REDUCER, PERSIST_REDUCER } = store.getState();
    const { USER_INFO } = PERSIST_REDUCER;
    const { SELECTED_SPECIES, SELECTED_PHOTO: photo, TELL_US_ABOUT_PET } = ADDPET_REDUCER;
    const { MORE, PET_DETAILS, BREED_DETAILS } = TELL_US_ABOUT_PET;

    const add = () =>
      dispatch(
        initAddPet({
          userName: USER_INFO?.UserName,
          name: PET_DETAILS.name,
          speciesId: Number(SELECTED_SPECIES.Identity),
          breedId: Number(BREED_DETAILS.breedId),
          mixedBreed: BREED_DETAILS.mixedBreed,
          sexCode: getGenderCode(MORE),
          color: PET_DETAILS.color,
          birthday: PET_DETAILS.birthday,
          weight: Number(PET_DETAILS.weight),
          clientId: USER_INFO?.ClientGuid,
          homeHospitalId: null,
          liveCall: true,
          mayBeAdded: hasNoAnswer.current,
          onSuccess({ PatientID, Name }) {
            added.current = {
              patientId: PatientID,
              name: Name,
              photo: '',
              species: SELECTED_SPECIES,
              details: PET_DETAILS,
            };
            upload(added.current);
          },
          onFailed({ status }) {
            hasNoAnswer.current ||= status === null;
            end();
          },
        }),
      );

    const upload = (pet: AddedPet) => {
      if (!photo || photo === pet.photo) return loadPets(pet);
      dispatch(
        initUpdatePetImage({
          BASE64IMAGE: `data:image/png;base64,${photo}`,
          Image_Name: pet.patientId,
          PATIENT_ID: pet.patientId,
          PATIENT_NAME: pet.name,
          USER_ID: USER_INFO?.UserMembershipId,
          onUploadSuccess() {
            pet.photo = photo;
            loadPets(pet);
          },
          onUploadFailed() {
            // The pet is there, without its photo: nobody shall take that for saved.
            if (store.getState().ADDPET_REDUCER.SELECTED_PHOTO === photo) {
              dispatch(setSelectedPhoto({ SELECTED_PHOTO: '' }));
            }
            loadPets(pet);
          },
        }),
      );
    };

    const loadPets = (pet: AddedPet) =>
      dispatch(
        initFetchPetList({
          ...clientKeys(),
          onSuccess() {
            end();
            // Who has left and returns finds the form, and presses again.
            if (!navigation.isFocused()) return;
            added.current = undefined;
            hasNoAnswer.current = false;
            dispatch(setSelectedSpecies({ SELECTED_SPECIES: pet.species }));
            dispatch(setPetDetails({ PET_DETAILS: pet.details }));
            onAdded(pet);
          },
          onFailed: end,
        }),
      );

    if (added.current) upload(added.current);
    else add();
  };

  return { isAdding, addPet };
}

function clientKeys() {
  const { USER_INFO } = store.getState().PERSIST_REDUCER;
  return { clientId: USER_INFO?.ClientGuid, userId: USER_INFO?.UserMembershipId };
}
