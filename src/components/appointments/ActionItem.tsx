/*
 * Draws one suggested visit as a single pressable row: the pet's picture with an optional plan
 * badge, a title with a status line, and an arrow. It holds no state and reads no store; the
 * parent looks up the pet and the photo address and decides what a press does. Without a matching
 * pet the row still works: the species becomes an empty text and the badge is left out.
 */
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { PetPicture } from '@/components/pets/PetPicture';
import { PlanBadge } from '@/components/pets/PlanBadge';
import { TextView, TouchableView } from '@/foundation/primitives';
import { remote } from '@/foundation/rules/petPictures';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { PetItem, RecommendedAppointment } from '@/store/home/types';
import { StatusLine } from './StatusLine';

interface ActionItemProps {
  /**
   * The title joins RecommendationsCTA and Name with nothing between, so the first has to bring
   * its own closing space: "Schedule comprehensive exam for " and "Biscuit". The status line
   * counts as urgent when Status is exactly 'Overdue'.
   */
  item: RecommendedAppointment;
  /** The client's pet that the visit is for. */
  pet?: PetItem;
  /** The address of the pet's photo. */
  petImage?: string | null;
  onClick: () => void;
}

/** A visit that is suggested for a pet. */
export const ActionItem = ({ item, pet, petImage, onClick }: ActionItemProps) => (
  <TouchableView
    accessibilityRole="button"
    accessibilityHint={titleOf(item)}
    activeOpacity={0.6}
    testID={tID('dashboard/touch')}
    style={styles.row}
    onPress={onClick}
  >
    <View>
      <PetPicture
        photo={remote(petImage)}
        species={pet?.PetInformation?.SpeciesDescription ?? ''}
        accessibilityLabel=""
        testID={tID('login/guest-mpin-img')}
        style={styles.photo}
      />
      {pet?.IsVWP && (
        <View style={styles.badge}>
          <PlanBadge
            petName={item.Name}
            isAccess={pet.IsLorvaneAccessPlan}
            size={20}
            testID="pets/isShowVWPBadge"
          />
        </View>
      )}
    </View>
    <View style={styles.texts}>
      <TextView
        size={15}
        line-h={19}
        font={Theme.fonts.PoppinsSemiBold}
        color={Theme.colors.text.secondary}
        testID={tID('schedule/aeverythinglookok/screen/petname')}
      >
        {titleOf(item)}
      </TextView>
      <StatusLine {...item} isUrgent={item.Status === 'Overdue'} />
    </View>
    <Icon
      source={IconAssets.ForwordIconNew}
      size={20}
      accessible={false}
      testID={tID('dashboard/ic_paw-img-arrow')}
    />
  </TouchableView>
);

/** "Schedule comprehensive exam for Biscuit", or the pet alone. */
const titleOf = ({ RecommendationsCTA, Name }: RecommendedAppointment) =>
  `${RecommendationsCTA ?? ''}${Name}`;

/**
 * A minimum, so a title that wraps can make the row taller. The photo's 64 and the padding of 8
 * above and below add up to 80, before the borders.
 */
export const ACTION_ITEM_HEIGHT = 80;

/**
 * The badge is placed against the view around the photo and sticks out 4 beyond its top right
 * corner. The texts take the width that is left, which keeps the arrow at the right edge.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: ACTION_ITEM_HEIGHT,
    padding: 8,
    paddingRight: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Theme.colors.common.shadowGrayBorder,
    backgroundColor: Theme.colors.background.secondary,
  },
  photo: { width: 64, height: 64, borderRadius: 12 },
  badge: { position: 'absolute', top: -4, right: -4 },
  texts: { flex: 1, gap: 4 },
});
