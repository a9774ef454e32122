import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { IconButton } from '@/components/core/IconButton';
import { SwipeContainerView } from '@/components/overlays/SwipeContainerView';
import { ModalFrame } from '@/components/unlinked/ModalPage';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { column } from '@/foundation/theme/column';
import { goBack } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/store';
import { setBreedDetails } from '@/store/pet-profile/slice';
import type { BreedRecord } from '@/store/scheduling/types';
import { BreedSearch } from './BreedSearch';

/** Asks for the breed, above the step with the pet's details. */
export default function WhatBreedModal() {
  const dispatch = useAppDispatch();
  const before = useAppSelector((state) => state.ADDPET_REDUCER.TELL_US_ABOUT_PET.BREED_DETAILS);

  const pick = ({ Name, Identity }: BreedRecord) => {
    dispatch(setBreedDetails({ BREED_DETAILS: { ...before, breedName: Name, breedId: Identity } }));
    fireAnalyticEvent('AddPet_Step4');
    goBack();
  };

  return (
    <SwipeContainerView flex={1} onSwipeDown={goBack}>
      <ModalFrame>
        <View style={styles.page}>
          {/* Not everybody can swipe. */}
          <IconButton
            icon={IconAssets.close}
            size={28}
            accessibilityLabel="Close"
            accessibilityHint="Tap to keep the breed as it is"
            testID="addpet/breed/close-btn"
            style={styles.close}
            onPress={goBack}
          />
          <BreedSearch testID="addpet/breed/seach" onPick={pick} />
        </View>
      </ModalFrame>
    </SwipeContainerView>
  );
}

const styles = StyleSheet.create({
  page: { ...column, flex: 1, paddingHorizontal: 20 },
  close: { alignSelf: 'flex-end' },
});
