import { useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect } from 'react';
import { IconAssets } from '@/components/assets';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { tID } from '@/foundation/theme/scaling';
import { useHeaderAction, type RouteParams } from '@/navigation';
import { useAppDispatch } from '@/store';
import { initSetSpecies } from '@/store/pet-profile/requests';
import { PetAdded } from './PetAdded';
import { PetArchived } from './PetArchived';

/** A pet was added, archived or brought back. */
export default function ReviewPet() {
  const dispatch = useAppDispatch();
  const { params } = useRoute<RouteProp<RouteParams, 'ReviewPet'>>();

  useHeaderAction({
    left: {
      icon: IconAssets.ic_blue_back_arrow,
      goTo: 'back',
      testId: tID('AddPet/Steps/TellUsAboutYourPet/ReivewPet/header/left-btn'),
      label: 'Back',
      hint: 'Tap to go to previous screen.',
    },
  });

  useEffect(() => {
    fireAnalyticEvent('AddPet_Step3');
    // The next pet needs the list of species anew.
    dispatch(initSetSpecies({ isQuiet: true }));
  }, [dispatch]);

  return params && 'pet' in params ? (
    <PetAdded pet={params.pet} id={params.patientID} />
  ) : (
    <PetArchived />
  );
}
