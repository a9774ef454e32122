import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { LRVPetCard } from '@/components/pets/LRVPetCard';
import { TextView } from '@/foundation/primitives';
import { yearsOld } from '@/foundation/rules/ages';
import { Theme } from '@/foundation/theme/Theme';

interface PetSummaryProps {
  photo: ImageSourcePropType;
  /** "Dog" */
  species: string | null | undefined;
  name: string;
  breed: string | null | undefined;
  gender: string | null | undefined;
  /** "MM/DD/YYYY". */
  birthday: string | null | undefined;
  isArchived?: boolean;
  hasPlan?: boolean;
  /** The access plan's badge replaces that of the wellness plan. */
  hasAccessPlan?: boolean;
}

/** The pet that something was done with. */
export function PetSummary({
  photo,
  species,
  name,
  breed,
  gender,
  birthday,
  isArchived,
  hasPlan,
  hasAccessPlan,
}: PetSummaryProps) {
  const age = yearsOld(birthday);
  const lines = [breed, gender ? `${gender} · ${age}` : age].filter(Boolean);
  return (
    <View style={styles.card}>
      <LRVPetCard
        source={photo}
        breed={species ?? ''}
        w={90}
        h={85}
        isRoundedImage
        isPetArchived={isArchived}
        isShowVWPBadge={hasPlan}
        isShownAccessBadge={hasAccessPlan}
        accessLabel="Pet Profile photo"
        accessHint=""
      />
      <View style={styles.lines}>
        {name !== '' && (
          <TextView
            size={18}
            font={Theme.fonts.PoppinsBold}
            color={Theme.colors.text.secondary}
            testID="AddPet/Steps/TellUsAboutYourPet/PetName/name-txt"
          >
            {name}
          </TextView>
        )}
        {lines.map((line) => (
          <TextView
            key={line}
            size={15}
            color={Theme.colors.text.secondary}
            testID={`AddPet/Steps/TellUsAboutYourPet/ReviewPet/${line}/value-txt`}
          >
            {line}
          </TextView>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 12,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: Theme.colors.common.gray,
  },
  lines: { flex: 1, gap: 2 },
});
