import { useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadFailure } from '@/components/core/LoadFailure';
import { Placeholder } from '@/components/core/Placeholder';
import { useOwnHospital } from '@/components/hospitals/useOwnHospital';
import { CallHospitalLink } from '@/components/wizard/CallHospitalLink';
import { ContinueButton } from '@/components/wizard/ContinueButton';
import { useStartingPoint } from '@/components/wizard/useStartingPoint';
import { WizardHeader } from '@/components/wizard/WizardHeader';
import { WizardPage } from '@/components/wizard/WizardPage';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView } from '@/foundation/primitives';
import { formatDate } from '@/foundation/rules/dates';
import { selectAndDeSelectItem } from '@/foundation/rules/lists';
import { sortReasonsAlphabetically } from '@/foundation/rules/reasons';
import { byAlphabet } from '@/foundation/rules/texts';
import type { AnalyticsTag } from '@/foundation/tables/tags';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goTo, type RouteParams } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/store';
import {
  setFavHospitals,
  setSelectedAppointmentDate,
  setSelectedReasonsForVisit,
} from '@/store/scheduling/slice';
import type { VisitReason } from '@/store/scheduling/types';
import { illness, injury } from '../reasons/visitTypes';
import { useReasonStep } from '../useReasonStep';
import { LRVIllnessStatus } from './LRVIllnessStatus';

/** What exactly the pet suffers from, after "ill" or "injured". */
export default function WhatsGoingOn() {
  const dispatch = useAppDispatch();
  const { params } = useRoute<RouteProp<RouteParams, 'WhatsGoingOn'>>();
  const isClient = useAppSelector((state) => state.PERSIST_REDUCER.IS_AUTHORIZED);
  const hasEmail = useAppSelector((state) => !!state.PERSIST_REDUCER.USER_INFO?.UserEmail);
  const types = useAppSelector((state) => state.SCHEDULE_REDUCER.SELECTED_APPT_TYPE);
  const reasons = useAppSelector((state) => state.SCHEDULE_REDUCER.REASONS.REASONS_LIST);
  const { notes, reasonsForVisit = [] } =
    useAppSelector((state) => state.SCHEDULE_REDUCER.REASONS.SELECTED_REASON) ?? {};
  const visitType = useAppSelector((state) => state.SCHEDULE_REDUCER.VISIT_TYPE.AppointmentTypeId);
  const { hospital } = useOwnHospital();
  const closeTo = useStartingPoint();
  // The list is loaded anew while it shows: ids stay, records don't.
  const [chosenIds, setChosenIds] = useState<number[]>([]);
  const [progress, loadReasons] = useReasonStep({ hasReasons: true });

  const offered = (type: number) =>
    types.includes(type)
      ? sortReasonsAlphabetically(
          reasons.filter(({ ApptTypeId }) => ApptTypeId === type),
          'Text',
        )
      : [];
  const illnesses = offered(illness);
  const injuries = offered(injury);
  const lists = [illnesses, injuries].filter((list) => list.length > 0);
  const isChosen = ({ AppointmentReasonId }: VisitReason) =>
    chosenIds.includes(AppointmentReasonId);
  const isComplete = lists.length > 0 && lists.every((list) => list.some(isChosen));

  const choose = ({ AppointmentReasonId }: VisitReason) =>
    setChosenIds(selectAndDeSelectItem(AppointmentReasonId, chosenIds));

  const proceed = () => {
    const byText = (one: VisitReason, other: VisitReason) => byAlphabet(one.Text, other.Text);
    const chosen = [injuries, illnesses].flatMap((list) => list.filter(isChosen).sort(byText));

    const kind = visitType === injury ? 'injury' : 'illness';
    fireAnalyticEvent(tags[hasEmail ? 'client' : 'guest'][kind][chosen.length > 1 ? 1 : 0]);
    if (notes) {
      fireAnalyticEvent(isClient ? 'client_appt_notesforvet_step5' : 'guest_appt_notesforvet');
    }
    // What else the pet comes for, such as a vaccination, stays.
    const others = reasonsForVisit.filter(({ ApptTypeId }) => ApptTypeId < illness);
    dispatch(
      setSelectedReasonsForVisit({ reasonsForVisit: [...chosen, ...others], notes: notes ?? '' }),
    );
    dispatch(setFavHospitals(hospital));
    dispatch(setSelectedAppointmentDate(formatDate(new Date(), 'isoDay')));
    goTo('NotesForTheVet', { isSingleReasonSelected: params?.isSingleReasonSelected });
  };

  const list = (data: VisitReason[], headingID: string, testID: string) =>
    data.length > 0 && (
      <>
        <TextView size={15} color={Theme.colors.text.secondary} testID={tID(headingID)}>
          Select one or more of the following
        </TextView>
        <LRVIllnessStatus
          data={data}
          selectedData={data.filter(isChosen)}
          onSelect={choose}
          testID={tID(testID)}
        />
      </>
    );

  return (
    <WizardPage
      title={CommonTexts.TELL_US_MORE}
      titleLabel="Tell us more."
      titleHint="Select one or more of the following symptom categories for your pet."
      titleTestID={tID('schedule/whatsgoingOn/screen/tellusmore-txt')}
      foot={
        <>
          <CallHospitalLink testID={tID('whatsgoingon/callahospitalnearyou-btn')} />
          <ContinueButton
            enabled={isComplete}
            accessibilityHint={isComplete ? 'enabled. Press to proceed.' : 'Disabled'}
            onPress={proceed}
          />
        </>
      }
    >
      <WizardHeader
        step="WhatsGoingOn"
        testID="schedule/visittype/WhatsGoingOn"
        closeTo={closeTo}
      />
      {lists.length === 0 && progress === 'loading' && <Placeholder height={200} />}
      {lists.length === 0 && progress === 'failed' && (
        <LoadFailure
          what="reasons"
          message="We couldn’t load the reasons for a visit."
          onRetry={loadReasons}
        />
      )}
      {list(
        illnesses,
        'schedule/whatsgoingOn/screen/selectReason2',
        'schedule/whatsgoingOn/screen/VistforIllnessreasons',
      )}
      {types.includes(illness) && types.includes(injury) && <View style={styles.divider} />}
      {list(
        injuries,
        'schedule/whatsgoingOn/screen/selectReason1',
        'schedule/whatsgoingOn/screen/VistforInjuryreasons',
      )}
    </WizardPage>
  );
}

/** For one chosen ailment, and for several. */
const tags: Record<'client' | 'guest', Record<'injury' | 'illness', AnalyticsTag[]>> = {
  client: {
    injury: ['client_appt_injury_one_step4', 'client_appt_injury_multi_step4'],
    illness: ['client_appt_illness_one_step4', 'client_appt_illness_multi_step4'],
  },
  guest: {
    injury: ['Guest_Appt_Injury_One_Step6', 'Guest_Appt_Injury_Multi_Step6'],
    illness: ['Guest_Appt_Illness_One_Step6', 'Guest_Appt_Illness_Multi_Step6'],
  },
};

const styles = StyleSheet.create({
  divider: {
    height: 1,
    marginVertical: 4,
    backgroundColor: Theme.colors.common.borderBlue,
    opacity: 0.3,
  },
});
