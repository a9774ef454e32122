import { useNavigation } from '@react-navigation/native';
import { IconAssets, ImageAssets } from '@/components/assets';
import { CardButton } from '@/components/core/CardButton';
import { useSendInPassing } from '@/components/core/useSend';
import type { NewPet } from '@/components/pet-form/petFacts';
import { beginBooking } from '@/components/wizard/beginBooking';
import { endEmptyBooking } from '@/components/wizard/endBooking';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { findSpeciesPictures, getImage } from '@/foundation/rules/petPictures';
import { constants } from '@/foundation/tables/messages';
import { AddPetTexts } from '@/foundation/tables/texts/AddPetTexts';
import { tID } from '@/foundation/theme/scaling';
import { goBack } from '@/navigation';
import { store, useAppDispatch, useAppSelector } from '@/store';
import { setToast } from '@/store/app/appSlice';
import { initFetchPetList } from '@/store/home/requests';
import { Confirmation } from './Confirmation';
import { PetSummary } from './PetSummary';

interface PetAddedProps {
  pet: NewPet;
  /** The pet's id, as the services gave it. */
  id: string;
}

/** Welcomes a new pet, and offers what comes next. */
export function PetAdded({ pet, id }: PetAddedProps) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { photo, species } = pet;
  const drawing = findSpeciesPictures(species.Description)?.image ?? ImageAssets.pocket_pet;
  const isBookable = ['canine', 'feline'].includes(species.SpeciesKey.toLowerCase());

  /** The pet was added in the middle of a booking: its visit keeps that booking's hospital. */
  const wasMissingInBooking = useAppSelector(
    (state) => state.SCHEDULE_REDUCER.SCREEN_FOR_ADD_NEW_PET_DONE === 'WhoAreWeScheduling',
  );

  const [isBeginning, makeAppointment] = useSendInPassing((end) => {
    fireAnalyticEvent('Make_An_Appointment_From_Add_A_Pet');
    const { HOME_REDUCER, PERSIST_REDUCER, SCHEDULE_REDUCER } = store.getState();
    const hospital = wasMissingInBooking ? SCHEDULE_REDUCER.VISIT_HOSPITAL : null;
    const begin = () =>
      end(() => {
        // A message may have led to another page meanwhile.
        if (navigation.isFocused()) beginBooking({ petId: id, hospital, returnTo: 'Home' });
      });

    if (HOME_REDUCER.AllPetList.some(({ PatientGuid }) => PatientGuid === id)) return begin();
    const { ClientGuid: clientId, UserMembershipId: userId } = PERSIST_REDUCER.USER_INFO ?? {};
    const onFailed = () => {
      // The error sheet may have told of an earlier load alone.
      dispatch(setToast({ show: true, message: constants.TOAST_MESSAGE }));
      end();
    };
    dispatch(initFetchPetList({ clientId, userId, onSuccess: begin, onFailed }));
  });

  const addAnother = () => {
    fireAnalyticEvent('Add_Another_Pet');
    goBack();
  };

  const finish = () => {
    fireAnalyticEvent('Finish_Up');
    if (wasMissingInBooking) endEmptyBooking();
  };

  return (
    <Confirmation
      title={`${pet.petName} ${AddPetTexts.ADDED_CONFIRMATION}`}
      finishTitle={AddPetTexts.FINISH_UP}
      onFinish={finish}
    >
      <PetSummary
        photo={photo ? getImage(photo, '', true) : drawing}
        species={species.Description}
        name={pet.petName}
        breed={pet.breed}
        gender={pet.gender}
        birthday={pet.petBirthday}
      />
      {isBookable && (
        <CardButton
          type="buttonWithIconDark"
          title={AddPetTexts.MAKE_AN_APPOINTMENT}
          iconSrc={IconAssets.ic_greenCalender}
          isWaiting={isBeginning}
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
