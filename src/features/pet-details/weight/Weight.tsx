/*
 * Puts together the weight page of one pet: the current weight and score, the chart, the offer of
 * a visit and the readings by year. All but the chart draws on the care details in the store,
 * which are loaded here only if they are absent. Failure and loading are dealt with first, then a
 * pet with nothing on file, so the code below can count on a weight record, though not on any
 * readings in it.
 */
import { StyleSheet, View } from 'react-native';
import { LoadFailure } from '@/components/core/LoadFailure';
import { Placeholder } from '@/components/core/Placeholder';
import { useFresh } from '@/components/core/useFresh';
import { useLoad } from '@/components/core/useLoad';
import { NothingOnFile } from '@/components/records/NothingOnFile';
import { isBookable } from '@/foundation/rules/petKinds';
import { useAppDispatch, useAppSelector } from '@/store';
import type { PetItem } from '@/store/home/types';
import { initGetMyPetDetails } from '@/store/records/requests';
import { CurrentWeight, WEIGHT_CARD_HEIGHT } from './CurrentWeight';
import { HealthyWeight } from './HealthyWeight';
import { CHART_HEIGHT, WeightChart } from './WeightChart';
import { WeightYears } from './WeightYears';

/** All that is known of a pet's weight. */
export function Weight({ pet }: { pet: PetItem }) {
  const dispatch = useAppDispatch();
  const clientId = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO?.ClientGuid);
  const care = useAppSelector((state) => state.MY_PET_REDUCER.MYPETS_DETAILS);
  const patientId = pet.PatientGuid;
  const [progress, load] = useLoad((onSuccess, onError) => {
    dispatch(initGetMyPetDetails({ clientId, patientId, onSuccess, onError }));
  });

  // The pet's overview has loaded the weight, unless that failed or is still under way.
  useFresh(load, !care, `care of ${patientId}`);

  // A failure matters only as long as there is no care to show.
  if (!care && progress === 'failed') {
    return (
      <LoadFailure
        what="weight"
        message={`We couldn’t load ${pet.Name}’s weight.`}
        onRetry={load}
      />
    );
  }
  // Covers the time before a load has begun as well as the load itself.
  if (!care) return <Placeholders />;

  const weight = care.PreventiveCareModule?.WeightBodyCondition;
  // The record can be missing altogether, or be there with a status that says it is empty.
  if (!weight || weight.Status === 'Nothing on file') return <NothingOnFile />;

  // The readings come with the oldest first. They are copied because `reverse` changes its array
  // in place, and this one belongs to the store.
  const newestFirst = [...(weight.DataPoints ?? [])].reverse();
  // Names the newest reading for the chart's key, such as '03/05/2024 11.5'. A new reading changes
  // the key, and React then mounts a fresh chart. With no readings both parts are undefined, which
  // still makes a steady key.
  const { RecordedDate, Weight: pounds } = newestFirst[0] ?? {};
  return (
    <>
      <CurrentWeight
        reading={newestFirst[0]}
        score={Number(weight.Score ?? 0)}
        status={weight.Status ?? ''}
      />
      {/* The picture is drawn anew with the next weight. */}
      <WeightChart key={`${RecordedDate} ${pounds}`} patientId={patientId} />
      {isBookable(pet) && <HealthyWeight patientId={patientId} />}
      <WeightYears readings={newestFirst} />
    </>
  );
}

/**
 * Takes the shape of the loaded page, two cards above a chart, with heights from the components
 * that replace it, so that little moves when the data comes.
 */
const Placeholders = () => (
  <>
    <View style={styles.row}>
      <View style={styles.half}>
        <Placeholder height={WEIGHT_CARD_HEIGHT} />
      </View>
      <View style={styles.half}>
        <Placeholder height={WEIGHT_CARD_HEIGHT} />
      </View>
    </View>
    <Placeholder height={CHART_HEIGHT} />
  </>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 12 }, half: { flex: 1 } });
