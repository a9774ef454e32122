import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { VisitButton } from '@/components/appointments/VisitButton';
import { VisitCard, VisitRow } from '@/components/appointments/VisitCard';
import { IconAssets } from '@/components/assets';
import { Held } from '@/components/core/Held';
import { LoadFailure } from '@/components/core/LoadFailure';
import { LRVButton } from '@/components/core/LRVButton';
import { useFresh } from '@/components/core/useFresh';
import { useIsHeld } from '@/components/core/useHold';
import { useLoad } from '@/components/core/useLoad';
import { LRVTextInput } from '@/components/inputs/LRVTextInput';
import { useSheet } from '@/components/overlays/useSheet';
import { ExitQuestion } from '@/components/wizard/ExitQuestion';
import { WizardPage } from '@/components/wizard/WizardPage';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { getFormattedPhoneNumber } from '@/foundation/rules/phone';
import { AppointmentTexts } from '@/foundation/tables/texts/AppointmentTexts';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { wizardProgress } from '@/foundation/tables/wizardProgress';
import { tID } from '@/foundation/theme/scaling';
import { beginSteps, goTo, leaveTo, useHeaderAction } from '@/navigation';
import { openLink } from '@/platform/links';
import { startTrace } from '@/platform/performance';
import { store, useAppDispatch, useAppSelector } from '@/store';
import { setCheckboxToggleStatus } from '@/store/app/persistSlice';
import { initGetAppointment } from '@/store/appointments/requests';
import { setSelectedReasonsForVisit } from '@/store/scheduling/slice';
import { setHideErrorMsg } from '@/store/signin/slice';
import { tellSlotsAreOld } from '../shared/tellSlotsAreOld';
import { Agreement } from './Agreement';
import { CertificateReminder } from './CertificateReminder';
import { DetailsCard } from './DetailsCard';
import { isTimeOld, missingStep } from './missingStep';
import { PetCard } from './PetCard';
import { ReviewSection } from './ReviewSection';
import { useBooking } from './useBooking';

const newPatientVisits = ['New patient', 'Illness', 'Injury'];

