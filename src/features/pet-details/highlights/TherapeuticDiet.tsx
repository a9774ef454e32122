import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { IconButton } from '@/components/core/IconButton';
import { TextView } from '@/foundation/primitives';
import { MY_PET_TEXTS as texts } from '@/foundation/tables/texts/MY_PET_TEXTS';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { OfferCard } from '../shared/OfferCard';

interface TherapeuticDietProps {
  petName: string | undefined;
  onClickCancel: () => void;
  onClickViewDietPass: () => void;
}

/** Tells that the pet has a DietPass, until it is closed. */
export const TherapeuticDiet = ({
  petName = '',
  onClickCancel,
  onClickViewDietPass,
}: TherapeuticDietProps) => {
  const text = `${texts.THERAPEUTIC_DIETS_EASY_ACCESS}${petName}${texts.THERAPEUTIC_DIETS_EASY_ACCESS_DIETPASS}`;
  return (
    <View style={styles.banner}>
      <View style={styles.top}>
        <TextView
          size={15}
          font={Theme.fonts.PoppinsBold}
          color={Theme.colors.text.deepOrange}
          testID={tID('MyPets/Highlights/new-txt')}
        >
          {texts.NEW}
        </TextView>
        <IconButton
          icon={IconAssets.close}
          size={20}
          accessibilityLabel="Close"
          accessibilityHint="Tap to hide the therapeutic diets"
          testID={tID('MyPets/Highlights/close-btn')}
          onPress={onClickCancel}
        />
      </View>
      <OfferCard
        picture={IconAssets.THERAPEUTIC}
        title={texts.THERAPEUTIC_DIETS}
        text={text.replace('\n', '')}
        button="View DietPasses"
        isLink
        accessibilityLabel={`${texts.THERAPEUTIC_DIETS}. ${text}. View DietPasses`}
        accessibilityHint="Tap to navigate to Dietpasses"
        testID="MyPets/Highlights/view-dietpasses-btn"
        onPress={onClickViewDietPass}
      />
    </View>
  );
};

/** The least height of the banner: on a phone, with a short name. */
export const DIET_BANNER_HEIGHT = 198;

const styles = StyleSheet.create({
  banner: {
    minHeight: DIET_BANNER_HEIGHT,
    borderRadius: 16,
    backgroundColor: Theme.colors.background.veryLightBlue,
  },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: -16,
    paddingLeft: 16,
  },
});
