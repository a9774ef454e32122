/*
 * Shows the section with the client's pets as a strip, followed by a tile for adding a pet. The
 * props are passed on to the strip untouched; this component adds the home page's analytics
 * events, texts and test IDs around the shared strip.
 */
import { StyleSheet, View } from 'react-native';
import { IconAssets, ImageAssets } from '@/components/assets';
import { SectionTitle } from '@/components/core/SectionTitle';
import type { NoPetsProps } from '@/components/pets/NoPets';
import { openAddPet } from '@/components/pets/openAddPet';
import { openPet } from '@/components/pets/openPet';
import { PetStrip } from '@/components/pets/PetStrip';
import { StripTile } from '@/components/pets/StripTile';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { HomeTexts } from '@/foundation/tables/texts/HomeTexts';
import { tID } from '@/foundation/theme/scaling';

/** The client's pets, and the way to another one. */
export function PetsRow(pets: NoPetsProps) {
  // 'Home' is handed to openAddPet as the place the user came from.
  const addPet = () => {
    fireAnalyticEvent('Add_Pet_Click');
    openAddPet('Home');
  };

  // The texts come from a shared table and are trimmed for this page: the title loses its first
  // colon, and the tile's title loses "new ". If a text lacks that part, replace leaves it as it
  // is.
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
        {...pets}
        onChoose={(id, isArchived) => {
          // Only pets that aren't archived are reported, but both kinds open.
          if (!isArchived) fireAnalyticEvent('Pet_Profile_Click');
          openPet(id);
        }}
        onToggleArchive={() => fireAnalyticEvent('Archived_Pet_Click')}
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

const styles = StyleSheet.create({ section: { gap: 12 } });
