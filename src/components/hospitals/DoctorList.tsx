/*
 * Turns the doctor slots of one day into a column of cards. The doctors pass through
 * getAppoinmentSlotStatus, and each one returned gets a card that receives the hospital and the
 * selection handler. A card's index is looked up in the day's full list, not in the returned one,
 * so it relies on getting back the same objects: a copy would give -1.
 */
import { StyleSheet, View } from 'react-native';
import { getAppoinmentSlotStatus } from '@/foundation/rules/slots';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { Theme } from '@/foundation/theme/Theme';
import type { DaySlots, HospitalRecord } from '@/store/hospitals/types';
import { DoctorListCardItem } from './DoctorListCardItem';
import type { OnTimeSlot } from './slotEntries';

interface DoctorListProps {
  /**
   * Its date is part of each React key, so another day mounts new cards rather than reusing the
   * old ones.
   */
  day: DaySlots;
  hospital: HospitalRecord;
  onSelect: OnTimeSlot;
}

/** The doctors who are free on a day, each with the times. */
export const DoctorList = ({ day, hospital, onSelect }: DoctorListProps) =>
  getAppoinmentSlotStatus(day.doctorSlots).map((doctor, place) => (
    <View key={`${day.date}/${place}`} style={place > 0 && styles.divided}>
      <DoctorListCardItem
        data={doctor}
        index={day.doctorSlots.indexOf(doctor)}
        hospital={hospital}
        onSelect={onSelect}
        locum_doctor_name={CommonTexts.LORVANE_VETERINARIAN}
      />
    </View>
  ));

/**
 * The divider applies from the second doctor on, so no line stands above the first.
 */
const styles = StyleSheet.create({
  divided: {
    marginTop: 12,
    paddingTop: 12,
    borderTopWidth: 1,
    borderColor: Theme.colors.common.horizontalGray,
  },
});
