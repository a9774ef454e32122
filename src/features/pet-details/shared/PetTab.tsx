/*
 * Frames one tab of a pet's page: a scroll container with a background, and in it a column. The
 * open pet comes from the store and is handed to `children`, a function that is called only when
 * there is a pet. So the content needs no null check of its own; without a pet, MissingPet takes
 * its place.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { PageColumn } from '@/components/containers/PageColumn';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { MissingPet } from '@/components/pets/MissingPet';
import { usePetTab } from '@/components/pets/usePetTab';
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
  // Called before the pet is checked, since React needs the same hooks in the same order on each
  // render.
  usePetTab({ id, hasCamera: true });

  return (
    <ScrollContainerView style={styles.tab} testID={scrollTestID}>
      <PageColumn>{pet ? children(pet) : <MissingPet />}</PageColumn>
    </ScrollContainerView>
  );
}

const styles = StyleSheet.create({
  tab: { backgroundColor: Theme.colors.background.secondary },
});
