import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { PetSheet, type PetSheetState } from '@/components/pet-form/PetSheet';
import { SquareTile } from '@/components/pets/SquareTile';
import { ImageView, TextView, TouchableView } from '@/foundation/primitives';
import { TellAboutPetTexts } from '@/foundation/tables/texts/TellAboutPetTexts';
import { Theme } from '@/foundation/theme/Theme';

/** The species that can be booked for here. */
export const SPECIES_TILES = [
  { title: 'Dog', icon: IconAssets.dogIcon },
  { title: 'Cat', icon: IconAssets.catIcon },
];

interface SpiecesModalProps extends PetSheetState {
  /** "Dog" or "Cat", or an empty text. */
  chosen: string;
  onSelectItemClick: (title: string) => void;
  /** For any other the guest has to call a hospital. */
  onOther: () => void;
  testID: string;
}

/** Asks whether the pet is a dog or a cat. */
export const SpiecesModal = ({
  visible,
  onClose,
  chosen,
  onSelectItemClick,
  onOther,
  testID,
}: SpiecesModalProps) => (
  <PetSheet title={TellAboutPetTexts.SPECIESTITLE} visible={visible} onClose={onClose}>
    <View style={styles.tiles}>
      {SPECIES_TILES.map(({ title, icon }, place) => (
        <SquareTile
          key={title}
          title={title}
          icon={icon}
          isChosen={title === chosen}
          accessibilityHint="Tap to select"
          testID={`${testID}/list-main/${place}`}
          iconTestID={`${testID}/linkHeader-ICON`}
          onPress={() => onSelectItemClick(title)}
        />
      ))}
    </View>
    <TouchableView
      flex-d="row"
      flex-ai="center"
      style={styles.other}
      accessibilityRole="button"
      accessibilityLabel="Other species"
      accessibilityHint="Tap to open dropsheet"
      testID={`${testID}/Other-species`}
      onPress={onOther}
    >
      <TextView size={15} font={Theme.fonts.PoppinsBold} color={Theme.colors.text.orange}>
        Other species
      </TextView>
      <ImageView
        source={IconAssets.orangeForwardArrow}
        w={24}
        h={24}
        resizeMode="contain"
        accessible={false}
        testID={`${testID}/contain-icon`}
      />
    </TouchableView>
  </PetSheet>
);

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', justifyContent: 'center', gap: 12 },
  other: { alignSelf: 'center', gap: 8, minHeight: 44, marginTop: 20 },
});
