/*
 * Lets the user pick one visit type from the list in the store, and sends them on to the questions
 * that fit it. A tap changes only local state; pressing Next writes the choice to the store and
 * then navigates. Account, email and the pet's last visit decide which type is left out, which pet
 * picture shows and which page follows. The list is requested again on focus, so the page also
 * works when the user comes back to it.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { View } from 'react-native';
import { LRVPetCard } from '@/components/pets/LRVPetCard';
import { LRVListView } from '@/components/unlinked/LRVListView';
import { NextStep } from '@/components/unlinked/NextStep';
import { VisitPetCover } from '@/components/unlinked/VisitPetCover';
import { CallHospitalLink } from '@/components/wizard/CallHospitalLink';
import { stepButtons } from '@/components/wizard/stepButtons';
import { useStartingPoint } from '@/components/wizard/useStartingPoint';
import { WizardPage } from '@/components/wizard/WizardPage';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView } from '@/foundation/primitives';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goTo, useHeaderAction } from '@/navigation';
import { startTrace } from '@/platform/performance';
import { useAppDispatch, useAppSelector } from '@/store';
import { setVisitTypePopupLoaded, setWhoAreSchedulingPopupLoaded } from '@/store/app/persistSlice';
import { initSetVisitTypes } from '@/store/scheduling/requests';
import { setVisitType } from '@/store/scheduling/slice';
import type { VisitTypeRecord } from '@/store/scheduling/types';
import { newPatient, preventiveCare } from '../reasons/visitTypes';
import { EmergencyPopUpModal } from './EmergencyPopUpModal';

/** Which kind of visit the pet needs. */
export default function VisitType() {
  const dispatch = useAppDispatch();
  // This flag is separate from `USER_INFO` below, so `isClient` and `hasAccount` can differ. The
  // step count follows the first; the offered types and the cover follow the second.
  const isClient = useAppSelector((state) => state.PERSIST_REDUCER.IS_AUTHORIZED);
  const hasAccount = useAppSelector((state) => Boolean(state.PERSIST_REDUCER.USER_INFO));
  const hasEmail = useAppSelector((state) => !!state.PERSIST_REDUCER.USER_INFO?.UserEmail);
  const isNoticeDue = useAppSelector((state) => state.PERSIST_REDUCER.VISIT_TYPE_POPUP);
  const types = useAppSelector((state) => state.SCHEDULE_REDUCER.VISIT_TYPES);
  const isStored = useAppSelector((state) => state.SCHEDULE_REDUCER.VISIT_TYPE.Text !== '');
  const lastVisit = useAppSelector((state) => state.SCHEDULE_REDUCER.PetItem?.LastVisit);
  const screenOnClose = useAppSelector((state) => state.SCHEDULE_REDUCER.SCREEN_ON_CLOSE);
  const [chosen, setChosen] = useState<VisitTypeRecord | null>(null);
  const close = useStartingPoint();
  // A signed-in user who set out from the pet's details goes back to that starting point instead
  // of one step, and is the one who can see the emergency notice.
  const isFromPet = isClient && screenOnClose === 'PetDetails';

  const [trace] = useState(() =>
    startTrace(`MakeAppointment${hasAccount ? '' : 'Guest'}.ChooseReasonNewPatientIllnessInjury`),
  );
  useEffect(() => trace.stop(), [trace]);

  // Runs on focus, and again while focused if a dependency changes. Without `useCallback` each
  // render would pass a new function and request the types again. The local choice survives a
  // return from the next page, because Next has stored it by then; once the stored type is empty,
  // it is cleared here.
  useFocusEffect(
    useCallback(() => {
      dispatch(initSetVisitTypes({ isUserLoggedIn: hasAccount }));
      if (!isStored) setChosen(null);
    }, [dispatch, hasAccount, isStored]),
  );

  useHeaderAction(
    stepButtons({
      testID: 'schedule/visittype/header',
      backTo: isFromPet ? close : 'back',
      closeTo: close,
    }),
  );

  const choose = (type: VisitTypeRecord) => {
    fireAnalyticEvent('guest_appt_visitreason_step5');
    setChosen(type);
  };

  // Stores the type before navigating, so that the next page finds it. A missing email is checked
  // first and outranks the type: without one, even preventive care leads to `WhyAreYouComingIn`.
  const proceed = () => {
    if (!chosen) return;
    fireAnalyticEvent('client_appt_visitreason_step3');
    dispatch(setVisitType(chosen));
    if (!hasEmail) return goTo('WhyAreYouComingIn');
    goTo(chosen.Key === preventiveCare ? 'WhatsGoingOnPreventiveCare' : 'WhatsGoingOn');
  };

  // Serves both closing and continuing, so either answer clears both notices.
  const acknowledge = () => {
    dispatch(setVisitTypePopupLoaded(false));
    dispatch(setWhoAreSchedulingPopupLoaded(false));
  };

  // Preventive care is for pets that have been here before, "new patient" for all others.
  const notOffered = hasAccount && lastVisit ? newPatient : preventiveCare;

  // One type is filtered out of the list. With an account, a pet last seen on 03/05/2026 loses
  // "new patient", and one with an empty `LastVisit` loses preventive care; without an account it
  // is preventive care that goes.
  return (
    <WizardPage
      foot={
        <NextStep
          step={isClient ? [2, 6] : [3, 9]}
          enabled={chosen !== null}
          testID="schedule/visittype/next"
          onPress={proceed}
        />
      }
    >
      {hasAccount ? <VisitPetCover testID="schedule/visittype/coverimage-img" /> : <GuestPetCard />}
      <View>
        <LRVListView
          data={types.filter(({ Key }) => Key !== notOffered)}
          selected={chosen}
          onClick={choose}
          testId={tID('schedule/visittype/visititem')}
        />
      </View>
      <CallHospitalLink
        preferredText={CommonTexts.CALL_PREFFERED_TEXT_NEW_PATIENT}
        lastVisitedText={CommonTexts.CALL_LAST_VISITED_TEXT}
        accessibilityHint="Tap here to Call a hospital near you"
        diallerTestID="visit-type/dialer-icon"
        navigateTo="VisitType"
        testID={tID('schedule/visittype/callahospitalnearyou-btn')}
      />
      <EmergencyPopUpModal
        status={isFromPet && isNoticeDue}
        onClose={acknowledge}
        onContinue={acknowledge}
      />
    </WizardPage>
  );
}

/**
 * Stands in for the cover when there is no account, and reads the answers given earlier in the
 * flow: the name Mia becomes "Mia visit".
 */
function GuestPetCard() {
  const { SPECIES, MORE } = useAppSelector((state) => state.SCHEDULE_REDUCER.ABOUT_PET);
  return (
    <LRVPetCard
      breed={SPECIES.Description}
      description={
        <TextView
          size={24}
          align="center"
          font={Theme.fonts.PoppinsSemiBold}
          color={Theme.colors.text.secondary}
          testID={tID('schedule/visittype/petvisit')}
        >
          {`${MORE.name} visit`}
        </TextView>
      }
    />
  );
}
