import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Held } from '@/components/core/Held';
import { useSheet } from '@/components/overlays/useSheet';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { getImage, getPetImageUrl } from '@/foundation/rules/petPictures';
import { Theme } from '@/foundation/theme/Theme';
import { useAppSelector } from '@/store';
import type { PetItem } from '@/store/home/types';
import { LRVAddMyPet } from '../photo/LRVAddMyPet';
import { PhotoSheet } from '../photo/PhotoSheet';
import { withPhotoAccess } from '../photo/pickPhoto';
import { useNewPhoto } from './useNewPhoto';

/** The pet's photo; another one is saved as soon as it is chosen. */
export function ProfilePhoto({ pet }: { pet: PetItem }) {
  const newPhoto = useAppSelector((state) => state.ADDPET_REDUCER.SELECTED_PHOTO);
  const { sheet, openSheet, closeSheet } = useSheet<'photo'>();
  const [isSaving, savePhoto] = useNewPhoto(pet);

  const changePhoto = () => {
    fireAnalyticEvent('addpet_upload_photo');
    withPhotoAccess(() => openSheet('photo'));
  };

  return (
    <View>
      <Held>
        <LRVAddMyPet
          source={newPhoto ? getImage(newPhoto, '', true) : getPetImageUrl(pet)}
          onPress={changePhoto}
        />
      </Held>
      {isSaving && (
        <View style={styles.saving}>
          <ActivityIndicator
            size="large"
            color={Theme.colors.background.orange}
            accessibilityLabel="Saving the photo"
            style={styles.spinner}
          />
        </View>
      )}
      <PhotoSheet
        visible={sheet === 'photo'}
        onClose={closeSheet}
        onPick={(photo) => {
          if (!photo) return;
          closeSheet();
          savePhoto(photo);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  saving: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 32,
    backgroundColor: 'rgba(255, 255, 255, 0.6)',
  },
  spinner: { padding: 12, borderRadius: 30, backgroundColor: Theme.colors.background.secondary },
});
