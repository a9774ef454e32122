/*
 * Offers the same day's slots in two panels, one sorted by time and one by doctor. Which panel is
 * open belongs to the owner: a tap on a header goes through `toggle`, which works out the next
 * state and asks for it with `onToggle`; the panels change when `open` comes back changed. Either
 * list reports a chosen time through the same `onTimeSlotsClick`.
 */
import { useMemo } from 'react';
import { IconAssets } from '@/components/assets';
import { IconButton } from '@/components/core/IconButton';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { tID } from '@/foundation/theme/scaling';
import type { DaySlots, HospitalRecord } from '@/store/hospitals/types';
import { DoctorList } from './DoctorList';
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
  // Sorting and splitting the groups is repeated only for a new `day` object. Slots changed inside
  // the same object would leave the old entries on show.
  const entries = useMemo(() => slotUpdate(day.slots), [day]);
  const headingTestID = tID(`${testID}/available/hospitalname-txt`);

  // Tapping the open panel closes it, and tapping the other one swaps them in a single call. With
  // `open` at 'times', `toggle('doctors')` asks for 'doctors', while `toggle('times')` asks for
  // 'none'.
  const toggle = (panel: OpenPanel) => {
    const isOpening = open !== panel;
    // Counts openings of the doctors' panel; closing it, or using the times, sends nothing.
    if (isOpening && panel === 'doctors') fireAnalyticEvent('Guest_Appt_Whenwhere_Byvet');
    onToggle(isOpening ? panel : 'none');
  };

  // A closed panel doesn't mount its children, so a list that is opened again starts from its
  // beginning.
  return (
    <>
      <LRVTimeslotsAccordian
        heading={CommonTexts.AVAILABLE_TIMES}
        headingTestID={headingTestID}
        indicatorImage={IconAssets.gray_dot}
        aside={
          <IconButton
            icon={IconAssets.ic_info_dark}
            size={22}
            accessibilityLabel="Appointment types Information."
            accessibilityHint=""
            testID={tID('infoIcon')}
            iconTestID={tID(`${testID}/status/icn`)}
            onPress={handleInfoPress}
          />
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
        <DoctorList day={day} hospital={hospital} onSelect={onTimeSlotsClick} />
      </LRVTimeslotsAccordian>
    </>
  );
}
