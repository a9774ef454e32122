import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { LRVButton } from '@/components/core/LRVButton';
import { PetSheet, type PetSheetState } from '@/components/pet-form/PetSheet';
import { SquareTile } from '@/components/pets/SquareTile';
import { ImageView, TextView, TouchableView } from '@/foundation/primitives';
import { TellAboutPetTexts } from '@/foundation/tables/texts/TellAboutPetTexts';
import { Theme } from '@/foundation/theme/Theme';
import { goTo } from '@/navigation';

const {
  OTHER_SPICES_BTN,
  OTHER_SPICES_MESSAGE1,
  OTHER_SPICES_MESSAGE2,
  OTHER_SPICES_TITLE1,
  OTHER_SPICES_TITLE2,
  SPECIESTITLE,
} = TellAboutPetTexts;

/** The species that can be booked for here. */
export const SPECIES_TILES = [
  { title: 'Dog', icon: IconAssets.dogIcon },
  { title: 'Cat', icon: IconAssets.catIcon },
];

interface SpiecesModalProps extends PetSheetState {
  /** "Dog" or "Cat", or an empty text. */
  chosen: string;
  onSelectItemClick: (title: string) => void;
  testID: string;
}

/** Asks whether the pet is a dog or a cat. For any other the guest has to call a hospital. */
export function SpiecesModal({
  visible,
  onClose,
  chosen,
  onSelectItemClick,
  testID,
}: SpiecesModalProps) {
  const [isOther, setIsOther] = useState(false);
  const close = () => {
    setIsOther(false);
    onClose();
  };

  if (isOther) {
    return (
      <PetSheet
        title={`${OTHER_SPICES_TITLE1} ${OTHER_SPICES_TITLE2}`}
        visible={visible}
        onClose={close}
      >
        <TextView size={15} color={Theme.colors.text.secondary}>
          {`${OTHER_SPICES_MESSAGE1} ${OTHER_SPICES_MESSAGE2}`}
        </TextView>
        <View style={styles.find}>
          <LRVButton
            type="buttonWithBlueIconDarkBlueText"
            title={OTHER_SPICES_BTN}
            height={48}
            iconSrc={IconAssets.searchIcon}
            iconPosition="right"
            iconSize="mediumLarge"
            accessibilityHint="Tap to open Location search"
            testID={`${testID}/FindNearByLocation-btn`}
            onPress={() => {
              close();
              goTo('FindNearByLocation');
            }}
          />
        </View>
      </PetSheet>
    );
  }
  return (
    <PetSheet title={SPECIESTITLE} visible={visible} onClose={close}>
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
        onPress={() => setIsOther(true)}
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
}

const styles = StyleSheet.create({
  find: { marginTop: 24 },
  tiles: { flexDirection: 'row', justifyContent: 'center', gap: 12 },
  other: { alignSelf: 'center', gap: 8, minHeight: 44, marginTop: 20 },
});
