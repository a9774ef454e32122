import { StyleSheet, View, type AccessibilityProps } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { IconButton } from '@/components/core/IconButton';
import { openDialPad } from '@/foundation/device/contact';
import { openDirections } from '@/foundation/device/openDirections';
import { TextView, TouchableView } from '@/foundation/primitives';
import { getHospitalAddress, getMilesAway } from '@/foundation/rules/hospitals';
import { formatPhoneNumber } from '@/foundation/rules/phone';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { useAppSelector } from '@/store';
import type { HospitalRecord } from '@/store/hospitals/types';

interface CallHospitalProps {
  hospital: HospitalRecord;
  /** Chosen by the client; otherwise the one visited last. */
  isPreferred: boolean;
  /** What a screen reader says for the number. */
  number?: Pick<AccessibilityProps, 'accessibilityHint' | 'accessibilityLabel'>;
}

/** The client's hospital, to be called. */
export function CallHospital({ hospital, isPreferred, number }: CallHospitalProps) {
  const isLocationOn = useAppSelector((state) => state.PERSIST_REDUCER.IS_LOCATION_ENABLED);
  const { HospitalName, GoogleMapUrl } = hospital;
  const address = getHospitalAddress({ Hospital: hospital });
  const phone = formatPhoneNumber(hospital.PhoneNumber);
  const isPartner = hospital.HospitalType === 'Houndley';
  const mark = isPreferred ? 'Preferred' : 'Last visited';
  const miles = isLocationOn && getMilesAway(hospital);
  const distance = miles ? `${miles} mi` : '';
  const call = () => openDialPad(hospital.PhoneNumber ?? '');

  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <TouchableView
          accessibilityRole="button"
          accessibilityLabel={[
            mark,
            HospitalName,
            address,
            isPartner && 'Houndley',
            distance,
            phone,
          ]
            .filter(Boolean)
            .join(' ')}
          accessibilityHint="Tap to open dialer and make an appointment."
          disabled={!phone}
          style={styles.texts}
          onPress={call}
        >
          <View style={styles.mark}>
            <TextView
              size={14}
              font={Theme.fonts.PoppinsMedium}
              color={isPreferred ? background.stongOrange : text.txtGray}
            >
              {mark}
            </TextView>
            {isPreferred && (
              <Icon
                source={IconAssets.like_Enable_icon}
                size={18}
                accessibilityLabel="preferred icon"
                testID={tID('hospitalDetails/preferred-icon')}
              />
            )}
          </View>
          <View style={styles.place}>
            <Icon source={IconAssets.location_Pin} size={24} accessible={false} />
            <View style={styles.texts}>
              <TextView size={15} font={Theme.fonts.PoppinsBold} color={text.secondary}>
                {HospitalName}
              </TextView>
              <TextView size={14} color={text.txtGray}>
                {address}
              </TextView>
              {distance !== '' && <TextView size={14}>{distance}</TextView>}
            </View>
          </View>
        </TouchableView>
        <View style={styles.icons}>
          <IconButton
            icon={IconAssets.direction_Icon}
            size={44}
            accessibilityLabel="Get directions"
            accessibilityHint="Tap to open maps app."
            disabled={!GoogleMapUrl}
            testID={tID('dasboard/map-btn')}
            onPress={() => openDirections(GoogleMapUrl ?? '')}
          />
          {isPartner && (
            <Icon
              source={IconAssets.ic_houndley_icon}
              size={32}
              accessibilityLabel="Houndley"
              testID={tID('hosp-type-icon')}
            />
          )}
        </View>
      </View>
      {phone && (
        <TouchableView
          accessibilityRole="button"
          accessibilityLabel={phone}
          accessibilityHint="Tap to open dialer and make an appointment"
          {...number}
          testID={tID('dasboard/makeappointment-btn')}
          style={styles.bar}
          onPress={call}
        >
          <TextView size={16} font={Theme.fonts.PoppinsBold} color={text.white}>
            {phone}
          </TextView>
          <Icon source={IconAssets.callIN} size={24} accessible={false} />
        </TouchableView>
      )}
    </View>
  );
}

const { background, text } = Theme.colors;

const styles = StyleSheet.create({
  card: { borderRadius: 16, overflow: 'hidden', backgroundColor: background.secondary },
  row: { flexDirection: 'row', gap: 12, padding: 12 },
  texts: { flex: 1 },
  mark: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  place: { flexDirection: 'row', gap: 6 },
  icons: { alignItems: 'center', gap: 8 },
  bar: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    backgroundColor: background.deepOrange,
  },
});
