import {
  StackActions,
  useNavigation,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { goTo } from '@/navigation';

/** Steps that go by another name in the tab of appointments. */
const twins = {
  WhatBreed: 'ScheduleWhatBreed',
  UpdatePetImage: 'ScheduleUpdatePetImage',
  YourPets: 'ScheduleYourPets',
  DeletedPet: 'ScheduleDeletedPet',
} as const;

/** Leads from one step of adding a pet to another, in the tab where the first one is. */
export function useSteps() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const isInPets = () => navigation.getState().routeNames.includes('AddBreeds');

  return {
    openStep: (step: keyof typeof twins) => goTo(isInPets() ? step : twins[step]),
    startOver() {
      const wasInPets = isInPets();
      navigation.dispatch(StackActions.popToTop());
      if (wasInPets) goTo('AddBreeds');
      else goTo('WhatSpeciesIsYourPet', { fromScreen: 'WhoAreWeScheduling' });
    },
  };
}
