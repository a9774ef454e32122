import { useRoute, type RouteProp } from '@react-navigation/native';
import { IconAssets } from '@/components/assets';
import { CardButton } from '@/components/core/CardButton';
import { beginBooking } from '@/components/wizard/beginBooking';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { getImage } from '@/foundation/rules/petPictures';
import { AddPetTexts } from '@/foundation/tables/texts/AddPetTexts';
import { tID } from '@/foundation/theme/scaling';
import { goBack, type RouteParams } from '@/navigation';
import { store, useAppDispatch, useAppSelector } from '@/store';
import { setSelectedPhoto } from '@/store/pet-profile/slice';
import { Confirmation } from './Confirmation';
import { PetSummary } from './PetSummary';

/** Welcomes a new pet, and offers what comes next. */
export function PetAdded() {
  const dispatch = useAppDispatch();
  const { params } = useRoute<RouteProp<RouteParams, 'ReviewPet'>>();
  const { PET_DETAILS: pet } = useAppSelector((state) => state.ADDPET_REDUCER.TELL_US_ABOUT_PET);
  const species = useAppSelector((state) => state.ADDPET_REDUCER.SELECTED_SPECIES);
  const chosenPhoto = useAppSelector((state) => state.ADDPET_REDUCER.SELECTED_PHOTO);
  const photo = params?.petImageData ?? chosenPhoto;
  const isBookable = ['canine', 'feline'].includes(species.SpeciesKey.toLowerCase());

  const makeAppointment = () => {
    fireAnalyticEvent('Make_An_Appointment_From_Add_A_Pet');
    const { SCREEN_FOR_ADD_NEW_PET_DONE, VISIT_HOSPITAL } = store.getState().SCHEDULE_REDUCER;
    // A pet that was missing in a booking goes to that booking's hospital.
    const isBooking = SCREEN_FOR_ADD_NEW_PET_DONE === 'WhoAreWeScheduling';
    beginBooking({
      petId: params?.patientID,
      hospital: isBooking ? VISIT_HOSPITAL : null,
      returnTo: 'Home',
    });
  };

  const addAnother = () => {
    fireAnalyticEvent('Add_Another_Pet');
    dispatch(setSelectedPhoto({ SELECTED_PHOTO: '' }));
    goBack();
  };

  return (
    <Confirmation
      title={`${pet.name} ${AddPetTexts.ADDED_CONFIRMATION}`}
      finishTitle={AddPetTexts.FINISH_UP}
      onFinish={() => fireAnalyticEvent('Finish_Up')}
    >
      {species.Description !== '' && (
        <PetSummary
          photo={getImage(photo, species.Description.toLowerCase(), true)}
          species={species.Description}
          name={pet.name}
          breed={pet.breedDetails?.breedName}
          gender={pet.gender}
          birthday={pet.birthday}
        />
      )}
      {isBookable && (
        <CardButton
          type="buttonWithIconDark"
          title={AddPetTexts.MAKE_AN_APPOINTMENT}
          iconSrc={IconAssets.ic_greenCalender}
          accessibilityHint="Tap to make an appointment"
          testID={tID('schedule/addpet/helpwithclientid/screen/makeanappointment')}
          onPress={makeAppointment}
        />
      )}
      <CardButton
        type="buttonWithBlueIcon"
        title={AddPetTexts.ADD_ANOTHER_PET}
        iconSrc={IconAssets.ic_greenPaw}
        accessibilityHint="Tap to add another pet"
        testID={tID('AddPet/Steps/TellUsAboutYourPet/YourPets/AddPet-btn')}
        onPress={addAnother}
      />
    </Confirmation>
  );
}
