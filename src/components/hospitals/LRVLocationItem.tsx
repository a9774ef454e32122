/*
 * Draws the hospital card used by the lists, with a details form chosen by flags. From top to
 * bottom it stacks the strip of a known hospital, the name block with an optional heart, the row
 * of actions, the appointment bar and whatever showTimeSlots returns. The main component decides
 * which parts appear and passes the whole set of props down, so NameBlock, Actions and border each
 * pick what they need. The card keeps no state of its own.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { IconButton } from '@/components/core/IconButton';
import { openDialPad } from '@/foundation/device/contact';
import { openDirections } from '@/foundation/device/openDirections';
import { TextView, TouchableView } from '@/foundation/primitives';
import type { AnalyticsTag } from '@/foundation/tables/tags';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { KnownHospital } from './KnownHospital';
import { MakeAppointmentBar } from './MakeAppointmentBar';
import { PreferredHeart } from './PreferredHeart';

const { background, text } = Theme.colors;
const { PoppinsBold, PoppinsMedium } = Theme.fonts;

interface LRVLocationItemProps {
  /** In miles. */
  distance?: number | string | null;
  /** The hospital's `GoogleMapUrl`. */
  mapURL?: string | null;
  locationName?: string;
  locationAddress?: string;
  phoneNumber?: string | null;
  /**
   * Handed to onClick and to the heart, so both act on this hospital without needing its record.
   */
  hospitalId: string | number;
  hospitalType?: string | number | null;
  isPreffered?: boolean;
  isLastVisited?: boolean;
  isLoggedInUser?: boolean;
  showNearest?: boolean;
  /** The details form: no pin, no buttons to call and to find it. */
  isCallDirectionArrocIconOff?: boolean;
  isLocationDetails?: boolean;
  /** In the details form without the bar: shows the telephone number. */
  isOnlineScheduling?: boolean;
  /** Ends the card with a bar that makes an appointment. */
  isBottomButton?: boolean;
  /** Name and address take no taps. */
  isDisabled?: boolean;
  /** A thin grey border. */
  isShowRedBorder?: boolean;
  /**
   * Serves the name block and the arrow button alike. Without it the arrow is not drawn.
   */
  onClick?: (hospitalId: string | number) => void;
  onMakeAnAppClick?: () => void;
  /** Reported when a hospital that is neither preferred nor visited last becomes preferred. */
  eventTagName?: AnalyticsTag;
  /** Draws the foot of the card. */
  showTimeSlots?: () => ReactNode;
  testID: string;
}

/** A hospital: call it, find it, make it the preferred one. */
export function LRVLocationItem(card: LRVLocationItemProps) {
  const { isPreffered, isLastVisited, isLoggedInUser, testID } = card;
  const { hospitalId, isCallDirectionArrocIconOff: isDetails = false } = card;
  // A known hospital has its heart in the strip above the name, so this also keeps a second heart
  // from appearing beside the name.
  const isKnown = isPreffered || isLastVisited;
  // The two details flags must agree: both unset, as in the lists, or both set. With only one of
  // them set there is no heart. Boolean() is needed because an unset flag is undefined, which
  // would not equal false.
  const hasHeart = isLoggedInUser && !isKnown && Boolean(card.isLocationDetails) === isDetails;

  return (
    <View style={[styles.card, border(card)]}>
      {isLoggedInUser && isKnown && <KnownHospital {...{ hospitalId, isPreffered, testID }} />}
      <View style={styles.row}>
        <NameBlock {...card} />
        {hasHeart && (
          <PreferredHeart
            hospitalId={hospitalId}
            eventTagName={card.eventTagName}
            accessibilityLabel="Mark as preferred location."
            testID={`${testID}/mapicon-btn`}
            iconTestID={`${testID}/hosp-type-icon`}
          />
        )}
      </View>
      {!isDetails && <Actions {...card} />}
      {card.isBottomButton && <MakeAppointmentBar onPress={card.onMakeAnAppClick} />}
      {card.showTimeSlots?.()}
    </View>
  );
}

/**
 * The pressable part with icons and texts. Its label gathers the shown facts into one text for
 * screen readers, so a fact added to the block should be added to the label as well.
 */
