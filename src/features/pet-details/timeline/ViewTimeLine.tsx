/*
 * Shows the last visits of the open pet and leads to the details of each. PetTab supplies the pet,
 * PreviousVisits asks for its visits, and the reply is read back from the store rather than from
 * the request. What is drawn depends on both the progress and the visits at hand: placeholders, a
 * retry, a note that there are none, or the list. From the empty note a booking can be started, if
 * the pet is of a kind that can be booked for.
 */
import { StyleSheet, View } from 'react-native';
import { IconAssets, ImageAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { LoadFailure } from '@/components/core/LoadFailure';
import { LRVButton } from '@/components/core/LRVButton';
import { Placeholder } from '@/components/core/Placeholder';
import { Title } from '@/components/core/Title';
import { useFresh } from '@/components/core/useFresh';
import { useLoad } from '@/components/core/useLoad';
import { beginBooking } from '@/components/wizard/beginBooking';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView } from '@/foundation/primitives';
import { isBookable } from '@/foundation/rules/petKinds';
import { MY_PET_TEXTS as texts } from '@/foundation/tables/texts/MY_PET_TEXTS';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goTo } from '@/navigation';
import { useTrace } from '@/platform/performance';
import { useAppDispatch, useAppSelector } from '@/store';
import { initGetRecentPetVisit } from '@/store/home/requests';
import { setRecentPetVisit } from '@/store/home/slice';
import type { PetItem } from '@/store/home/types';
import type { RecentVisit } from '@/store/visits/types';
import { PetTab } from '../shared/PetTab';
import { PreviousVisit } from './PreviousVisit';

/** The pet's last visits. */
export default function ViewTimeLine() {
  return (
    <PetTab id="ViewTimeLine">
      {(pet) => (
        <>
          <Title testID={tID('viewTimeLine/title-txt')}>{texts.PET_PREVIOUS_VISIT}</Title>
          <PreviousVisits pet={pet} />
        </>
      )}
    </PetTab>
  );
}

function PreviousVisits({ pet }: { pet: PetItem }) {
  const dispatch = useAppDispatch();
  const user = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO);
  // The list lives in the store, so it can already hold visits while a new load is running.
  const visits = useAppSelector((state) => state.HOME_REDUCER.RecentPetVisitList);
  const petId = pet.PatientGuid;
  // Hands the two callbacks to the request, which is how `progress` learns of its end. At most ten
  // visits are asked for.
  const [progress, loadVisits] = useLoad((onSuccess, onFailed) => {
    const { ClientGuid: clientId, UserName: userName } = user ?? {};
    const patient = { clientId, patientId: petId };
    dispatch(initGetRecentPetVisit({ ...patient, userName, limit: 10, onSuccess, onFailed }));
  });
  // The second argument turns true as soon as the load has ended, whether it succeeded or failed.
  useTrace('MyPetsDisplayTimeline.RecentVisitDetails', progress !== 'loading');
  useFresh(loadVisits);

  // The visit is put into the store, as a list of one, before the page opens. The page itself gets
  // only the ids of the pet and the invoice.
  const open = (visit: RecentVisit) => {
    fireAnalyticEvent('pet_timeline_visit_summary');
    dispatch(setRecentPetVisit({ data: [visit] }));
    goTo('VisitDetails', { petId, invoiceId: visit.InvoiceId });
  };

  // Only for a page with nothing to show yet. During a reload the visits at hand stay, so the list
  // doesn't flicker.
  if (progress === 'loading' && visits.length === 0) {
    return [1, 2, 3].map((row) => <Placeholder key={row} height={140} />);
  }
  // A failed reload keeps the visits that are already there; the retry shows only when there are
  // none. This has to stand before the next check, or a failure would read as a pet without
  // visits.
  if (progress === 'failed' && visits.length === 0) {
    return <LoadFailure what="visits" onRetry={loadVisits} />;
  }
  // Past the two checks above, an empty list means that none are on file.
  if (visits.length === 0) return <NoVisits pet={pet} />;
  // InvoiceId is the key, so it must differ between the visits of one list. With ten visits, index
  // 9 is the last and gets no line.
  return (
    <View>
      {visits.map((visit, index) => (
        <PreviousVisit
          key={visit.InvoiceId}
          visit={visit}
          index={index}
          isLast={index === visits.length - 1}
          onOpen={() => open(visit)}
        />
      ))}
    </View>
  );
}

function NoVisits({ pet }: { pet: PetItem }) {
  // `returnTo` ends up in the booking's state as SCREEN_ON_CLOSE, the page to show when the
  // booking is closed.
  const book = () => {
    fireAnalyticEvent('client_appt_start_step1');
    beginBooking({ petId: pet.PatientGuid, returnTo: 'PetDetails' });
  };

  // The note shows for each pet without visits, the button only for a bookable one: an archived
  // dog gets it, a bird doesn't.
  return (
    <>
      <View style={styles.nothing}>
        <Icon
          source={ImageAssets.ic_paw_mobile}
          size={50}
          accessible={false}
          testID={tID('ViewTimeLine/screen/lastVisitsEmpty-img')}
        />
        <TextView
          size={15}
          flex-s={1}
          color={Theme.colors.text.secondary}
          testID={tID('ViewTimeLine/screen/LastvisitsEmpty-txt')}
        >
          {texts.PET_NOTHING_TITLE}
        </TextView>
      </View>
      {isBookable(pet) && (
        <LRVButton
          type="borderedFullWidth"
          title={texts.MAKE_AN_APPOINTMENT}
          iconSrc={IconAssets.appointment_calander}
          iconPosition="left"
          iconSize="large"
          testID={tID('ViewTimeLine/screen/makeanappointment-btn')}
          onPress={book}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  nothing: { flexDirection: 'row', alignItems: 'center', gap: 16 },
});
