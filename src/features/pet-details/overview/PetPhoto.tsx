/*
 * Layers the top of the page: the picture fills the cover, a gradient darkens its lower part, and
 * the name, status and camera button stand at the foot. The store supplies a newly selected photo
 * and whether archived pets are being shown, and the pet supplies the rest. The camera button
 * sends its event and opens the photo page. A birthday adds the party over the picture and a
 * cupcake above the name.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { LottieAnimations } from '@/components/assets/LottieAnimations';
import { IconButton } from '@/components/core/IconButton';
import { LottiePlayer } from '@/components/core/LottiePlayer';
import { PetPicture } from '@/components/pets/PetPicture';
import { usePhotoFit } from '@/components/pets/usePhotoFit';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { LinearGradientContainerView, TextView } from '@/foundation/primitives';
import { getImage, getPetImageUrl } from '@/foundation/rules/petPictures';
import { column } from '@/foundation/theme/column';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { useOpenPetPage } from '@/navigation';
import { useAppSelector } from '@/store';
import type { PetItem } from '@/store/home/types';
import { BirthdayParty } from './BirthdayParty';

/**
 * Spoken in two places, as the cupcake's own label and at the end of the photo's hint.
 */
const CAKE = 'Pet Birthday Cupcake';

/** The pet's photo across the page, with its name, and a party in the week of its birthday. */
export function PetPhoto({ pet }: { pet: PetItem }) {
  const { height } = useWindowDimensions();
  const photoFit = usePhotoFit();
  const openPetPage = useOpenPetPage();
  const isArchived = useAppSelector((state) => state.HOME_REDUCER.showArchived);
  // A photo selected in the store takes the place of the pet's own picture for as long as it is
  // set.
  const newPhoto = useAppSelector((state) => state.ADDPET_REDUCER.SELECTED_PHOTO);
  const hasBirthday = pet.eligibleBirthdayWish;
  // The first match wins: a deceased pet that is also inactive reads "Deceased", and "Archived"
  // shows just for a pet that is neither. Without a match the value is falsy and the badge is not
  // drawn.
  const status =
    (pet.DeceasedPet && 'Deceased') || (!pet.IsActive && 'Inactive') || (isArchived && 'Archived');

  const changePhoto = () => {
    fireAnalyticEvent('Pet_Overview_View');
    openPetPage('MyPetUpdatePetImage');
  };

  // The cover takes 36% of the window's height, up to 360. A window 800 high gives 288, and from
  // 1000 on the limit holds. The children are drawn in order, so the gradient must come after the
  // picture and before the white name, which needs the dark ground to be readable.
  return (
    <View style={[styles.cover, { height: Math.min(360, height * 0.36) }]}>
      <PetPicture
        photo={newPhoto ? getImage(newPhoto, '', true) : getPetImageUrl(pet)}
        species={pet.PetInformation?.SpeciesDescription ?? ''}
        isArchived={isArchived}
        resizeMode={photoFit}
        accessibilityLabel="Pet profile photo"
        accessibilityHint={`${pet.Name} profile photo. ${hasBirthday ? CAKE : ''}`}
        style={StyleSheet.absoluteFill}
      />
      <LinearGradientContainerView
        colors={['transparent', 'rgba(0,0,0,0.75)']}
        style={styles.shade}
      />
      {hasBirthday && <BirthdayParty petId={pet.PatientGuid} />}
      <View style={styles.foot}>
        <View style={styles.texts}>
          {hasBirthday && (
            <LottiePlayer
              source={LottieAnimations.pet_cupcake_lottie}
              loop
              speed={0.6}
              accessibilityLabel={CAKE}
              style={styles.cake}
            />
          )}
          {status && (
            <View style={styles.status}>
              <TextView
                size={13}
                font={Theme.fonts.PoppinsSemiBold}
                color={Theme.colors.text.secondary}
              >
                {status}
              </TextView>
            </View>
          )}
          <TextView
            size={32}
            font={Theme.fonts.GTWalsheimBold}
            color={Theme.colors.text.white}
            accessibilityRole="header"
            numberOfLines={2}
            ellipsizeMode="tail"
          >
            {pet.Name}
          </TextView>
        </View>
        <IconButton
          icon={IconAssets.cameraIcon}
          size={24}
          accessibilityLabel="Camera icon"
          accessibilityHint="Tap to update pet’s profile photo."
          testID={tID('petDetails/change-photo-btn')}
          style={styles.camera}
          onPress={changePhoto}
        />
      </View>
    </View>
  );
}

/**
 * The picture and the gradient are positioned absolutely and take no room, so flex-end pushes the
 * foot to the bottom of the cover. The gradient covers the lower 40%, about 115 of a cover 288
 * high. In texts, flex 1 with minWidth 0 lets a long name shrink and be cut after two lines
 * instead of pushing the camera button out.
 */
const styles = StyleSheet.create({
  cover: { justifyContent: 'flex-end', overflow: 'hidden' },
  shade: { position: 'absolute', bottom: 0, width: '100%', height: '40%' },
  foot: { ...column, flexDirection: 'row', alignItems: 'flex-end', gap: 12, padding: 20 },
  texts: { flex: 1, minWidth: 0, alignItems: 'flex-start' },
  cake: { width: 100, height: 100 },
  status: {
    marginBottom: 6,
    paddingVertical: 3,
    paddingHorizontal: 12,
    borderRadius: 14,
    backgroundColor: Theme.colors.common.shadowBlue,
  },
  camera: { borderRadius: 22, backgroundColor: Theme.colors.background.secondary },
});
