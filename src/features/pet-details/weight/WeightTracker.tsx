import { PageColumn } from '@/components/containers/PageColumn';
import { SafeAreaContainerView } from '@/components/containers/SafeAreaContainerView';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { Title } from '@/components/core/Title';
import { LRVPetProfileHeader } from '@/components/pets/LRVPetProfileHeader';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { useAppSelector } from '@/store';
import { Weight } from './Weight';

/** How heavy a pet is, was and should be. */
export default function WeightTracker() {
  const pet = useAppSelector((state) => state.HOME_REDUCER.PetItem);

  return (
    <SafeAreaContainerView flex={1} edges={['top']} bg={Theme.colors.background.secondary}>
      <LRVPetProfileHeader />
      <ScrollContainerView>
        <PageColumn>
          <Title size={32} accessibilityLabel="Weight screen" testID={tID('message-txt')}>
            Weight
          </Title>
          {pet && <Weight pet={pet} />}
        </PageColumn>
      </ScrollContainerView>
    </SafeAreaContainerView>
  );
}
