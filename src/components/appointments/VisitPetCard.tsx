import type { ReactNode } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { PetPicture } from '@/components/pets/PetPicture';
import { PlanBadge } from '@/components/pets/PlanBadge';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { PetItem } from '@/store/home/types';

interface VisitPetCardProps {
  photo?: ImageSourcePropType;
  /** The client's pet; a guest has none. */
  pet: PetItem | null;
  testID?: string;
  /** What is known of the pet. */
  children: ReactNode;
}

/** The pet that a visit is for. */
export const VisitPetCard = ({
  photo,
  pet,
  testID = tID('login/guest-mpin-img'),
  children,
}: VisitPetCardProps) => (
  <View style={styles.card}>
    <View>
      <PetPicture
        photo={photo}
        species={pet?.PetInformation?.SpeciesDescription ?? ''}
        accessibilityLabel="pet"
        testID={testID}
        style={styles.picture}
      />
      {pet?.IsVWP && (
        <View style={styles.badge}>
          <PlanBadge
            petName={pet.Name}
            isAccess={pet.IsLorvaneAccessPlan}
            size={23}
            testID="vwp-img"
          />
        </View>
      )}
    </View>
    <View style={styles.facts}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    padding: 12,
    borderRadius: 15,
    backgroundColor: Theme.colors.background.aliceBlue,
  },
  picture: { width: 80, height: 80, borderRadius: 15 },
  badge: { position: 'absolute', top: -6, right: -6 },
  facts: { flex: 1, minWidth: 0 },
});
