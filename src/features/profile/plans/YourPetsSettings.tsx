/*
 * Lists the client's pets in two groups, on a plan and not on one, and ends with a row for adding
 * a pet. usePetList loads the pets and reports the progress, while the groups read the lists from
 * the store. They don't wait for that progress, so pets already in the store stay visible during a
 * load or after a failed one. Pressing a pet passes its id as petId to the screen that belongs to
 * its group.
 */
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { LoadFailure } from '@/components/core/LoadFailure';
import { Placeholder } from '@/components/core/Placeholder';
import { openAddPet } from '@/components/pets/openAddPet';
import { usePetList } from '@/components/pets/usePetList';
import { WizardPage } from '@/components/wizard/WizardPage';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView } from '@/foundation/primitives';
import { getPetListByType, sortByName } from '@/foundation/rules/petLists';
import { HomeTexts } from '@/foundation/tables/texts/HomeTexts';
import { SettingsTexts } from '@/foundation/tables/texts/SettingsTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goTo, useHeaderAction } from '@/navigation';
import { useTrace } from '@/platform/performance';
import { useAppSelector } from '@/store';
import { ActionRow } from './ActionRow';
import { PetGroup } from './PetGroup';

/** The client's pets: those on a plan lead to what it costs, the others to their overview. */
export default function YourPetsSettings() {
  // Feeds the current pets of both groups; the archived ones are picked from AllPetList.
  const pets = useAppSelector((state) => state.HOME_REDUCER.PetList);
  // The message about having no pets looks at this list, so it stays away from a client whose pets
  // are all archived.
  const allPets = useAppSelector((state) => state.HOME_REDUCER.AllPetList);
  // The function also serves as the retry of the failure message.
  const [progress, loadPets] = usePetList();
  useTrace('YourPetsSettingsScreen');

  // Names its target instead of 'back', so the arrow leads to YourProfile from wherever this
  // screen was opened.
  useHeaderAction({
    left: {
      icon: IconAssets.ic_left_arrow_blue,
      goTo: 'YourProfile',
      testId: tID('Profile/YourPetsSettings/header/left-btn'),
    },
  });

  return (
    <WizardPage>
      {progress === 'loading' && <LoadingPets />}
      {progress === 'failed' && <LoadFailure what="pets" onRetry={loadPets} />}
      {progress === 'loaded' && allPets.length === 0 && (
        <TextView size={15} color={Theme.colors.text.secondary}>
          {HomeTexts.NO_PET_MESAAGE}
        </TextView>
      )}
      <PetGroup
        title="Manage pet plans & billing"
        pets={getPetListByType(pets, 'VWP')}
        archivedPets={getPetListByType(allPets, 'ARCHIVED_VWP')}
        onOpen={(petId) => goTo('PaymentDetails', { petId })}
      />
      <PetGroup
        title="View pets not on a plan"
        pets={sortByName(getPetListByType(pets, 'NWP'))}
        archivedPets={getPetListByType(allPets, 'ARCHIVED_NWP')}
        onOpen={(petId) => goTo('PetDetailsScreen', { petId })}
        isWithoutPlan
      />
      <View style={styles.line} />
      <ActionRow
        icon={IconAssets.ic_paw}
        title={SettingsTexts.ADD_A_NEW_PET}
        endIcon={IconAssets.ForwardIcon}
        accessibilityHint="Tap to add a pet"
        onPress={() => {
          fireAnalyticEvent('Add_Pet_Click');
          openAddPet('Home');
        }}
      />
    </WizardPage>
  );
}

/**
 * Shows above the groups while loading. The groups render nothing as long as they have no pets, so
 * on a first load these blocks stand in their place.
 */
const LoadingPets = () => (
  <>
    <Placeholder height={80} />
    <Placeholder height={80} />
    <Placeholder height={80} />
  </>
);

const styles = StyleSheet.create({
  line: { height: 1, marginVertical: 8, backgroundColor: Theme.colors.common.horizontalGray },
});
