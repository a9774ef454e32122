import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { LRVIcons } from '@/components/core/LRVIcons';
import { TextView, TouchableView } from '@/foundation/primitives';
import { formatDate } from '@/foundation/rules/dates';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { useAppSelector } from '@/store';
import { RowIcon, VisitCard, VisitRow } from './VisitCard';
import { VisitKindTip } from './VisitKindTip';

/** Where, when and with whom the visit takes place. */
export function DetailsCard() {
  const hospital = useAppSelector((state) => state.SCHEDULE_REDUCER.SELECTED_HOSPITAL);
  const slot = useAppSelector((state) => state.SCHEDULE_REDUCER.SELECTED_SLOT);
  const [isTipOpen, setIsTipOpen] = useState(false);

  const {
    HospitalName = '',
    StreetAddress1 = '',
    City = '',
    State = '',
    Zip = '',
  } = hospital ?? {};
  // Read from the time that is booked: no other day can stand here.
  const day = formatDate(slot.AppointmentStartTimeUnix || undefined, 'longWeekdayAndDay');
  const time = slot.AppointmentDisplayTime.replace(':00', '');
  const vet =
    slot.DoctorDisplayName?.replace(/\.(?=\S)/g, '. ') || CommonTexts.LORVANE_VETERINARIAN;
  const [kind, kindIcon] = slot.IsDropOff
    ? [CommonTexts.DROP_OFF_INDICATOR_TEXT, IconAssets.ic_dropoff_orange]
    : [CommonTexts.IN_ROOM_INDICATOR_TEXT, IconAssets.ic_inroom_orange];

  return (
    <VisitCard>
      <VisitRow
        icon={IconAssets.ic_location_appointment}
        iconLabel={HospitalName || 'Location'}
        text={HospitalName}
        isStrong
      >
        <TextView
          size={14}
          color={Theme.colors.text.txtGray}
          testID={tID('schedule/aeverythinglookok/screen/hospitaladdress')}
        >
          {`${StreetAddress1}. \n${City}, ${State} ${Zip}`}
        </TextView>
      </VisitRow>
      <VisitRow icon={IconAssets.calendar} iconLabel={day} text={day} />
      <VisitRow icon={IconAssets.ic_clock_appointments} iconLabel={time} text={time} />
      <VisitRow icon={IconAssets.ic_doctor_appointment} iconLabel={vet} text={vet} />
      <View style={styles.kind}>
        <RowIcon icon={kindIcon} label={kind} />
        <TextView
          size={15}
          color={Theme.colors.text.secondary}
          accessibilityLabel={`${kind}.`}
          accessibilityHint="Info button available."
          testID={tID('everything_looks_ok/indicate_appointment_type_text')}
        >
          {kind}
        </TextView>
        <TouchableView
          style={styles.info}
          accessibilityRole="button"
          accessibilityLabel="Visit type."
          accessibilityHint="Tap for more information."
          testID={tID('everything_looks_ok/info_tooltip_btn')}
          onPress={() => setIsTipOpen(true)}
        >
          <View style={styles.infoIcon}>
            <LRVIcons
              iconName={IconAssets.ic_info_dark}
              testID={tID('evrty_thing_loks_ok/info_tooltip_icond')}
            />
          </View>
        </TouchableView>
      </View>
      <VisitKindTip
        visible={isTipOpen}
        isDropOff={slot.IsDropOff}
        onClose={() => setIsTipOpen(false)}
      />
    </VisitCard>
  );
}

const styles = StyleSheet.create({
  kind: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  // As large as a finger, in a row no higher than the others.
  info: { width: 44, height: 44, margin: -10, alignItems: 'center', justifyContent: 'center' },
  infoIcon: { width: 17, height: 17 },
});
