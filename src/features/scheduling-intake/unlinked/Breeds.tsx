import { useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadFailure } from '@/components/core/LoadFailure';
import { Title } from '@/components/core/Title';
import { useLoad } from '@/components/core/useLoad';
import { useSheet } from '@/components/overlays/useSheet';
import { EmptyList } from '@/components/pet-form/EmptyList';
import { LRVPetListView } from '@/components/pets/LRVPetListView';
import { ContinueButton } from '@/components/wizard/ContinueButton';
import { LinkRow } from '@/components/wizard/LinkRow';
import { stepButtons } from '@/components/wizard/stepButtons';
import { WizardPage } from '@/components/wizard/WizardPage';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView } from '@/foundation/primitives';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goTo, useHeaderAction, type RouteParams } from '@/navigation';
import { startTrace } from '@/platform/performance';
import { useAppDispatch, useAppSelector } from '@/store';
import { initSetBreeds } from '@/store/pet-profile/requests';
import { setBreedDetails, setSelectedSpecies } from '@/store/pet-profile/slice';
import { initSetBreedsAndSpecies } from '@/store/scheduling/requests';
import { setAboutPetSpecies } from '@/store/scheduling/slice';
import { Paw, PickLocationSheet } from './PickLocationSheet';

const { secondary } = Theme.colors.text;

/** Which species a new pet is. */
export default function Breeds() {
  const dispatch = useAppDispatch();
  const { params } = useRoute<RouteProp<RouteParams, 'Breeds'>>();
  const isClient = useAppSelector((state) => state.PERSIST_REDUCER.IS_AUTHORIZED);
  const SPECIES = useAppSelector((state) => state.SCHEDULE_REDUCER.SPECIES);
  const screenWhenDone = useAppSelector(
    (state) => state.SCHEDULE_REDUCER.SCREEN_FOR_ADD_NEW_PET_DONE,
  );
  const [chosenKey, setChosenKey] = useState('');
  const [lists, loadLists] = useLoad((onSuccess, onFailed) => {
    dispatch(initSetBreedsAndSpecies({ onSuccess, onFailed }));
  });
  const { sheet, openSheet, closeSheet } = useSheet<'other species'>();
  const chosen = SPECIES.find(({ Identity }) => `${Identity}` === chosenKey);

  const [trace] = useState(() => startTrace('MakeAppointmentGuest.SelectSpecies'));
  useEffect(() => {
    trace.stop();
    loadLists();
  }, [loadLists, trace]);

  useHeaderAction(
    stepButtons({
      testID: 'schedule/addpet/breeds/header',
      backTo: isClient ? screenWhenDone : 'back',
      closeTo: params?.fromScreen === 'WhoAreWeScheduling' ? undefined : 'Login',
    }),
  );

  const proceed = () => {
    if (!chosen) return;
    fireAnalyticEvent('guest_appt_petspecies_step3');
    dispatch(setSelectedSpecies({ SELECTED_SPECIES: chosen }));
    dispatch(initSetBreeds());
    dispatch(setAboutPetSpecies(chosen));
    // A breed chosen before belongs to another species.
    dispatch(
      setBreedDetails({
        BREED_DETAILS: { name: '', breedName: '', breedId: '', mixedBreed: false },
      }),
    );
    goTo(isClient ? 'SchedulePetDetailsInfo' : 'MoreAbout');
  };

  return (
    <WizardPage
      foot={
        (isClient || chosen) && (
          <ContinueButton
            title={CommonTexts.NEXT}
            enabled={!!chosen}
            accessibilityHint={chosen ? `Goes on with ${chosen.Description}` : 'disabled'}
            testID={tID('schedule/addpet/breeds/next')}
            onPress={proceed}
          />
        )
      }
    >
      {!isClient && (
        <>
          <TextView size={15} color={secondary} testID={tID('schedule/addpet/breed/title-txt')}>
            {CommonTexts.WELCOME_TEXT}
          </TextView>
          <Title testID={tID('schedule/addpet/breed/sub-titile-txt')}>Tell us about your pet</Title>
          <TextView
            size={15}
            font={Theme.fonts.PoppinsSemiBold}
            color={secondary}
            testID={tID('schedule/addpet/breed/select-txt')}
          >
            {CommonTexts.SELECT_SPECIES}
          </TextView>
        </>
      )}
      {SPECIES.length === 0 && lists === 'loading' && <EmptyList />}
      {SPECIES.length === 0 && lists === 'failed' && (
        <LoadFailure what="species" message="We couldn’t load the species." onRetry={loadLists} />
      )}
      <View style={styles.species}>
        <LRVPetListView
          data={SPECIES}
          selected={chosen}
          onClick={setChosenKey}
          testID={tID('schedule/addpet/breeds/petitem')}
        />
      </View>
      {isClient ? (
        <View style={styles.exotics}>
          <Paw testID="schedule/addpet/breeds/paw-icn" />
          <TextView
            size={15}
            align="center"
            color={secondary}
            testID={tID('schedule/addpet/breed')}
          >
            {CommonTexts.NOT_ALL_LOCATION_HANDLE}
          </TextView>
        </View>
      ) : (
        <LinkRow
          role="button"
          text="Other species >"
          textTestID={tID('schedule/addpet/breed/other-species-btn-txt')}
          accessibilityLabel="Other species"
          testID={tID('schedule/addpet/breed/other-species-btn')}
          onPress={() => openSheet('other species')}
        />
      )}
      <PickLocationSheet visible={sheet === 'other species'} onClose={closeSheet} />
    </WizardPage>
  );
}

const styles = StyleSheet.create({
  species: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-around', rowGap: 12 },
  exotics: { alignItems: 'center', gap: 8, marginTop: 12 },
});
