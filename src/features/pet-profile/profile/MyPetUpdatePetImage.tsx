import { StyleSheet } from 'react-native';
import { PageColumn } from '@/components/containers/PageColumn';
import { SafeAreaContainerView } from '@/components/containers/SafeAreaContainerView';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { ArchivePet } from '@/components/pets/ArchivePet';
import { LRVPetProfileHeader } from '@/components/pets/LRVPetProfileHeader';
import { Theme } from '@/foundation/theme/Theme';
import { useAppSelector } from '@/store';
import { FactGroups } from './FactGroups';
import { ProfilePhoto } from './ProfilePhoto';
import { WhoChangesFacts } from './WhoChangesFacts';

/** What is on file for the open pet. The owner changes its photo, and archives it. */
export default function MyPetUpdatePetImage() {
  const pet = useAppSelector((state) => state.HOME_REDUCER.PetItem);

  return (
    <SafeAreaContainerView flex={1} edges={['top']} bg={Theme.colors.background.secondary}>
      <LRVPetProfileHeader />
      {pet && (
        <ScrollContainerView>
          <PageColumn style={styles.page}>
            {pet.ProfileImageUrl && <ProfilePhoto pet={pet} />}
            <FactGroups pet={pet} />
            <WhoChangesFacts />
            <ArchivePet />
          </PageColumn>
        </ScrollContainerView>
      )}
    </SafeAreaContainerView>
  );
}

const styles = StyleSheet.create({
  page: { gap: 24 },
});
