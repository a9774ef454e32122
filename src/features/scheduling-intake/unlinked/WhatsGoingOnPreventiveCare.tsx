/*
 * Offers the preventive reasons that suit the pet, takes one of them with a note, and leads on to
 * choosing a location. Next stores the reason first and then looks for an upcoming appointment of
 * the same kind. If there is one, a modal asks whether to book anyway; otherwise the flow goes
 * straight on. The pet's plan shapes the page too: it decides which reasons are listed, and
 * whether dental advice or a notice about the exam shows below them.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Title } from '@/components/core/Title';
import { useSheet } from '@/components/overlays/useSheet';
import { LRVSelection } from '@/components/unlinked/LRVSelection';
import { NextStep } from '@/components/unlinked/NextStep';
import { VisitPetCover } from '@/components/unlinked/VisitPetCover';
import { CallHospitalLink } from '@/components/wizard/CallHospitalLink';
import { stepButtons } from '@/components/wizard/stepButtons';
import { useStartingPoint } from '@/components/wizard/useStartingPoint';
import { WizardPage } from '@/components/wizard/WizardPage';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView } from '@/foundation/primitives';
import { duplicateKey, findSameAppointment } from '@/foundation/rules/duplicates';
import { getPetType } from '@/foundation/rules/petKinds';
import { getComprehensiveExamDisableStatus, isVWPPlanValid } from '@/foundation/rules/plans';
import { PET_TYPE } from '@/foundation/tables/petTypes';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { cardFrame } from '@/foundation/theme/cardFrame';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goTo, leaveToSchedule, useHeaderAction } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/store';
import type { UpcomingAppointment } from '@/store/appointments/types';
import { initSetAppoitmentTimes } from '@/store/hospitals/requests';
import { setSelectedReasonsForVisit } from '@/store/scheduling/slice';
import { DuplicateAppointmentModal } from '../duplicate/DuplicateAppointmentModal';
import { DentalAdvice } from '../notes/DentalAdvice';
import { NotesField } from '../notes/NotesField';
import { COMPREHENSIVE_EXAM } from '../reasons/reasonTables';
import { useReasonStep } from '../useReasonStep';
import { preventiveReasons, type PreventiveReason } from './preventiveReasons';

/** Which preventive care a client's pet comes for. */
export default function WhatsGoingOnPreventiveCare() {
  const dispatch = useAppDispatch();
  const hasEmail = useAppSelector((state) => !!state.PERSIST_REDUCER.USER_INFO?.UserEmail);
  const pet = useAppSelector((state) => state.SCHEDULE_REDUCER.PetItem);
  const { REASONS_LIST, SELECTED_REASON } = useAppSelector(
    (state) => state.SCHEDULE_REDUCER.REASONS,
  );
  const [chosen, setChosen] = useState<PreventiveReason | null>(null);
  // Holds the appointment that was found; the modal is open as long as this is not undefined.
  const { sheet: duplicate, openSheet, closeSheet } = useSheet<UpcomingAppointment>();
  const appointments = useAppSelector((state) => state.SCHEDULE_REDUCER.APPOINTMENTS);
  const visitType = useAppSelector((state) => state.SCHEDULE_REDUCER.VISIT_TYPE.Text);
  // Requests the reasons for the stored visit type. As `hasReasons` is left out, the request is
  // made quietly, and the returned loading state is not used here.
  useReasonStep({ traceName: 'WhatsGoingOnPreventiveCareScreen' });

  // `useStartingPoint` is a hook, so it has to stay at the top level of the component and run on
  // each render, even though it stands inside an argument.
  useHeaderAction(
    stepButtons({
      testID: 'schedule/whatsgoingvwpnwp/screen',
      testIDEnd: '-btn',
      closeTo: useStartingPoint(),
    }),
  );

  // Shared by Next and by the modal's consent. The appointment times are requested before the page
  // changes, so loading is already under way when the locations open.
  const chooseTime = () => {
    dispatch(initSetAppoitmentTimes({ petItem: pet }));
    goTo('ChoseLocations');
  };

  // The reason is stored before the check for duplicates, which is why the modal's consent needs
  // to call only `chooseTime`. The note is read from the store and passed along with the reason,
  // or as an empty text if there is none yet.
  const proceed = () => {
    if (!chosen) return;
    dispatch(
      setSelectedReasonsForVisit({
        reasonsForVisit: [chosen],
        notes: SELECTED_REASON?.notes ?? '',
      }),
    );
    fireAnalyticEvent(
      chosen.Text === COMPREHENSIVE_EXAM
        ? 'client_appt_prevent_comp_step4'
        : 'client_appt_prevent_vacc_step4',
    );
    // The key joins the pet's name and the visit type: Bella with "Preventive Care" matches an
    // upcoming appointment whose `PatientName` is Bella and whose `ParentReason` is "Preventive
    // Care". A missing pet counts as an empty name.
    const found = findSameAppointment(duplicateKey(pet?.Name ?? '', visitType), appointments);
    if (found) openSheet(found);
    else chooseTime();
  };

  const hasPlan = !!pet && getPetType(pet) === PET_TYPE.VWP;
  // Without a pet the exam counts as off, and the `||` keeps null away from the rule.
  const isExamOff = !pet || getComprehensiveExamDisableStatus(pet);

  // The advice needs the exam to be on and the notice needs it to be off, so the two don't show
  // together. A plan whose exam has a next date gives the advice, one with a null date gives the
  // notice, and a pet without a plan gets neither.
  return (
    <WizardPage
      foot={
        <NextStep
          step={hasEmail ? [3, 6] : [4, 8]}
          enabled={chosen !== null}
          testID="schedule/whatsgoingvwpnwp/screen/next-btn"
          onPress={proceed}
        />
      }
    >
      <VisitPetCover testID="schedule/whatsgoingvwpnwp/screen/coverimage-img" />
      <Title testID={tID('schedule/whatsgoingvwpnwp/screen/tellusmore-txt')}>
        {CommonTexts.TELL_US_MORE}
      </Title>
      <LRVSelection
        type="Radio"
        isRadioList
        data={preventiveReasons(REASONS_LIST, pet)}
        selectedData={chosen}
        onSelect={setChosen}
        font_Size={15}
        testID={tID('schedule/whatsgoingvwpnwp/screen/Vistforreasons')}
      />
      <NotesField
        maxLength={255}
        height={137}
        hasRule
        testID={tID('schedule/whatsgoingvwpnwp/screen/notes-txt')}
      />
      <CallHospitalLink
        accessibilityLabel="Call Hospital"
        accessibilityHint="Tap here to Call a hospital"
        diallerTestID="preventive-care/dialer-icon"
        testID={tID('preventivecare/call-a-hospital-btn')}
      />
      {hasPlan && !isExamOff && (
        <View style={styles.advice}>
          <DentalAdvice testID={tID('preventivecare/pet-needs-dental-cleaning-txt')} />
        </View>
      )}
      {pet?.IsVWP && isExamOff && isVWPPlanValid(pet) && (
        <TextView
          size={13}
          color={Theme.colors.text.secondary}
          testID={tID('preventivecare/comprehensive-exam-unavailable-txt')}
        >
          {CommonTexts.COMPREHENSIVE_EXAM_NOT_AVAILABEL_MESSAGAE}
        </TextView>
      )}
      <DuplicateAppointmentModal
        appointmentDetails={duplicate}
        status={duplicate !== undefined}
        onClose={closeSheet}
        onClickable={() => {
          // Closes the modal before leaving, so it isn't still open if the user returns to this
          // page.
          closeSheet();
          leaveToSchedule();
        }}
        onNavigate={() => {
          // The reason and note are already in the store, so the flow resumes exactly where Next
          // had stopped.
          closeSheet();
          chooseTime();
        }}
      />
    </WizardPage>
  );
}

/**
 * `padding` comes after the spread, so it wins over a padding in `cardFrame`.
 */
const styles = StyleSheet.create({ advice: { ...cardFrame, padding: 14 } });
