/*
 * Shows the species in the store as tiles and keeps the tapped one in local state until Next is
 * pressed. Mounting asks for the species, and the reducer's list is what gets drawn, so species
 * already stored show at once while a new load runs. Pressing Next writes the choice to the store,
 * requests breeds, clears the breed and photo there and opens the details form, which reads its
 * species, breed and photo from that same reducer.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadFailure } from '@/components/core/LoadFailure';
import { useLoad } from '@/components/core/useLoad';
import { EmptyList } from '@/components/pet-form/EmptyList';
import { SquareTile } from '@/components/pets/SquareTile';
import { ContinueButton } from '@/components/wizard/ContinueButton';
import { stepButtons } from '@/components/wizard/stepButtons';
import { WizardPage } from '@/components/wizard/WizardPage';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { getBreedIconSource } from '@/foundation/rules/petPictures';
import { convertToSentenceCase } from '@/foundation/rules/texts';
import { AddPetTexts } from '@/foundation/tables/texts/AddPetTexts';
import { tID } from '@/foundation/theme/scaling';
import { goTo, useHeaderAction } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/store';
import { initSetBreeds, initSetSpecies } from '@/store/pet-profile/requests';
import {
  NO_BREED,
  setBreedDetails,
  setSelectedPhoto,
  setSelectedSpecies,
} from '@/store/pet-profile/slice';
import type { SpeciesRecord } from '@/store/scheduling/types';

/** The first step of adding a pet: its species. */
export default function AddBreeds() {
  const dispatch = useAppDispatch();
  const allSpecies = useAppSelector((state) => state.ADDPET_REDUCER.SPECIES);
  const doneRoute = useAppSelector((state) => state.SCHEDULE_REDUCER.SCREEN_FOR_ADD_NEW_PET_DONE);
  // Held as a whole record, since the store wants the record, but compared with the tiles by
  // Identity. A reloaded list with new objects therefore still marks the chosen tile.
  const [chosen, setChosen] = useState<SpeciesRecord>();
  // The progress matters only while the store has no species: then 'loading' shows the placeholder
  // and 'failed' the retry. A failed reload over a filled list leaves the tiles usable and shows
  // no error.
  const [species, loadSpecies] = useLoad((onSuccess, onFailed) => {
    dispatch(initSetSpecies({ onSuccess, onFailed }));
  });
  useEffect(loadSpecies, [loadSpecies]);

  // Only the right button is taken from the pair, so this step hands the header no left one.
  const { right } = stepButtons({ testID: 'addpet/breeds/header', closeTo: doneRoute });
  useHeaderAction({ right });

  const proceed = () => {
    // Also narrows chosen from undefined for the dispatch below.
    if (!chosen) return;
    fireAnalyticEvent('addpet_step1');
    dispatch(setSelectedSpecies({ SELECTED_SPECIES: chosen }));
    // Follows the dispatch of the species, because the request itself is given none. It has no
    // callbacks here, so this step neither waits for the breeds nor reports their failure;
    // BreedSearch loads them again with its own progress.
    dispatch(initSetBreeds());
    // The breed and photo in the store may be those of the pet before.
    dispatch(setBreedDetails({ BREED_DETAILS: NO_BREED }));
    dispatch(setSelectedPhoto({ SELECTED_PHOTO: '' }));
    goTo('PetDetailsInfo');
  };

  return (
    <WizardPage
      foot={
        <ContinueButton
          title={AddPetTexts.NEXT}
          enabled={!!chosen}
          accessibilityHint={chosen ? 'Proceed to next step' : 'disabled'}
          testID={tID('addpet/breeds/nextbtn')}
          onPress={proceed}
        />
      }
    >
      {allSpecies.length === 0 && species === 'loading' && <EmptyList />}
      {allSpecies.length === 0 && species === 'failed' && (
        <LoadFailure what="species" message="We couldn’t load the species." onRetry={loadSpecies} />
      )}
      <View style={styles.species}>
        {allSpecies.map((each, index) => (
          <SquareTile
            key={each.Identity}
            title={convertToSentenceCase(each.Description)}
            icon={getBreedIconSource(each.Description.toLowerCase())}
            isChosen={each.Identity === chosen?.Identity}
            testID={tID(`addpet/breeds/petitem/pet${index}`)}
            iconTestID={tID(`addpet/breeds/petitem/pet${index}/profile-img`)}
            onPress={() => setChosen(each)}
          />
        ))}
      </View>
    </WizardPage>
  );
}

const styles = StyleSheet.create({
  species: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12 },
});
