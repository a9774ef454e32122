/*
 * Shows a titled list of pets and, if there are archived ones, a row that opens and closes a
 * second list below it. Both lists share their settings and their press handler, so an archived
 * pet opens the same way as a current one. Where a press leads is up to the parent through onOpen.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { LRVPetListViewNew } from '@/components/pets/LRVPetListViewNew';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView } from '@/foundation/primitives';
import { SettingsTexts } from '@/foundation/tables/texts/SettingsTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { PetItem } from '@/store/home/types';
import { ActionRow } from './ActionRow';

interface PetGroupProps {
  title: string;
  pets: PetItem[];
  archivedPets: PetItem[];
  onOpen: (patientGuid: string) => void;
  isWithoutPlan?: boolean;
}

/** Some of the client's pets; the archived ones show on demand. */
export function PetGroup({ title, pets, archivedPets, onOpen, isWithoutPlan }: PetGroupProps) {
  // Starts closed and lives in this group alone, so two groups on a screen open separately.
  const [isArchiveOpen, setIsArchiveOpen] = useState(false);
  // Stands after useState because hooks must run in the same order on each render. A group with no
  // current pets but one archived pet still shows its title and the archive row.
  if (pets.length === 0 && archivedPets.length === 0) return null;

  // Spread into both lists, so a change here reaches the archived pets too.
  const rows = {
    isplanName: true,
    ispetListNwp: isWithoutPlan,
    testID: tID('profile/petsSettings/petlistview'),
    // Reports the press before onOpen leaves for another screen.
    onClick(patientGuid: string) {
      fireAnalyticEvent('Pet_Profile_Click');
      onOpen(patientGuid);
    },
  };

  return (
    <View>
      <TextView
        size={15}
        font={Theme.fonts.PoppinsBold}
        color={Theme.colors.text.secondary}
        accessibilityRole="header"
        padding-b={8}
      >
        {title}
      </TextView>
      <LRVPetListViewNew {...rows} data={pets} />
      {archivedPets.length > 0 && (
        <ActionRow
          icon={IconAssets.ic_archiveIcon}
          title={SettingsTexts.ARCHIEVED}
          endIcon={isArchiveOpen ? IconAssets.blackMinusIcons : IconAssets.blackPlusIcons}
          accessibilityLabel="Archived pets"
          accessibilityHint={isArchiveOpen ? 'Collapsed' : 'Expanded'}
          aria-expanded={isArchiveOpen}
          onPress={() => {
            fireAnalyticEvent('Archived_Pet_Click');
            setIsArchiveOpen(!isArchiveOpen);
          }}
        />
      )}
      {isArchiveOpen && <LRVPetListViewNew {...rows} data={archivedPets} archived />}
    </View>
  );
}
