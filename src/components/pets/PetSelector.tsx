import { StyleSheet, View } from 'react-native';
import { LRVBottomSheetTop } from '@/components/overlays/LRVBottomSheetTop';
import { TextView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { PetStrip } from './PetStrip';

interface PetSelectorProps {
  onChoose: (patientGuid: string) => void;
  onClose: () => void;
}

const TITLE = 'Select a pet';

/** Turns a pet's page to another pet. */
export const PetSelector = ({ onChoose, onClose }: PetSelectorProps) => (
  <LRVBottomSheetTop
    title={TITLE}
    closeBtnAccessibilityHint="Tap to close the pet selector sheet"
    backDrop={onClose}
  >
    <View style={styles.content}>
      <TextView
        accessibilityRole="header"
        size={18}
        font={Theme.fonts.PoppinsBold}
        color={Theme.colors.text.secondary}
        testID={tID('home/yourpets-txt')}
      >
        {TITLE}
      </TextView>
      <PetStrip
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

const MARGIN = 20;

const styles = StyleSheet.create({ content: { gap: 8, paddingHorizontal: MARGIN } });
