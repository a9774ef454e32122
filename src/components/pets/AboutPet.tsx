import type { ReactNode } from 'react';
import { PageColumn } from '@/components/containers/PageColumn';
import { SafeAreaContainerView } from '@/components/containers/SafeAreaContainerView';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import type { RecordCategoryId } from '@/foundation/tables/recordCategories';
import { Theme } from '@/foundation/theme/Theme';
import { useAppSelector } from '@/store';
import type { PetItem } from '@/store/home/types';
import { LRVPetProfileHeader } from './LRVPetProfileHeader';
import { MissingPet } from './MissingPet';

interface AboutPetProps {
  /** The records that the page shows. */
  selectedRecordId?: RecordCategoryId;
  children: (pet: PetItem) => ReactNode;
}

/** A page about one pet, below the way to the others: what there is to show, or that the pet can't be found. */
export function AboutPet({ selectedRecordId, children }: AboutPetProps) {
  const pet = useAppSelector((state) => state.HOME_REDUCER.PetItem);

  return (
    <SafeAreaContainerView flex={1} edges={['top']} bg={Theme.colors.background.secondary}>
      <LRVPetProfileHeader selectedRecordId={selectedRecordId} />
      {pet ? (
        children(pet)
      ) : (
        <ScrollContainerView>
          <PageColumn>
            <MissingPet />
          </PageColumn>
        </ScrollContainerView>
      )}
    </SafeAreaContainerView>
  );
}
