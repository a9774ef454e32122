import { StyleSheet, View } from 'react-native';
import { CopyText } from '@/components/core/CopyText';
import { PlanBadge } from '@/components/pets/PlanBadge';
import { ImageView } from '@/foundation/primitives';
import { getProfileImage } from '@/foundation/rules/scheduledPet';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { useAppSelector } from '@/store';
import { petFacts, type VisitPet } from './visitFacts';

const { secondary } = Theme.colors.text;

/** The pet that the visit is for. */
export function PetCard({ visit }: { visit: VisitPet }) {
  const IS_AUTHORIZED = useAppSelector((state) => state.PERSIST_REDUCER.IS_AUTHORIZED);
  const USER_INFO = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO);
  const pet = petFacts(visit, { IS_AUTHORIZED, USER_INFO });
  const { PetItem } = visit;
  if (!pet.species) return null;

  return (
    <View style={styles.card}>
      <View>
        <ImageView
          source={getProfileImage({ USER_INFO }, visit, 'EverythingLooksOk')}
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
        <CopyText size={18} font={Theme.fonts.PoppinsBold} color={Theme.colors.common.blue}>
          {pet.name}
        </CopyText>
        <CopyText size={14} color={secondary}>
          {pet.breed}
        </CopyText>
        <CopyText size={14} color={secondary}>
          {`${pet.gender} · ${pet.age}`}
        </CopyText>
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
