import { StyleSheet, View } from 'react-native';
import { PlanBadge } from '@/components/pets/PlanBadge';
import { ImageView, TextView } from '@/foundation/primitives';
import { getAgeByBirthDate } from '@/foundation/rules/ages';
import { getProfileImage } from '@/foundation/rules/scheduledPet';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { useAppSelector } from '@/store';

const { secondary } = Theme.colors.text;

/** The pet that the visit is for: a client's, or the one that a guest told about. */
export function PetCard() {
  const isClient = useAppSelector((state) => state.PERSIST_REDUCER.IS_AUTHORIZED);
  const USER_INFO = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO);
  const PetItem = useAppSelector((state) => state.SCHEDULE_REDUCER.PetItem);
  const ABOUT_PET = useAppSelector((state) => state.SCHEDULE_REDUCER.ABOUT_PET);

  const info = PetItem?.PetInformation;
  const { MORE: told, SPECIES } = ABOUT_PET;
  const pet = isClient
    ? { name: PetItem?.Name, breed: info?.Breed, gender: info?.Gender, birthday: info?.Birthday }
    : { name: told.name, breed: told.breed, gender: told.gender, birthday: told.petBirthday };
  const species = USER_INFO?.UserEmail && PetItem ? info?.Species : SPECIES.Description;
  if (!species) return null;

  return (
    <View style={styles.card}>
      <View>
        <ImageView
          source={getProfileImage({ USER_INFO }, { PetItem, ABOUT_PET }, 'EverythingLooksOk')}
          resizeMode="cover"
          accessibilityLabel="pet"
          testID={tID('login/guest-mpin-img')}
          style={styles.picture}
        />
        {PetItem?.IsVWP && (
          <View style={styles.badge}>
            <PlanBadge
              petName={PetItem.Name}
              isAccess={PetItem.IsLorvaneAccessPlan}
              size={23}
              testID="vwp-img"
            />
          </View>
        )}
      </View>
      <View style={styles.facts}>
        <TextView size={18} font={Theme.fonts.PoppinsBold} color={Theme.colors.common.blue}>
          {pet.name}
        </TextView>
        <TextView size={14} color={secondary}>
          {pet.breed}
        </TextView>
        <TextView size={14} color={secondary}>
          {`${pet.gender} · ${getAgeByBirthDate(pet.birthday)} years old`}
        </TextView>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    padding: 12,
    borderRadius: 15,
    backgroundColor: Theme.colors.background.aliceBlue,
  },
  picture: {
    width: 80,
    height: 80,
    flexGrow: 0,
    borderRadius: 15,
    backgroundColor: Theme.colors.common.shadowBlue,
  },
  badge: { position: 'absolute', top: -6, right: -6 },
  facts: { flex: 1, minWidth: 0 },
});
