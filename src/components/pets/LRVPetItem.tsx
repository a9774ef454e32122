/*
 * Draws one pet as a tile that can be pressed, or hands over to the records tile when `type` asks
 * for that. The photo fills the tile, and the birthday pictures, the shaded foot with the name and
 * the plan's badge are laid over it in that order. The button for the visits lies beside the
 * pressable part, on the same card. Nothing is remembered here: flags decide what is drawn, and
 * presses give the pet's key to the caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { IconAssets, ImageAssets } from '@/components/assets';
import { LottieAnimations } from '@/components/assets/LottieAnimations';
import { LottiePlayer } from '@/components/core/LottiePlayer';
import { LRVLottieAnimation } from '@/components/core/LRVLottieAnimation';
import { PetRecordsTile } from '@/components/records/PetRecordsTile';
import {
  ContainerView,
  ImageView,
  LinearGradientContainerView,
  TextView,
  TouchableView,
} from '@/foundation/primitives';
import { remote } from '@/foundation/rules/petPictures';
import { pxToPercent as px, tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { PetPicture } from './PetPicture';
import { PlanBadge } from './PlanBadge';

/**
 * Without a `petKey` neither the photo tile nor its clock calls anything, since both test the key
 * first.
 */
interface LRVPetItemProps {
  /** Handed back by a press. */
  petKey?: string;
  /**
   * Shown at the foot and also spoken in the labels of the tile, its photo and the clock.
   */
  label?: string;
  /** Chosen before, in a list to choose from. */
  isSelected?: boolean;
  /** The species, for a pet without a photo. */
  breed?: string;
  ProfileImageUrl?: string | null;
  onClick?: (petKey: string) => void;
  /** "clock" offers the visits of a pet that has been seen. */
  rightIcon?: 'clock' | 'checked';
  /**
   * Called by the clock alone, and only for a pet with a `lastSeen`.
   */
  rightIconPress?: (petKey: string) => void;
  /**
   * Only its presence counts and the value is not shown. Null or an empty string greys the clock
   * and disables it.
   */
  lastSeen?: string | null;
  /**
   * Alone it brings the moving cupcake and the balloons; together with `isSchedulePet` it brings a
   * still cupcake and confetti.
   */
  isShowBdayBadge?: boolean;
  isShowVWPBadge?: boolean;
  /** The access plan's badge in place of the wellness plan's. */
  isShownAccessBadge?: boolean;
  /** An archived pet. */
  grayscale?: boolean;
  /** The smaller tile. */
  isPetListFromHome?: boolean;
  /** A still badge tells of a birthday, in place of the moving balloons. */
  isSchedulePet?: boolean;
  /** A white card with a second line and a link to `count` tests, in place of the photo. */
  type?: 'records';
  /**
   * This and `count` are read only by the records tile.
   */
  secondaryData?: ReactNode;
  count?: number;
  testID?: string;
}

