/*
 * Shows a client's bookable pets as tiles, stores the pressed one as the pet of the visit and goes
 * on to the reason for it. The tiles are filtered from two lists in the home state, while
 * usePetList tells whether loading is under way or failed and offers the retry. Whether the
 * archive is open is the only state kept here. Rows below the tiles lead to adding a pet and to
 * calling a hospital, either the preferred one or one to be looked up.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { LoadFailure } from '@/components/core/LoadFailure';
import { Placeholder } from '@/components/core/Placeholder';
import { LRVPetListView } from '@/components/pets/LRVPetListView';
import { openAddPet } from '@/components/pets/openAddPet';
import { usePetList } from '@/components/pets/usePetList';
import { AskBeforeExit } from '@/components/wizard/AskBeforeExit';
import { LinkRow } from '@/components/wizard/LinkRow';
import { WizardPage } from '@/components/wizard/WizardPage';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView } from '@/foundation/primitives';
import { isBookable } from '@/foundation/rules/petKinds';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { isTablet, pxToPercent, tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goTo, useHeaderAction, type RouteParams } from '@/navigation';
import { openLink } from '@/platform/links';
import { useTrace } from '@/platform/performance';
import { useAppDispatch, useAppSelector } from '@/store';
import type { PetItem } from '@/store/home/types';
import { setVisitPet } from '@/store/scheduling/slice';

const { secondary } = Theme.colors.text;

/** Which pet a client's booking is for. Only dogs and cats are booked here. */
export default function WhoAreWeScheduling() {
  const dispatch = useAppDispatch();
  const { params } = useRoute<RouteProp<RouteParams, 'WhoAreWeScheduling'>>();
  const shownPets = useAppSelector((state) => state.HOME_REDUCER.PetList);
  // Source of the archived tiles, and also the list in which a pressed pet is looked up.
  const allPets = useAppSelector((state) => state.HOME_REDUCER.AllPetList);
  // Only the opened archive goes by this flag; the active tiles use the status from usePetList.
  const isLoading = useAppSelector((state) => state.HOME_REDUCER.petListLoading);
  // Its name decides the last row: with a name the row dials the hospital's number, without one it
  // opens FindNearByLocation.
  const hospital = useAppSelector((state) => state.HOME_REDUCER.PreferredHospital);
  const [isArchiveOpen, setIsArchiveOpen] = useState(false);
  const [pets, loadPets] = usePetList();
  useTrace('WhoAreWeSchedulingScreen');

  useHeaderAction({
    left: {
      icon: IconAssets.ic_blue_back_arrow,
      goTo: 'back',
      testId: tID('schedule/addpet/moreabout/header/right-btn'),
      label: 'Back',
      hint: 'Go back to the previous screen',
    },
  });

  // A pet that is not bookable lands in neither group. Given a dog, a hidden dog and a pet that
  // isBookable refuses, the first is active, the second is archived and the third is not shown.
  const active = shownPets.filter((pet) => isBookable(pet) && !pet.HidePet);
  const archived = allPets.filter((pet) => isBookable(pet) && pet.HidePet);

  // Serves active and archived tiles alike, which is why it searches allPets: an archived pet need
  // not be in shownPets. The pet is stored before the next screen opens, so that screen can
  // already read it. The route may have been opened without params, and apptType is then passed on
  // as undefined.
  const choose = (id: string) => {
    const pet = allPets.find(({ PatientGuid }) => PatientGuid === id);
    fireAnalyticEvent('client_appt_selectpet_step2');
    if (pet) dispatch(setVisitPet(pet));
    goTo('WhyAreYouComingIn', { apptType: params?.apptType });
  };

  // Each pet gets a list view of its own with a single item, so the wrapping grid places the tiles
  // and not the list. The pets parameter hides the status of the same name from usePetList.
  const tiles = (pets: PetItem[], looks: { isSchedulePet?: boolean; grayscale?: boolean }) => (
    <View style={styles.grid}>
      {pets.map((pet) => (
        <LRVPetListView
          key={pet.PatientGuid}
          {...looks}
          data={[pet]}
          onClick={choose}
          testID={tID('schedule/whoareweschedule/petlistview')}
        />
      ))}
    </View>
  );

  // The order matters: pets already known stay on screen during a reload or after a failed one.
  // Placeholders and the failure message appear only when there is no active pet to show, and the
  // text about having none only when loading is neither under way nor failed.
  const activePets = () => {
    if (active.length > 0) return tiles(active, { isSchedulePet: true });
    if (pets === 'loading') return <LoadingTiles />;
    if (pets === 'failed') return <LoadFailure what="pets" onRetry={loadPets} />;
    return (
      <TextView size={15} color={secondary}>
        {CommonTexts.NO_ACTIVE_PETS}
      </TextView>
    );
  };

  return (
    <WizardPage
      title="Which pet are we scheduling?"
      titleTestID={tID('schedule/whatsgoingOn/screen/tellusmore-txt')}
      testID="home/who-are-we-scheduling/scroll-view"
    >
      {activePets()}
      {archived.length > 0 && (
        <LinkRow
          role="button"
          text={isArchiveOpen ? CommonTexts.HIDE_ARCHIVED_PETS : CommonTexts.SHOW_ARCHIVED_PETS}
          icon={IconAssets.ic_greenArchiveIcon}
          accessibilityHint={
            isArchiveOpen ? 'Hide archived pets section' : 'expands archived pets section'
          }
          testID={tID('home/archived-btn')}
          onPress={() => setIsArchiveOpen(!isArchiveOpen)}
        />
      )}
      {isArchiveOpen && (isLoading ? <LoadingTiles /> : tiles(archived, { grayscale: true }))}
      <LinkRow
        role="button"
        text="Add a pet"
        icon={IconAssets.ic_paw}
        testID={tID('home/addapet-btn')}
        onPress={() => openAddPet('WhoAreWeScheduling')}
      />
      <TextView
        size={15}
        color={secondary}
        style={styles.others}
        testID={tID('makeappointment/whoareweschedule/exoticpet-txt')}
      >
        {CommonTexts.WHO_ARE_WE_SCHEDULING_EXOTIC_PETS_MESSAGE}
      </TextView>
      {hospital?.HospitalName ? (
        <LinkRow
          text={CommonTexts.CALL_YOUR_PREFFERED_HOSPITAL}
          textTestID={tID('makeappointment/whoareweschedule/exoticpetcta-txt')}
          icon={IconAssets.call_Icon}
          accessibilityHint="Double tap to call"
          testID={tID('whatsgoingon/callahospitalnearyou-btn')}
          onPress={() => openLink(`tel:${hospital.PhoneNumber ?? ''}`)}
        />
      ) : (
        <LinkRow
          text={CommonTexts.CALL_YOUR_LOCAL_HOSPITAL}
          textTestID={tID('makeappointment/whoareweschedule/exoticpetlocalhospital-txt')}
          icon={IconAssets.call_Icon}
          accessibilityHint="Tap here to Call a hospital near you"
          testID={tID('whatsgoingon/callahospitalnearyou-btn')}
          onPress={() => goTo('FindNearByLocation')}
        />
      )}
      <AskBeforeExit />
    </WizardPage>
  );
}

/**
 * Uses the same grid and tile size as the real tiles, so the layout does not jump when two pets
 * replace them. TILE is defined further down but read only on rendering, after the module has run.
 */
const LoadingTiles = () => (
  <View style={styles.grid}>
    <Placeholder width={TILE} height={TILE} />
    <Placeholder width={TILE} height={TILE} />
  </View>
);

/** The size of a pet's tile. */
const TILE = pxToPercent(160);

/**
 * On a phone a columnGap would make two tiles wider than the row and send the second to the next
 * line, so space-between shares out whatever is left. isTablet is read once, when the module
 * loads.
 */
const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: 12,
    // Two tiles fill a phone's width exactly.
    ...(isTablet ? { columnGap: 12 } : { justifyContent: 'space-between' }),
  },
  others: { marginTop: 12 },
});
