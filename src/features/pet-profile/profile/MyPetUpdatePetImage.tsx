import { StyleSheet } from 'react-native';
import { PageColumn } from '@/components/containers/PageColumn';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { AboutPet } from '@/components/pets/AboutPet';
import { ArchivePet } from '@/components/pets/ArchivePet';
import { FactGroups } from './FactGroups';
import { ProfilePhoto } from './ProfilePhoto';
import { WhoChangesFacts } from './WhoChangesFacts';

/** What is on file for the open pet. The owner changes its photo, and archives it. */
export default function MyPetUpdatePetImage() {
  return (
    <AboutPet>
      {(pet) => (
        <ScrollContainerView>
          <PageColumn style={styles.page}>
            {pet.ProfileImageUrl && <ProfilePhoto pet={pet} />}
            <FactGroups pet={pet} />
            <WhoChangesFacts />
            <ArchivePet />
          </PageColumn>
        </ScrollContainerView>
      )}
    </AboutPet>
  );
}

const styles = StyleSheet.create({
  page: { gap: 24 },
});