/** Shows the visit as it will be booked, and books it: the wizard's last step. */
export default function EverythingLooksOk() {
  const dispatch = useAppDispatch();
  const isClient = useAppSelector((state) => state.PERSIST_REDUCER.IS_AUTHORIZED);
  const isAgreed = useAppSelector((state) => state.PERSIST_REDUCER.TOGGLE_CHECKBOX);
  const PetItem = useAppSelector((state) => state.SCHEDULE_REDUCER.PetItem);
  const ABOUT_PET = useAppSelector((state) => state.SCHEDULE_REDUCER.ABOUT_PET);
  const visitType = useAppSelector((state) => state.SCHEDULE_REDUCER.VISIT_TYPE.Text);
  const reason = useAppSelector((state) => state.SCHEDULE_REDUCER.REASONS.SELECTED_REASON);
  const hospital = useAppSelector((state) => state.SCHEDULE_REDUCER.VISIT_HOSPITAL);
  const needsCertificate = useAppSelector(
    (state) => state.SCHEDULE_REDUCER.HEALTH_CERTIFICATE_CHECKED,
  );
  const isMoving = useAppSelector((state) => state.SCHEDULE_REDUCER.isReschedule);
  const appointmentId = useAppSelector((state) => state.SCHEDULE_REDUCER.AppointmentId);
  const screenOnClose = useAppSelector((state) => state.SCHEDULE_REDUCER.SCREEN_ON_CLOSE);
  const paramsOnClose = useAppSelector((state) => state.SCHEDULE_REDUCER.PARAMS_ON_CLOSE);
  const { isBooking, book } = useBooking({
    bookedTag: isClient
      ? 'client_appt_apppointmentconfirmed_step10'
      : 'guest_appt_appointmentconfirmed_step12',
  });
  const isHeld = useIsHeld();
  /** The question before leaving: "exit" is asked by the header's cross, "cancel" by the button. */
  const { sheet, openSheet, closeSheet, afterSheet } = useSheet<'exit' | 'cancel'>();

  const [trace] = useState(() => startTrace('MakeAppointmentGuest.AppointmentSummary'));
  useEffect(() => {
    trace.stop();
    // The confirmation is loaded ahead: the connection may break while the visit is being booked.
    import('../confirmation/YouAreAllSet').catch(() => undefined);
    dispatch(setHideErrorMsg(false));
    fireAnalyticEvent('client_appt_step7');
    dispatch(setCheckboxToggleStatus(false));
  }, [dispatch, trace]);

  const [notes, loadNotes] = useLoad((onSuccess, onFailure) => {
    if (isMoving) {
      dispatch(initGetAppointment({ appointmentId, onSuccess, onAppointmentFailed: onFailure }));
    }
  });
  useFresh(loadNotes);
  /** A moved visit takes its hospital's notes along, and there may be new ones. */
  const isWaitingForNotes = isMoving && notes === 'loading';

  useHeaderAction(
    {
      left: {
        icon: IconAssets.ic_blue_back_arrow,
        goTo: 'back',
        testId: tID('login/everythinglookok/header/leftbtn'),
        label: 'Back',
        hint: 'Returns to previous step',
      },
      right: {
        icon: IconAssets.close,
        goTo: () => openSheet('exit'),
        testId: tID('login/everythinglookok/header/closebtn'),
        label: 'Close',
        hint: 'exit scheduling.',
      },
    },
    wizardProgress('EverythingLooksOk'),
  );

  // A visit's move has no steps before the time. Whoever changes one of those chooses a new time after it.
  const editFrom = isMoving ? beginSteps : goTo;

  const editPet = () => {
    fireAnalyticEvent(isClient ? 'client_appt_step7_pet_edit' : 'Guest_Appt_Everythingok_Edit1');
    editFrom(isClient ? 'WhoAreWeScheduling' : 'GuestTellAboutPet');
  };

  const editType = () => {
    fireAnalyticEvent(
      isClient ? 'client_appt_step7_appttype_edit' : 'Guest_Appt_Everythingok_Edit2',
    );
    editFrom('WhyAreYouComingIn');
  };

  const editDetails = () => {
    fireAnalyticEvent(
      isClient ? 'client_appt_step7_appt_details' : 'Guest_Appt_Everythingok_Edit3',
    );
    goTo('ChoseLocations');
  };

  // Stored with every letter: a note is neither lost by going back nor missing in the booking.
  const setNotes = (notes: string) => dispatch(setSelectedReasonsForVisit({ ...reason, notes }));

  const schedule = () => {
    const booking = store.getState().SCHEDULE_REDUCER;
    const step = missingStep(booking, isClient);
    if (step) goTo(step);
    else if (isTimeOld(booking)) tellSlotsAreOld(() => goTo('ChoseLocations'));
    else book();
  };

  const cancel = () => {
    fireAnalyticEvent(isClient ? 'client_appt_step7_cancel' : 'Guest_Appt_Everythingok_Cancel');
    openSheet('cancel');
  };

  const leave = () => {
    closeSheet();
    afterSheet(() => {
      if (isClient) leaveTo(screenOnClose, paramsOnClose);
      else leaveTo('Login', { referer: '' });
    });
  };

  const call = () => {
    fireAnalyticEvent(isClient ? 'client_appt_step7_call' : 'Guest_Appt_Everythingok_Justcall');
    const number = getFormattedPhoneNumber(hospital?.PhoneNumber);
    if (number) openLink(`tel:${number}`);
  };

  const needsAgreement = newPatientVisits.includes(visitType) && (!isClient || !PetItem?.LastVisit);
  const canBook = !needsAgreement || isAgreed;

  return (
    <WizardPage title={CommonTexts.EVERYTHINGOK}>
      {/* The confirmation shows what stands here: nothing changes while it is being booked. */}
      <Held style={styles.visit}>
        <ReviewSection
          title={CommonTexts.THISAPPOINTMENT}
          editLabel="Edit"
          editHint={
            isClient ? 'Navigates to pet selection screen.' : 'Navigates to Tell us about your pet'
          }
          editTestID="pet/edit-btn"
          onEdit={editPet}
        >
          <PetCard visit={{ PetItem, ABOUT_PET }} />
        </ReviewSection>

        <ReviewSection
          title={CommonTexts.APPOINTMENTTYPE}
          editLabel="Edit appointment type"
          editHint="Navigates to appointment reason selection screen."
          editTestID="appointmenttype/edit-btn"
          onEdit={editType}
        >
          <VisitCard>
            <VisitRow
              icon={IconAssets.plusboxIcon}
              iconLabel="Preventive care"
              text={visitType}
              isStrong
            />
            {reason?.reasonsForVisit?.map(({ Text }) => (
              <VisitRow key={Text} icon={IconAssets.plusIcons} iconLabel={Text} text={Text} />
            ))}
          </VisitCard>
        </ReviewSection>

        <ReviewSection
          title={CommonTexts.APPOINTMENTDETAILS}
          editLabel="Edit location, date, or vet"
          editTestID="appointmentDetails/edit-btn"
          onEdit={editDetails}
        >
          <DetailsCard />
        </ReviewSection>

        <LRVTextInput
          label={isClient ? CommonTexts.NOTES_FOR_THE_VET : 'Additional notes for the vet'}
          value={reason?.notes}
          onChangetext={setNotes}
          placeholder={CommonTexts.VET_PLACEHOLDER}
          isTextArea
          applyInputBorder
          inputFieldHeight={166}
          maxLength={200}
          returnKeyType="done"
          textAlignVertical="top"
          testID={tID('schedule/whatsgoingOn/screen/notes')}
        />

        {isMoving && notes === 'failed' && (
          <LoadFailure
            what="appointment details"
            message={AppointmentTexts.DETAILS_MISSING}
            onRetry={loadNotes}
          />
        )}

        {isClient && needsCertificate && <CertificateReminder />}

        {needsAgreement && <Agreement />}
      </Held>

      <VisitButton
        type={canBook ? 'buttonIconOrange' : 'buttonWithBackgroundGray'}
        title="Schedule appointment"
        disabled={!canBook || isWaitingForNotes}
        isWaiting={isBooking || isWaitingForNotes}
        iconSrc={canBook ? IconAssets.enableCalender : IconAssets.disableCalender}
        accessibilityLabel={`Schedule appointment. ${canBook ? 'enabled' : 'disabled'}`}
        accessibilityHint={canBook ? 'Proceed to next step' : ' '}
        testID={tID('schedule/addpet/everythinglookok/screen/makeappointment')}
        onPress={schedule}
      />
      <LRVButton
        type="cancelButtonNew"
        title={CommonTexts.CANCEL}
        height={40}
        disabled={isHeld}
        accessibilityLabel={CommonTexts.CANCEL}
        accessibilityHint="Opens bottom sheet."
        testID={tID('login/scheduleAppointment')}
        onPress={cancel}
      />
      <VisitButton
        type="buttonWithBlueIcon"
        title="Need to talk first? Just call!"
        iconSrc={IconAssets.blueDialer}
        iconSize="semimedium"
        accessibilityHint="Tap here to Schedule appointment"
        testID={tID('login/scheduleAppointment')}
        onPress={call}
      />

      <ExitQuestion
        status={!!sheet}
        {...(sheet === 'cancel' && cancelTexts)}
        leftBtnHint="Return to scheduling."
        rightBtnHint="Exit scheduling"
        onClose={closeSheet}
        onClickable={leave}
      />
    </WizardPage>
  );
}

const cancelTexts = {
  title: 'Are you sure you want to stop scheduling this appointment?',
  description: 'Any information you’ve entered will be lost and you’ll have to start over.',
  leftBtnTitle: 'Nevermind',
  rightBtnTitle: 'Yes, I’m sure',
};

const styles = StyleSheet.create({
  visit: { gap: 12 },
});