function NameBlock({
  locationName = '',
  locationAddress = '',
  distance,
  hospitalId,
  hospitalType,
  phoneNumber,
  testID,
  onClick,
  ...card
}: LRVLocationItemProps) {
  // Undefined in the lists, which counts as no. Distance belongs to this block only in the details
  // form; elsewhere Actions shows it.
  const isDetails = card.isCallDirectionArrocIconOff;
  const isPartner = hospitalType === 'Houndley';
  // A hospital that is preferred or visited last is not called the nearest, even when the caller
  // asks for it.
  const isNearest = card.showNearest && !card.isPreffered && !card.isLastVisited;
  // Yields the number only if each condition holds, otherwise a falsy value such as false or
  // undefined. Hence the "phone || ''" in the label, which keeps such a word from being read out.
  const phone =
    card.isLocationDetails && !card.isBottomButton && card.isOnlineScheduling && phoneNumber;
  // A distance of 0 or null leaves this blank, and the visible distance below follows the same
  // rule.
  const miles = isDetails && distance ? `${distance} miles` : '';

  return (
    <TouchableView
      accessibilityRole="button"
      accessibilityLabel={`${locationName}, ${locationAddress}${isPartner ? 'Houndley' : ''}${miles} ${phone || ''} `}
      accessibilityHint=""
      disabled={card.isDisabled}
      testID={tID(`${testID}/location-item-btn`)}
      style={styles.nameBlock}
      onPress={() => onClick?.(hospitalId)}
    >
      {(!isDetails || isPartner) && (
        <View style={styles.icons}>
          {!isDetails && (
            <Icon
              source={IconAssets.location_Pin}
              size={24}
              accessibilityLabel="Location icon"
              accessibilityHint="This is the location icon of the hospital"
              testID={tID(`${testID}/location-icon`)}
            />
          )}
          {isPartner && (
            <Icon
              source={IconAssets.ic_houndley_icon}
              size={28}
              accessibilityLabel="houndley"
              accessibilityHint=""
              testID={tID(`${testID}/hosp-type-icon`)}
            />
          )}
        </View>
      )}
      <View style={styles.texts}>
        {isNearest && (
          <TextView size={12} font={PoppinsMedium} color={text.txtGray}>
            Nearest
          </TextView>
        )}
        <TextView size={16} font={PoppinsBold} color={text.secondary}>
          {locationName}
        </TextView>
        <TextView size={14} color={text.txtGray}>
          {locationAddress}
        </TextView>
        {isDetails && Boolean(distance) && <TextView size={14}>{`${distance} mi`}</TextView>}
        {!!phone && <TextView size={14}>{phone}</TextView>}
      </View>
    </TouchableView>
  );
}

/**
 * Call and directions depend only on the phone number and the map link: without its value a button
 * is disabled and faded. isDisabled is not read here, so it stops taps on the name block but not
 * on these. A missing distance is replaced by a space, so the growing text still fills the middle
 * and holds the arrow at the right edge.
 */
const Actions = ({
  distance,
  hospitalId,
  mapURL,
  phoneNumber,
  testID,
  onClick,
}: LRVLocationItemProps) => (
  <View style={styles.actions}>
    <IconButton
      icon={IconAssets.call_Icon}
      size={44}
      accessibilityLabel="Call hospital"
      accessibilityHint="Tap to call hospital."
      disabled={!phoneNumber}
      testID={tID(`${testID}/mapicon-btn`)}
      iconTestID={tID(`${testID}/hosp-type-icon`)}
      style={!phoneNumber && styles.disabled}
      onPress={() => openDialPad(phoneNumber ?? '')}
    />
    <IconButton
      icon={IconAssets.direction_Icon}
      size={44}
      accessibilityLabel="Get directions"
      accessibilityHint="Tap to open maps app."
      disabled={!mapURL}
      testID={tID(`${testID}/direction-btn`)}
      iconTestID={tID(`${testID}/hosp-type-icon`)}
      style={!mapURL && styles.disabled}
      onPress={() => openDirections(mapURL ?? '')}
    />
    <TextView size={14} font={PoppinsMedium} flex-g={1} flex-s={1}>
      {distance ? `${distance} mi` : ' '}
    </TextView>
    {onClick && (
      <IconButton
        icon={IconAssets.ic_arrow_right}
        size={24}
        accessibilityLabel="Expand hospital details"
        accessibilityHint="Tap to view hospital details."
        testID={tID(`${testID}/hospital-detail-btn`)}
        iconTestID={tID(`${testID}/hospital-detail-image`)}
        onPress={() => onClick(hospitalId)}
      />
    )}
  </View>
);

/**
 * Gives the width and colour of the card's edge. Orange marks a card that is disabled, ends with
 * the appointment bar, or is the preferred hospital of a logged-in user.
 */
function border({
  isShowRedBorder,
  isDisabled,
  isBottomButton,
  isLoggedInUser,
  isPreffered,
}: LRVLocationItemProps) {
  // Checked first, so it overrides the orange cases: a preferred hospital in such a card still
  // gets the grey edge. The width is 1, or 1.5 with the appointment bar.
  if (isShowRedBorder) {
    return { borderWidth: isBottomButton ? 1.5 : 1, borderColor: background.shadedGray };
  }
  // Being preferred counts only when logged in, the same condition under which the strip is shown.
  const isOrange = isDisabled || isBottomButton || (isLoggedInUser && isPreffered);
  return { borderWidth: 1.5, borderColor: isOrange ? background.orange : background.shadedGray };
}

/**
 * Some sizes belong together: the name block's left padding of 16 plus the icon column of 36 gives
 * the 52 by which the actions are indented, so the buttons line up with the name. Change one and
 * the others must follow. The hidden overflow cuts the strip, bar and slots to the rounded
 * corners.
 */
const styles = StyleSheet.create({
  card: {
    marginBottom: 8,
    borderRadius: 20,
    overflow: 'hidden',
    backgroundColor: background.secondary,
  },
  row: { flexDirection: 'row', alignItems: 'flex-start', paddingRight: 6 },
  nameBlock: { flex: 1, flexDirection: 'row', paddingLeft: 16, paddingVertical: 10 },
  icons: { width: 36, gap: 8 },
  texts: { flex: 1 },
  actions: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingLeft: 52,
    paddingRight: 6,
    paddingBottom: 10,
  },
  disabled: { opacity: 0.4 },
});
