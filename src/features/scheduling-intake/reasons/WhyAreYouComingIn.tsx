import { useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { openVisit } from '@/components/appointments/openVisit';
import { IconAssets } from '@/components/assets';
import { EmergencySheet } from '@/components/emergency/EmergencySheet';
import { openEmergency } from '@/components/emergency/openEmergency';
import { useSheet } from '@/components/overlays/useSheet';
import { AskBeforeExit } from '@/components/wizard/AskBeforeExit';
import { CallHospitalLink } from '@/components/wizard/CallHospitalLink';
import { CheckRow } from '@/components/wizard/CheckRow';
import { ContinueButton } from '@/components/wizard/ContinueButton';
import { continueHint } from '@/components/wizard/continueHint';
import { LinkRow } from '@/components/wizard/LinkRow';
import { WizardHeader } from '@/components/wizard/WizardHeader';
import { WizardPage } from '@/components/wizard/WizardPage';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView } from '@/foundation/primitives';
import { selectAndDeSelectItem } from '@/foundation/rules/lists';
import { TRAVEL_CERTIFICATE } from '@/foundation/rules/reasons';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goTo, type RouteParams } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/store';
import type { UpcomingAppointment } from '@/store/appointments/types';
import {
  setHealthCertificateChecked,
  setIsCompExamSelected,
  setSelectedAppointmentType,
  setSelectedReasonsForVisit,
  setVisitType,
} from '@/store/scheduling/slice';
import { DuplicateAppointmentModal } from '../duplicate/DuplicateAppointmentModal';
import { useReasonStep } from '../useReasonStep';
import {
  COMPREHENSIVE_EXAM,
  offeredReasons,
  reasonVWPCompDisable,
  suggestedReasons,
  type OfferedReason,
} from './reasonTables';
import { reportReasons } from './reportReasons';
import { useDuplicateCheck } from './useDuplicateCheck';
import { ailments, visitTypeOf } from './visitTypes';

/** Why the pet comes: a checklist for guests and clients. */
export default function WhyAreYouComingIn() {
  const dispatch = useAppDispatch();
  const { params } = useRoute<RouteProp<RouteParams, 'WhyAreYouComingIn'>>();
  const isClient = useAppSelector((state) => state.PERSIST_REDUCER.IS_AUTHORIZED);
  const pet = useAppSelector((state) => state.SCHEDULE_REDUCER.PetItem);
  const notes = useAppSelector((state) => state.SCHEDULE_REDUCER.REASONS.SELECTED_REASON?.notes);
  const findDuplicate = useDuplicateCheck();
  /** The open sheet. An appointment stands for the question whether the pet needs another one beside it. */
  const { sheet, openSheet, closeSheet } = useSheet<'emergency' | UpcomingAppointment>();
  const duplicate = typeof sheet === 'object' ? sheet : null;
  useReasonStep();

  const offered = offeredReasons(isClient, pet);
  const suggested = suggestedReasons(offered, params?.apptType);
  // Each opening, also of the page that is open, comes with parameters that lack the header's buttons.
  const opening = [pet?.PatientGuid, params?.apptType, !params?.action].join();
  const [ticks, setTicks] = useState({ opening, reasons: suggested });
  if (ticks.opening !== opening) setTicks({ opening, reasons: suggested });
  const chosen = offered.filter((reason) => ticks.reasons.includes(reason));

  const toggle = (reason: OfferedReason) =>
    setTicks({ opening, reasons: selectAndDeSelectItem(reason, chosen) });

  useEffect(() => {
    if (isClient) fireAnalyticEvent('client_appt_visitreason_step3');
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  const proceed = ({ isCheckedForDuplicates = false } = {}) => {
    const hasChosen = (text: string) => chosen.some(({ Text }) => Text === text);
    const types = ailments(chosen);

    reportReasons(isClient, chosen);
    if (isClient) dispatch(setIsCompExamSelected(hasChosen(COMPREHENSIVE_EXAM)));
    dispatch(setHealthCertificateChecked(hasChosen(TRAVEL_CERTIFICATE)));
    dispatch(setSelectedReasonsForVisit({ reasonsForVisit: chosen, notes: notes ?? '' }));
    if (types.length > 0) dispatch(setSelectedAppointmentType(types));
    dispatch(setVisitType(visitTypeOf(chosen)));

    const found = !isCheckedForDuplicates && findDuplicate(chosen);
    if (found) return openSheet(found);
    goTo(types.length > 0 ? 'WhatsGoingOn' : 'NotesForTheVet', {
      isSingleReasonSelected: chosen.length === 1,
    });
  };

  const showDuplicate = () => {
    closeSheet();
    fireAnalyticEvent('home_view_appointmentdetails');
    if (duplicate) openVisit(duplicate);
  };

  const scheduleNew = () => {
    closeSheet();
    proceed({ isCheckedForDuplicates: true });
  };

  return (
    <WizardPage
      title={CommonTexts.WHY_ARE_YOU_COMING_IN}
      foot={
        <>
          <ContinueButton
            enabled={chosen.length > 0}
            accessibilityHint={continueHint(chosen.length > 0)}
            onPress={proceed}
          />
          {isClient && (
            <LinkRow
              text={CommonTexts.PET_EMERGENCY}
              icon={IconAssets.settingIcon}
              accessibilityLabel={`${CommonTexts.PET_EMERGENCY}. Link`}
              testID={tID('whatsgoingon/callahospitalnearyou-btn')}
              onPress={() => openEmergency(() => openSheet('emergency'))}
            />
          )}
        </>
      }
    >
      <WizardHeader step="WhyAreYouComingIn" testID="schedule/whyareyoucomingin/header" />
      <TextView size={15} color={Theme.colors.text.secondary}>
        {CommonTexts.SELECT_ALL_THAT_APPLY}
      </TextView>
      {offered.map((reason) => (
        <CheckRow
          key={reason.id}
          index={reason.id}
          text={reason.Description}
          picture={reason.icon}
          isChecked={chosen.includes(reason)}
          disabled={reason.Disabled}
          onPress={() => toggle(reason)}
          testID={`schedule/whyareyoucomingin/checkbox${reason.id}`}
        />
      ))}
      {offered === reasonVWPCompDisable && (
        <TextView size={13} color={Theme.colors.text.secondary}>
          {CommonTexts.COMPREHENSIVE_EXAM_NOT_AVAILABEL_MESSAGAE}
        </TextView>
      )}
      <CallHospitalLink
        testID={
          isClient
            ? tID('preventivecare/call-a-hospital-btn')
            : 'schedule/whyareyoucomingin/callahospitalnearyou'
        }
      />
      <DuplicateAppointmentModal
        appointmentDetails={duplicate}
        status={duplicate !== null}
        onClose={closeSheet}
        onClickable={showDuplicate}
        onNavigate={scheduleNew}
      />
      <AskBeforeExit />
      <EmergencySheet
        visible={sheet === 'emergency'}
        onClose={closeSheet}
        host="WhyAreYouComingIn"
      />
    </WizardPage>
  );
}
