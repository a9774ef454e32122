import { StyleSheet, View } from 'react-native';
import { IconAssets, ImageAssets } from '@/components/assets';
import { LoadFailure } from '@/components/core/LoadFailure';
import { SectionTitle } from '@/components/core/SectionTitle';
import type { Progress } from '@/components/core/useLoad';
import { openAddPet } from '@/components/pets/openAddPet';
import { PetStrip } from '@/components/pets/PetStrip';
import { STRIP_TILE, StripTile } from '@/components/pets/StripTile';
import { useOpenPet } from '@/components/pets/useOpenPet';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { ImageView, TextView } from '@/foundation/primitives';
import { HomeTexts } from '@/foundation/tables/texts/HomeTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

interface PetsRowProps {
  progress: Progress;
  onRetry: () => void;
}

/** The client's pets, and the way to another one. */
export function PetsRow({ progress, onRetry }: PetsRowProps) {
  const openPet = useOpenPet();

  const addPet = () => {
    fireAnalyticEvent('Add_Pet_Click');
    openAddPet('Home');
  };

  const noPets = {
    loading: undefined,
    loaded: <NoPets />,
    failed: <LoadFailure what="pets" onRetry={onRetry} />,
  };

  return (
    <View style={styles.section}>
      <SectionTitle
        icon={ImageAssets.ic_paw}
        iconTestID={tID('home/ic_paw-img')}
        testID={tID('home/yourpets-txt')}
      >
        {HomeTexts.PETS.replace(':', '')}
      </SectionTitle>
      <PetStrip
        onChoose={(id, isArchived) => {
          if (!isArchived) fireAnalyticEvent('Pet_Profile_Click');
          openPet(id);
        }}
        onToggleArchive={() => fireAnalyticEvent('Archived_Pet_Click')}
        noPets={noPets[progress]}
        margin={20}
        archiveLabel="archived card"
        testIDs={{
          pets: 'home/petlistview',
          archive: 'home/archived-btn',
          archivedPets: 'home/petlistview/archived',
        }}
      >
        <StripTile
          icon={IconAssets.ic_add}
          title={HomeTexts.ADD_A_NEW_PET.replace('new ', '')}
          accessibilityHint="Tap here to add a pet"
          testID={tID('home/addapet-btn')}
          onPress={addPet}
        />
      </PetStrip>
    </View>
  );
}

const NoPets = () => (
  <View style={styles.noPets}>
    <ImageView
      source={ImageAssets.addPetImg}
      accessible={false}
      resizeMode="contain"
      style={styles.picture}
    />
    <TextView size={14} align="center" color={Theme.colors.text.secondary}>
      {HomeTexts.NO_PET_MESAAGE}
    </TextView>
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 12 },
  noPets: {
    width: STRIP_TILE,
    minHeight: STRIP_TILE,
    padding: 8,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderRadius: 16,
    backgroundColor: Theme.colors.background.veryLightBlue,
  },
  picture: { width: '100%', height: STRIP_TILE / 2 },
});
