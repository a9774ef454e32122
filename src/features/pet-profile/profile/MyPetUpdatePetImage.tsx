import { StyleSheet, View } from 'react-native';
import { SafeAreaContainerView } from '@/components/containers/SafeAreaContainerView';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { ArchivePet } from '@/components/pets/ArchivePet';
import { LRVPetProfileHeader } from '@/components/pets/LRVPetProfileHeader';
import { column } from '@/foundation/theme/column';
import { TAB_BAR_ROOM } from '@/foundation/theme/tabBarRoom';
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
          <View style={styles.page}>
            {pet.ProfileImageUrl && <ProfilePhoto pet={pet} />}
            <FactGroups pet={pet} />
            <WhoChangesFacts />
            <ArchivePet />
          </View>
        </ScrollContainerView>
      )}
    </SafeAreaContainerView>
  );
}

const styles = StyleSheet.create({
  page: { ...column, gap: 24, padding: 20, paddingBottom: TAB_BAR_ROOM },
});