/** A pet as a tile: its photo, and its name at the foot. A long name makes the tile higher. */
export function LRVPetItem({
  petKey,
  label = '',
  isSelected,
  breed,
  ProfileImageUrl,
  onClick,
  rightIcon,
  rightIconPress,
  lastSeen,
  isShowBdayBadge,
  isShowVWPBadge,
  isShownAccessBadge,
  grayscale,
  isPetListFromHome,
  isSchedulePet,
  type,
  secondaryData,
  count,
  testID = '',
}: LRVPetItemProps) {
  // Serves as width and as least height, so the tile is a square until its content needs more. It
  // is worked out before the branch below because both kinds of tile use it.
  const size = px(isPetListFromHome ? 130 : 160);
  if (type === 'records') {
    // Returns before any of the photo, birthday and badge logic, so those flags have no effect on
    // a records tile.
    return <PetRecordsTile {...{ label, secondaryData, count, onClick, size, testID }} />;
  }
  // Either flag is enough for the plan to be spoken.
  const hasPlan = isShowVWPBadge || isShownAccessBadge;
  // Excludes the still version, so the two sorts of birthday pictures never appear together.
  const isParty = isShowBdayBadge && !isSchedulePet;
  // An empty string keeps "undefined" or "false" out of the spoken label. A pet called Mochi with
  // a plan and no birthday is read as "Mochi. VWP selected ".
  const plan = hasPlan ? 'VWP selected' : '';
  const cake = isParty ? 'Pet Birthday Cupcake' : '';

  // Later children are painted over earlier ones, so the order matters: the photo comes first, and
  // the badge comes last so that nothing covers it. The clock is placed against the card, outside
  // the part that clips its content.
  return (
    <ContainerView style={[styles.card, { width: size, minHeight: size }]}>
      <TouchableView
        accessibilityRole="button"
        accessibilityLabel={`${label}. ${plan} ${cake}`}
        accessibilityHint="Tap to select the pet"
        accessibilityState={{ selected: isSelected }}
        aria-pressed={isSelected}
        activeOpacity={0.8}
        onPress={() => petKey && onClick?.(petKey)}
        testID={testID}
        style={styles.touch}
      >
        <PetPicture
          photo={remote(ProfileImageUrl)}
          species={breed}
          isArchived={grayscale}
          accessibilityLabel={
            grayscale
              ? `${label}. ${hasPlan ? 'VWP Archived selected' : 'Archived '}`
              : `${label}. ${plan}. ${cake} `
          }
          testID={`${testID}/profile-img`}
          style={StyleSheet.absoluteFill}
        />
        {isShowBdayBadge && isSchedulePet && (
          <>
            <ImageView
              source={ImageAssets.birthCeleb}
              resizeMode="cover"
              style={styles.confetti}
              testID={`${testID}/profile-img`}
            />
            <ImageView
              source={ImageAssets.ic_petBirthCupCake}
              resizeMode="contain"
              w={24}
              h={38}
              style={styles.cake}
              testID={`${testID}/profile-img`}
            />
          </>
        )}
        {isParty && (
          <LottiePlayer
            source={LottieAnimations.pet_cupcake_lottie}
            speed={0.6}
            accessibilityLabel="Pet Birthday Cupcake"
            style={[styles.cake, styles.movingCake]}
          />
        )}
        {/* The balloons rise behind the name. */}
        {isParty && (
          <LRVLottieAnimation
            source={LottieAnimations.pet_dashboard_lottie}
            style={StyleSheet.absoluteFill}
          />
        )}
        <LinearGradientContainerView
          colors={['transparent', 'rgba(0,0,0,0.5)', 'rgba(0,0,0,0.75)']}
          style={styles.foot}
        >
          <TextView
            font={Theme.fonts.PoppinsSemiBold}
            size={15}
            line-h={18}
            color={Theme.colors.text.white}
            testID={tID(`${testID}/date-txt`)}
            style={styles.name}
          >
            {label}
          </TextView>
        </LinearGradientContainerView>
        {isShowVWPBadge && (
          <ContainerView style={styles.badge}>
            <PlanBadge
              petName={label}
              isAccess={isShownAccessBadge}
              size={30}
              testID={`${testID}/${isShownAccessBadge ? 'access_plan' : 'vwp'}-img`}
            />
          </ContainerView>
        )}
      </TouchableView>
      {rightIcon === 'clock' && (
        // Beside the tile's own button, not in it: a browser lets only one of two nested buttons fire.
        <TouchableView
          accessibilityRole="button"
          accessibilityLabel={`${label} Visit History`}
          accessibilityHint={`Tap here to view visit history of ${label}`}
          disabled={!lastSeen}
          onPress={() => petKey && rightIconPress?.(petKey)}
          testID={`${testID}/rightIcon`}
          style={styles.history}
        >
          <ImageView
            source={lastSeen ? IconAssets.ic_clock : IconAssets.ic_clock_grey}
            accessible={false}
            resizeMode="contain"
            style={styles.clock}
            testID={`${testID}/rightIcon-icn-icn`}
          />
        </TouchableView>
      )}
    </ContainerView>
  );
}

/**
 * Shared by the card and the clipped part inside it. With two different values the card's own
 * background would show at the corners.
 */
const radius = px(16);

/**
 * `touch` grows to the card's full height and pushes its content to the bottom, which keeps the
 * name at the foot of a short tile. The photo, the confetti and the badge are positioned
 * absolutely and take no room, whereas the cake is in the flow and stands just above the foot. The
 * clock of 24 sits in the middle of a button of 44, which leaves 10 on each side that can be
 * pressed too.
 */
const styles = StyleSheet.create({
  card: {
    borderRadius: radius,
    backgroundColor: Theme.colors.background.secondary,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.2)',
  },
  touch: { flexGrow: 1, justifyContent: 'flex-end', borderRadius: radius, overflow: 'hidden' },
  badge: { position: 'absolute', top: px(5), right: px(5) },
  confetti: { position: 'absolute', top: 0, left: 0, right: 0, height: px(100) },
  cake: { alignSelf: 'flex-start', marginLeft: px(8), marginTop: px(8) },
  movingCake: { width: px(50), height: px(50) },
  foot: {
    paddingTop: px(20),
    paddingBottom: px(7),
    paddingHorizontal: px(10),
  },
  name: { textShadowColor: 'rgba(0, 0, 0, 0.6)', textShadowRadius: 3 },
  history: {
    position: 'absolute',
    top: px(40),
    right: 0,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  clock: { width: 24, height: 24, flexGrow: 0 },
});
