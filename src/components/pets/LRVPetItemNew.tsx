/*
 * Turns a pet's record into a row with its picture, its name, further lines and an arrow.
 * `isplanName` switches between two layouts: the plan with its state, or breed, gender and age.
 * The values behind the visible lines are also joined into one spoken label for the whole row.
 * Reading the record is left to the helpers of `petRecord`, and a press hands the pet's key to the
 * caller.
 */
import { StyleSheet } from 'react-native';
import { IconAssets } from '@/components/assets';
import { ContainerView, ImageView, TextView, TouchableView } from '@/foundation/primitives';
import { getAgeByMonths } from '@/foundation/rules/ages';
import { remote } from '@/foundation/rules/petPictures';
import { pxToPercent as px } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { PetPicture } from './PetPicture';
import { getLabel, getPetKey, getSpecies, type PetRecord } from './petRecord';
import { PlanBadge } from './PlanBadge';
import { planStateOf, PlanState } from './PlanState';

interface LRVPetItemNewProps {
  pet: PetRecord;
  onClick?: (petKey: string) => void;
  /**
   * Greys the picture and changes what is spoken about it; the plan's badge stays.
   */
  archived?: boolean;
  /** The plan and its state in place of breed, gender and age. */
  isplanName?: boolean;
  /** A screen reader says the name alone. */
  ispetListNwp?: boolean;
  testID?: string;
}

/** A pet as a row. */
export function LRVPetItemNew({
  pet,
  onClick,
  archived,
  isplanName,
  ispetListNwp,
  testID = '',
}: LRVPetItemNewProps) {
  // The key "N" gets special treatment below: a press then calls nothing and the arrow is left
  // out.
  const petKey = getPetKey(pet);
  const name = getLabel(pet);
  // A record without `PetInformation` leaves all three undefined, and the lines made from them
  // stay empty.
  const { Breed: breed, Gender: gender, Birthday: birthday } = pet.PetInformation ?? {};
  // The age is worked out only from a birthday that is there; otherwise an empty string drops out
  // of the text and of the spoken label.
  const age = birthday ? getAgeByMonths(birthday) : '';
  // The short form is for the eye only. "Neutered Male" is shown as "Male", while the spoken label
  // keeps both words.
  const sex = sexOf(gender);
  // Only an exact match is replaced; other names, and a missing one, pass through unchanged.
  const planName = pet.PlanName === 'Lorvane Access' ? 'Lorvane Access Plan™' : pet.PlanName;
  // When this is empty the line is not drawn at all, so the name keeps no gap below it.
  const secondLine = isplanName ? planName : breed;

  // Empty parts are filtered out before joining, so no stray full stops are spoken. Mochi, a
  // Beagle without a plan or a birthday whose gender is "Neutered Male", gives "Mochi. Beagle.
  // Neutered Male. Double tap to start a chat about". A plan's name takes the place of the breed,
  // and the plan's state is asked for only when `IsVWP` is set.
  const description = isplanName
    ? [name, planName || breed, pet.IsVWP && planStateOf(pet)]
    : [
        name,
        planName || breed,
        [gender, age].filter(Boolean).join(' '),
        'Double tap to start a chat about',
      ];

  // `ispetListNwp` wins over the whole description. In the line with gender and age the dot is
  // drawn only when both are there, so neither stands beside a lonely dot.
  return (
    <TouchableView
      accessibilityRole="button"
      accessibilityLabel={ispetListNwp ? name : description.filter(Boolean).join('. ')}
      activeOpacity={0.6}
      onPress={() => petKey !== 'N' && onClick?.(petKey)}
      testID={testID}
      style={styles.row}
    >
      <ContainerView>
        <PetPicture
          photo={remote(pet.ProfileImageUrl)}
          species={getSpecies(pet)}
          isArchived={archived}
          accessibilityLabel={
            archived
              ? `${name}. ${pet.IsVWP ? 'VWP Archived selected' : 'Archived '}`
              : `${name} Image`
          }
          accessibilityHint={archived ? 'Tap to select the pet' : `Profile image of ${name}`}
          testID={`${testID}/profile-img`}
          style={styles.picture}
        />
        {pet.IsVWP && (
          <ContainerView
            testID={`${testID}/${pet.IsLorvaneAccessPlan ? 'isShowVWPBadge' : 'isShownAccessBadge'}`}
            style={styles.badge}
          >
            <PlanBadge petName={name} isAccess={pet.IsLorvaneAccessPlan} size={26} />
          </ContainerView>
        )}
      </ContainerView>
      <ContainerView style={styles.texts}>
        <TextView
          font={Theme.fonts.PoppinsBold}
          size={isplanName ? 15 : 18}
          color={isplanName ? Theme.colors.text.primary : Theme.colors.text.secondary}
          testID={`${testID}_lable_txt`}
        >
          {name}
        </TextView>
        {secondLine ? (
          <TextView {...(isplanName ? planLook : detail)} testID={`${testID}_breed_txt`}>
            {secondLine}
          </TextView>
        ) : null}
        {!isplanName && (
          <TextView {...detail}>
            <TextView {...detail} testID={`${testID}_gender_txt`}>
              {sex && age ? `${sex} • ` : sex}
            </TextView>
            <TextView {...detail} testID={`${testID}_age_txt`}>
              {age}
            </TextView>
          </TextView>
        )}
        {isplanName && pet.IsVWP && <PlanState pet={pet} />}
      </ContainerView>
      {petKey !== 'N' && (
        <ImageView
          source={IconAssets.ForwardIcon}
          accessible={false}
          resizeMode="contain"
          w={20}
          h={20}
          testID={`${testID}_right_icon`}
        />
      )}
    </TouchableView>
  );
}

/** "Male" of "Neutered Male". */
function sexOf(gender?: string | null) {
  // A missing gender becomes an empty string, which splits into one empty word, so the result is
  // empty too.
  const words = (gender ?? '').split(' ');
  // One word is returned as it is and two give the second. Three or more give nothing, because the
  // last word could then not be relied on to name the sex.
  return words.length > 2 ? '' : words.at(-1);
}

/**
 * Spread into the outer text and into the two texts nested in it, so that breed, gender and age
 * look alike.
 */
const detail = {
  font: Theme.fonts.PoppinsMedium,
  size: 14,
  color: Theme.colors.text.primary,
} as const;

/**
 * Takes the place of `detail` on the second line when that line names the plan.
 */
const planLook = {
  font: Theme.fonts.PoppinsBold,
  size: 15,
  color: Theme.colors.text.secondary,
} as const;

const { background, common } = Theme.colors;

/**
 * The texts take the width that the picture and the arrow leave, so a long name wraps and does not
 * push the arrow out of the row. The badge is placed against the box around the picture, not
 * against the row, and so stays on the picture's corner.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: px(12),
    padding: px(8),
    marginBottom: px(8),
    borderWidth: 1,
    borderColor: common.shadowGrayBorder,
    borderRadius: px(16),
    backgroundColor: background.secondary,
  },
  picture: { width: px(80), height: px(80), borderRadius: px(10) },
  badge: { position: 'absolute', top: 2, right: 2 },
  texts: { flex: 1 },
});
