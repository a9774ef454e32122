import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TouchableView } from '@/foundation/primitives';
import { getAppoinmentSlotStatus } from '@/foundation/rules/slots';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { DaySlots, HospitalRecord } from '@/store/hospitals/types';
import { CardIcon } from './CardIcon';
import { DoctorListCardItem } from './DoctorListCardItem';
import { LRVTimeslotsAccordian } from './LRVTimeslotsAccordian';
import { slotUpdate, type OnTimeSlot } from './slotEntries';
import { TimeSlots } from './TimeSlots';

/** At most one panel is open. */
export type OpenPanel = 'times' | 'doctors' | 'none';

interface SlotPanelsProps {
  day: DaySlots;
  hospital: HospitalRecord;
  onTimeSlotsClick: OnTimeSlot;
  handleInfoPress?: () => void;
  open: OpenPanel;
  onToggle: (open: OpenPanel) => void;
  testID: string;
}

/** What a hospital offers on a day: by time, or by veterinarian. */
export function SlotPanels({
  day,
  hospital,
  onTimeSlotsClick,
  handleInfoPress,
  open,
  onToggle,
  testID,
}: SlotPanelsProps) {
  const entries = useMemo(() => slotUpdate(day.slots), [day]);
  const headingTestID = tID(`${testID}/available/hospitalname-txt`);

  const toggle = (panel: OpenPanel) => {
    const isOpening = open !== panel;
    if (isOpening && panel === 'doctors') fireAnalyticEvent('Guest_Appt_Whenwhere_Byvet');
    onToggle(isOpening ? panel : 'none');
  };

  return (
    <>
      <LRVTimeslotsAccordian
        heading={CommonTexts.AVAILABLE_TIMES}
        headingTestID={headingTestID}
        aside={
          <TouchableView
            accessibilityRole="button"
            accessibilityLabel="Appointment types Information."
            accessibilityHint=""
            testID={tID('infoIcon')}
            style={styles.info}
            onPress={handleInfoPress}
          >
            <CardIcon
              source={IconAssets.ic_info_dark}
              size={22}
              testID={tID(`${testID}/status/icn`)}
            />
          </TouchableView>
        }
        expandedView={open === 'times'}
        onAccordionToggle={() => toggle('times')}
        accessibilityLabel={CommonTexts.AVAILABLE_TIMES}
        accessibilityHint=""
        testID={tID('available/timeSlots/accordion')}
      >
        <TimeSlots
          day={day.date}
          slotsData={entries}
          hospital={hospital}
          onSelect={onTimeSlotsClick}
        />
      </LRVTimeslotsAccordian>
      <LRVTimeslotsAccordian
        heading="By veterinarian"
        headingTestID={headingTestID}
        expandedView={open === 'doctors'}
        onAccordionToggle={() => toggle('doctors')}
        accessibilityLabel="By veterinarian"
        accessibilityHint="Expand to view grouped times by doctor."
        testID={tID('DoctorsSlot/Accordion')}
      >
        {getAppoinmentSlotStatus(day.doctorSlots).map((doctor, place) => (
          <View key={`${day.date}/${place}`} style={place > 0 && styles.divided}>
            <DoctorListCardItem
              data={doctor}
              index={day.doctorSlots.indexOf(doctor)}
              hospital={hospital}
              onSelect={onTimeSlotsClick}
              locum_doctor_name="Next available vet"
            />
          </View>
        ))}
      </LRVTimeslotsAccordian>
    </>
  );
}

const styles = StyleSheet.create({
  divided: {
    marginTop: 12,
    paddingTop: 12,
    borderTopWidth: 1,
    borderColor: Theme.colors.common.horizontalGray,
  },
  info: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
