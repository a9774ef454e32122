/*
 * Draws the card of one hospital, with whatever free times the parent passes as children placed
 * under its facts. The record supplies name, address, distance and phone number, and each goes
 * straight into the markup or to a device helper: the pin and the address share one handler for
 * directions, and the phone row opens the dial pad. The card holds no state of its own, so the
 * distance and the preferred mark follow the props on each render.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { IconButton } from '@/components/core/IconButton';
import { PreferredHeart } from '@/components/hospitals/PreferredHeart';
import { openDialPad } from '@/foundation/device/contact';
import { openDirections } from '@/foundation/device/openDirections';
import { TextView, TouchableView } from '@/foundation/primitives';
import { getHospitalAddress } from '@/foundation/rules/hospitals';
import { cardFrame } from '@/foundation/theme/cardFrame';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { HospitalRecord } from '@/store/hospitals/types';

interface SlotHospitalProps {
  hospital: HospitalRecord;
  /** Only a client has a preferred hospital. */
  isClient: boolean;
  /**
   * Read only together with isClient, so a guest sees neither heart. For a client, true gives a
   * plain icon and false gives PreferredHeart, never both.
   */
  isPreferred: boolean;
  /**
   * Decides on the distance text alone; the pin stays either way. Pass true only when the record
   * has a Distance, because the text is built without a check and would read "undefined mi".
   */
  hasDistance: boolean;
  /** Its free times. */
  children: ReactNode;
}

/**
 * Puts the shared prefix before a part: id('miles-txt') asks tID for
 * 'SlotAvailability/HospitalDetail/miles-txt'. PreferredHeart gets its two IDs as plain strings
 * instead, without tID.
 */
const id = (part: string) => tID(`SlotAvailability/HospitalDetail/${part}`);

/** The hospital whose times are shown: find it, call it, make it the preferred one. */
export function SlotHospital({
  hospital,
  isClient,
  isPreferred,
  hasDistance,
  children,
}: SlotHospitalProps) {
  // A name left out becomes '', which keeps "undefined" out of the labels built from it. The phone
  // has no default on purpose of the markup below: without a number the call row is not drawn.
  const { HospitalId, HospitalName: name = '', PhoneNumber: phone } = hospital;
  const findIt = () => openDirections(hospital.GoogleMapUrl ?? '');

  return (
    <View testID={tID('SlotAvailability/HospitalDetails')} style={styles.card}>
      <View style={styles.row}>
        <View testID={id('distance-container')} style={styles.distance}>
          <IconButton
            icon={IconAssets.location_Pin}
            size={24}
            accessibilityLabel={`${name} location`}
            accessibilityHint={`Tap here to open ${name} location in map`}
            testID={id('openmap-btn')}
            iconTestID={tID('hospital-details/map-pin-icn')}
            onPress={findIt}
          />
          {hasDistance && (
            <TextView size={13} text-dl="underline" testID={id('miles-txt')}>
              {`${hospital.Distance} mi`}
            </TextView>
          )}
        </View>
        <View style={styles.facts}>
          <View style={styles.row}>
            <TextView {...strong} testID={id('hospital_name-txt')} style={styles.name}>
              {name}
            </TextView>
            {isClient && isPreferred && (
              <Icon
                source={IconAssets.like_Enable_icon}
                size={24}
                accessibilityLabel="Preferred location"
                testID={id('fav-icon')}
              />
            )}
            {isClient && !isPreferred && (
              <PreferredHeart
                hospitalId={HospitalId}
                accessibilityLabel={`Select ${name}`}
                testID="SlotAvailability/HospitalDetail/fav-lbl"
                iconTestID="SlotAvailability/HospitalDetail/fav-icon"
              />
            )}
          </View>
          <TextView
            size={14}
            color={Theme.colors.text.txtGray}
            accessibilityRole="link"
            testID={id('hospital_address-txt')}
            onPress={findIt}
          >
            {getHospitalAddress({ Hospital: hospital })}
          </TextView>
          {phone && (
            <TouchableView
              accessibilityRole="button"
              accessibilityLabel="Call hospital"
              accessibilityHint="Tap to call hospital."
              style={styles.phone}
              onPress={() => openDialPad(phone)}
            >
              <Icon
                source={IconAssets.call_Icon}
                size={20}
                accessible={false}
                testID={id(`${name}/call-icon`)}
              />
              <TextView size={14} text-dl="underline" testID={id('hospitalphonenumber-txt')}>
                {phone}
              </TextView>
            </TouchableView>
          )}
        </View>
      </View>
      {children}
    </View>
  );
}

/**
 * Spread into the name's text. It stands below the component but is read only while rendering,
 * when the whole module has already run.
 */
const strong = {
  size: 16,
  font: Theme.fonts.PoppinsBold,
  color: Theme.colors.text.secondary,
} as const;

/**
 * The distance column keeps its 64 points and facts takes the rest of the row; name does the same
 * inside its own row, so a long name wraps instead of pushing the heart out. The phone row is at
 * least 44 high to be easy to hit, although its icon is only 20.
 */
const styles = StyleSheet.create({
  card: { ...cardFrame, gap: 8 },
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  distance: { width: 64, alignItems: 'center', paddingVertical: 10 },
  facts: { flex: 1, gap: 4, paddingVertical: 10, paddingRight: 6 },
  name: { flex: 1 },
  phone: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 6 },
});
