import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { useLowerEdge } from '@/components/containers/useLowerEdge';
import { MissingPet } from '@/components/pets/MissingPet';
import { usePetTab } from '@/components/pets/usePetTab';
import { column } from '@/foundation/theme/column';
import { Theme } from '@/foundation/theme/Theme';
import { useAppSelector } from '@/store';
import type { PetItem } from '@/store/home/types';

interface PetTabProps {
  /** Begins the test ids. */
  id: string;
  scrollTestID?: string;
  children: (pet: PetItem) => ReactNode;
}

/** A tab of the open pet's details. */
export function PetTab({ id, scrollTestID, children }: PetTabProps) {
  const pet = useAppSelector((state) => state.HOME_REDUCER.PetItem);
  const lowerEdge = useLowerEdge();
  usePetTab({ id, hasCamera: true });

  return (
    <ScrollContainerView style={styles.tab} testID={scrollTestID}>
      <View style={[styles.page, { paddingBottom: lowerEdge }]}>
        {pet ? children(pet) : <MissingPet />}
      </View>
    </ScrollContainerView>
  );
}

const styles = StyleSheet.create({
  tab: { backgroundColor: Theme.colors.background.secondary },
  page: { ...column, gap: 20, padding: 20 },
});
