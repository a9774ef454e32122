/*
 * Tells the user that no pet is being added any more and offers to begin with another. It reads
 * nothing about the pet from the store, only the route that the header's close button leads to.
 * The button in the foot stays disabled, so the way on is the add button, which hands over to
 * startOver from useSteps.
 */
import { StyleSheet, View } from 'react-native';
import { IconAssets, ImageAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { LRVButton } from '@/components/core/LRVButton';
import { NextStep } from '@/components/unlinked/NextStep';
import { stepButtons } from '@/components/wizard/stepButtons';
import { WizardPage } from '@/components/wizard/WizardPage';
import { TextView } from '@/foundation/primitives';
import { AddPetTexts } from '@/foundation/tables/texts/AddPetTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { useHeaderAction } from '@/navigation';
import { useAppSelector } from '@/store';
import { useSteps } from './useSteps';

/**
 * The path that the test ids here share; the part after it tells the header, the notice and the
 * buttons apart.
 */
const STEP = 'AddPet/Steps/TellUsAboutYourPet';

/** The pet that was being added is gone; another one may follow. */
export default function DeletedPetScreen() {
  const doneRoute = useAppSelector((state) => state.SCHEDULE_REDUCER.SCREEN_FOR_ADD_NEW_PET_DONE);
  // Passed directly as the press handler below; whatever has to be reset for the next pet is left
  // to useSteps, as this screen dispatches nothing itself.
  const { startOver } = useSteps();

  // Just the right button is used, so this screen sets no way back to the pet that is gone.
  const { right } = stepButtons({
    testID: `${STEP}/Deletepet/header`,
    testIDEnd: '-btn',
    closeTo: doneRoute,
  });
  useHeaderAction({ right });

  return (
    <WizardPage
      foot={
        <NextStep
          step={[6, 6]}
          title={AddPetTexts.DONE}
          enabled={false}
          testID={`${STEP}/YourPets/screen/default-next-btn`}
        />
      }
    >
      <View style={styles.notice}>
        <Icon
          source={ImageAssets.ic_paw_mobile}
          size={48}
          accessibilityLabel="Paw Icon"
          accessibilityHint="Image of paw icon"
          testID={tID(`${STEP}/YourPets/lastVisitsEmpty-img`)}
        />
        <TextView
          size={15}
          color={Theme.colors.text.secondary}
          testID={tID(`${STEP}/YourPets/LastvisitsEmpty-txt`)}
          style={styles.text}
        >
          {AddPetTexts.ADD_YOUR_PET_STARTED}
        </TextView>
      </View>
      <LRVButton
        type="borderedGrayWithOrangeText"
        title={AddPetTexts.ADD_PET}
        iconSrc={IconAssets.ic_add_orange}
        iconPosition="left"
        testID={tID(`${STEP}/YourPets/AddPet-btn`)}
        onPress={startOver}
      />
    </WizardPage>
  );
}

/**
 * The text takes the width left beside the icon, so a long message wraps there and does not push
 * past the edge of the row.
 */
const styles = StyleSheet.create({
  notice: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 12 },
  text: { flex: 1 },
});
