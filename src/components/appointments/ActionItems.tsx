/*
 * Lists the suggested visits from the home state in the order of the store, and hands the pressed
 * one to onChoose. A visit finds its pet where PatientId equals PatientGuid; without a match the
 * row is drawn with no pet.
 */
import { StyleSheet, View } from 'react-native';
import { useWebRoot } from '@/components/hospitals/useWebRoot';
import { useAppSelector } from '@/store';
import type { RecommendedAppointment } from '@/store/home/types';
import { ActionItem } from './ActionItem';

/** The visits that the chain suggests for the client's pets. */
export function ActionItems({ onChoose }: { onChoose: (item: RecommendedAppointment) => void }) {
  const items = useAppSelector((state) => state.HOME_REDUCER.recommendedAppointments);
  const pets = useAppSelector((state) => state.HOME_REDUCER.AllPetList);
  const webRoot = useWebRoot();

  return (
    <View style={styles.list}>
      {items.map((item, index) => (
        <ActionItem
          // A pet may be due for several visits.
          key={index}
          item={item}
          pet={pets.find(({ PatientGuid }) => PatientGuid === item.PatientId)}
          petImage={item.PetImageUrl && withRoot(item.PetImageUrl, webRoot)}
          onClick={() => onChoose(item)}
        />
      ))}
    </View>
  );
}

/**
 * An address that starts with http: or https: is kept. Any other is glued to the web root as it
 * is, with no slash added.
 */
const withRoot = (address: string, webRoot: string) =>
  /^https?:/.test(address) ? address : webRoot + address;

const styles = StyleSheet.create({ list: { gap: 8 } });
