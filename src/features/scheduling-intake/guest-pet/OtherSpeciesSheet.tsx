import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { CardButton } from '@/components/core/CardButton';
import { PetSheet, type PetSheetState } from '@/components/pet-form/PetSheet';
import { TextView } from '@/foundation/primitives';
import { TellAboutPetTexts } from '@/foundation/tables/texts/TellAboutPetTexts';
import { Theme } from '@/foundation/theme/Theme';
import { goTo } from '@/navigation';

const {
  OTHER_SPICES_BTN,
  OTHER_SPICES_MESSAGE1,
  OTHER_SPICES_MESSAGE2,
  OTHER_SPICES_TITLE1,
  OTHER_SPICES_TITLE2,
} = TellAboutPetTexts;

interface OtherSpeciesSheetProps extends PetSheetState {
  /** Of the button. */
  testID: string;
}

/** Has the owner of a pet that can't be booked for here call a hospital. */
export const OtherSpeciesSheet = ({ visible, onClose, testID }: OtherSpeciesSheetProps) => (
  <PetSheet
    title={`${OTHER_SPICES_TITLE1} ${OTHER_SPICES_TITLE2}`}
    visible={visible}
    onClose={onClose}
  >
    <TextView size={15} color={Theme.colors.text.secondary}>
      {`${OTHER_SPICES_MESSAGE1} ${OTHER_SPICES_MESSAGE2}`}
    </TextView>
    <View style={styles.find}>
      <CardButton
        type="buttonWithBlueIconDarkBlueText"
        title={OTHER_SPICES_BTN}
        iconSrc={IconAssets.searchIcon}
        accessibilityHint="Tap to open Location search"
        testID={testID}
        onPress={() => {
          onClose();
          goTo('FindNearByLocation');
        }}
      />
    </View>
  </PetSheet>
);

const styles = StyleSheet.create({ find: { marginTop: 24 } });
