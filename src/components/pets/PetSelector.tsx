/*
 * Shows the client's pets in a bottom sheet, so that another one can be chosen. usePetList loads
 * the pets where needed and gives the progress and the retry, while PetStrip takes the pets
 * themselves from the store. A choice is only reported through `onChoose`; the sheet doesn't close
 * itself.
 */
import { StyleSheet, View } from 'react-native';
import { SectionTitle } from '@/components/core/SectionTitle';
import { LRVBottomSheetTop } from '@/components/overlays/LRVBottomSheetTop';
import { tID } from '@/foundation/theme/scaling';
import { PetStrip } from './PetStrip';
import { usePetList } from './usePetList';

interface PetSelectorProps {
  /**
   * The strip also passes whether the pet is archived; a handler with one parameter simply doesn't
   * receive it.
   */
  onChoose: (patientGuid: string) => void;
  onClose: () => void;
}

const TITLE = 'Select a pet';

/** Leads from a pet's page to another pet. */
export function PetSelector({ onChoose, onClose }: PetSelectorProps) {
  const [pets, loadPets] = usePetList();
  return (
    <LRVBottomSheetTop
      title={TITLE}
      closeBtnAccessibilityHint="Tap to close the pet selector sheet"
      backDrop={onClose}
    >
      <View style={styles.content}>
        <SectionTitle testID={tID('home/yourpets-txt')}>{TITLE}</SectionTitle>
        <PetStrip
          progress={pets}
          onRetry={loadPets}
          onChoose={onChoose}
          margin={MARGIN}
          archiveLabel="Archived Card"
          archiveHint="Tap to open archived pets"
          testIDs={{
            pets: 'home/petlistview',
            archive: 'home/archived-btn',
            archivedPets: 'home/petlistview/archived',
          }}
        />
      </View>
    </LRVBottomSheetTop>
  );
}

/**
 * Serves as the padding of the content and as the strip's `margin`; the two must be equal for the
 * strip to reach the edges exactly.
 */
const MARGIN = 20;

const styles = StyleSheet.create({ content: { gap: 8, paddingHorizontal: MARGIN } });
