/*
 * Draws a photo and name above the doctor's row of times, which it leaves to DoctorSlots. The
 * photo address is the web root joined with the path in the record, and the stock avatar stands in
 * while either part is absent or once loading has failed. The hospital and onSelect only pass
 * through here on their way to the time buttons.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { TextView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { DoctorSlots as DoctorWithSlots, HospitalRecord } from '@/store/hospitals/types';
import { DoctorSlots } from './DoctorSlots';
import type { OnTimeSlot } from './slotEntries';
import { useWebRoot } from './useWebRoot';

interface DoctorListCardItemProps {
  data: DoctorWithSlots;
  /** The doctor's place in the day's list. */
  index: number;
  hospital: HospitalRecord;
  onSelect: OnTimeSlot;
  /** Stands for a doctor without a display name. */
  locum_doctor_name: string;
}

/** A doctor with the times of one day. */
export function DoctorListCardItem({
  data,
  index,
  hospital,
  onSelect,
  locum_doctor_name,
}: DoctorListCardItemProps) {
  // The name may be null: then the placeholder text appears in the secondary colour. Otherwise the
  // title gets one space after its dot, so "Dr.Okafor" reads "Dr. Okafor" and "Dr. Okafor" stays
  // as it is.
  const { DoctorDisplayName: name, ImageUrl } = data;
  const webRoot = useWebRoot();
  const photo = webRoot && ImageUrl ? webRoot + ImageUrl : undefined;
  // Keeps the address that failed rather than a yes or no, so another photo address is still tried
  // when the data changes.
  const [missing, setMissing] = useState<string>();

  return (
    <View style={styles.doctor}>
      <View style={styles.head}>
        <Image
          source={photo && photo !== missing ? { uri: photo } : IconAssets.vetAvatar}
          onError={() => setMissing(photo)}
          accessibilityLabel="Doctor Icon"
          accessibilityHint="Image of doctor icon"
          testID={tID(`SlotAvailability/Doctor/Image/${index}-img`)}
          style={styles.photo}
        />
        <TextView
          size={15}
          font={Theme.fonts.PoppinsMedium}
          color={name ? Theme.colors.text.black : Theme.colors.text.secondary}
          flex-s={1}
          testID={tID(`SlotAvailability/Doctor/Name/${index}name-txt`)}
        >
          {name ? name.replace(/Dr\. ?/, 'Dr. ') : locum_doctor_name}
        </TextView>
      </View>
      <DoctorSlots doctor={data} index={index} hospital={hospital} onSelect={onSelect} />
    </View>
  );
}

const styles = StyleSheet.create({
  doctor: { gap: 4 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  photo: { width: 40, height: 40, borderRadius: 12 },
});
