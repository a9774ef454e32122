/*
 * Puts the pet's overview page together and decides which sections apply to it. PetDetails obtains
 * the pet through AboutPet and hands it to Overview, which holds the hooks, the booking entry and
 * the one sheet state. The sections read much of their data from the store themselves, while
 * Overview passes down the pet, the load progress and the callbacks. Taps in the sections come
 * back up to open the menu, a care sheet, a visit or the booking.
 */
import { useFocusEffect } from '@react-navigation/native';
import { View } from 'react-native';
import { useVisitActions } from '@/components/appointments/useVisitActions';
import { IconAssets } from '@/components/assets';
import { PageColumn } from '@/components/containers/PageColumn';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { CardButton } from '@/components/core/CardButton';
import { Section } from '@/components/core/Section';
import { useOwnHospital } from '@/components/hospitals/useOwnHospital';
import { SideMenuModel } from '@/components/menu/SideMenuModel';
import { useSheet } from '@/components/overlays/useSheet';
import { AboutPet } from '@/components/pets/AboutPet';
import { ArchivePet } from '@/components/pets/ArchivePet';
import { beginBooking } from '@/components/wizard/beginBooking';
import { endBooking } from '@/components/wizard/endBooking';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { getPetType } from '@/foundation/rules/petKinds';
import { PET_TYPE } from '@/foundation/tables/petTypes';
import { tID } from '@/foundation/theme/scaling';
import { goTo } from '@/navigation';
import { useAppSelector } from '@/store';
import type { PetItem } from '@/store/home/types';
import type { SheetArea } from '../care-sheet/careKinds';
import { CareSheet } from '../care-sheet/CareSheet';
import { usePetCare } from '../shared/usePetCare';
import { WellnessPlans } from '../shared/WellnessPlans';
import { BookingButtons } from './BookingButtons';
import { CareCards } from './CareCards';
import { CustomerCare } from './CustomerCare';
import { InactiveNotice } from './InactiveNotice';
import { OwnHospital } from './OwnHospital';
import { PetLines } from './PetLines';
import { PetPhoto } from './PetPhoto';
import { PlanAndBilling } from './PlanAndBilling';
import { TherapeuticDiets } from './TherapeuticDiets';
import { UpcomingVisits } from './UpcomingVisits';

/** A pet at a glance: what is due, what is done, and what comes next. */
export default function PetDetails() {
  // Runs on each focus, so also on the way back from another screen. An imported function keeps
  // its identity between renders. An inline one would make the effect run again on each render.
  useFocusEffect(endBooking);
  return <AboutPet>{(pet) => <Overview pet={pet} />}</AboutPet>;
}

function Overview({ pet }: { pet: PetItem }) {
  // Comes from the loaded details, so it is undefined until they arrive and the chat offer waits
  // for them. isExotic below is worked out from the pet itself and needs no load.
  const needsHelp = useAppSelector((state) => state.MY_PET_REDUCER.MYPETS_DETAILS?.IsExotic);
  const { hospital } = useOwnHospital();
  // One value holds either the menu or a kind of care, so the two sheets cannot be open together.
  const { sheet, openSheet, closeSheet, afterSheet } = useSheet<'menu' | SheetArea>();
  const { show, confirm } = useVisitActions();
  const [care, loadCare] = usePetCare(pet);

  // Both the booking buttons and the care sheet end up here. The buttons call it through a wrapper
  // without arguments, so apptType stays undefined, while the care sheet receives the function
  // itself and may pass a type.
  const schedule = (apptType?: number) => {
    fireAnalyticEvent('Pet_Overview_Schedule_Appt');
    beginBooking({ petId: pet.PatientGuid, apptType, returnTo: 'PetDetailsScreen' });
  };

  // Shared by the visit list and the care sheet, so a visit is confirmed and opened the same way
  // from either.
  const visitControls = { onConfirm: confirm, onOpenVisit: show };
  const isExotic = getPetType(pet) === PET_TYPE.EXOTIC;
  // A living pet without a plan is offered something: an exotic one the client's hospital and the
  // location search, any other the wellness plans.
  const mayGetPlan = !pet.IsVWP && !pet.DeceasedPet;

  // The sheets stand beside the scroll view, not in it, so they do not scroll with the page. While
  // the menu is open, CareSheet gets no area.
  return (
    <>
      <ScrollContainerView testID={tID('home/scroll-view')}>
        <PetPhoto pet={pet} />
        <PageColumn>
          <BookingButtons pet={pet} onSchedule={() => schedule()} />
          <PetLines pet={pet} />
          <CareCards
            pet={pet}
            progress={care}
            onRetry={loadCare}
            onOpen={openSheet}
            onOpenRecords={() => openSheet('menu')}
          />
          {isExotic && mayGetPlan && hospital && (
            <View>
              <OwnHospital hospital={hospital} />
              <CardButton
                type="buttonWithBlueIcon"
                title="Find a Lorvane location"
                iconSrc={IconAssets.searchIcon}
                accessibilityHint="Tap to navigate to locations screen"
                testID={tID('dashboard/findlocation-btn')}
                onPress={() => goTo('FindNearByLocation')}
              />
            </View>
          )}
          <UpcomingVisits {...visitControls} />
          {!pet.IsActive && (
            <InactiveNotice isDeceased={pet.DeceasedPet}>
              {hospital && <OwnHospital hospital={hospital} />}
            </InactiveNotice>
          )}
          {!isExotic && mayGetPlan && (
            <Section>
              <WellnessPlans />
            </Section>
          )}
          <TherapeuticDiets isFirst={!pet.IsVWP} />
          {needsHelp && <CustomerCare />}
          {pet.IsVWP && <PlanAndBilling pet={pet} />}
          {!pet.DeceasedPet && (
            <Section>
              <ArchivePet />
            </Section>
          )}
        </PageColumn>
      </ScrollContainerView>

      <SideMenuModel visible={sheet === 'menu'} onClose={closeSheet} afterSheet={afterSheet} />
      <CareSheet
        area={sheet === 'menu' ? undefined : sheet}
        onClose={closeSheet}
        onBook={schedule}
        {...visitControls}
      />
    </>
  );
}
