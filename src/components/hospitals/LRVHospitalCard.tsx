/*
 * Puts an optional status banner above a hospital's location card and decides what fills the foot
 * of that card. The choice runs in a fixed order: the day's times, a button to the next day with
 * times, a loading placeholder, a retry, and last a suggestion to call. LRVLocationItem receives
 * the choice as a function and draws it inside its own border. Presses travel back up through the
 * callbacks; the only state held here is which slot panel is open.
 */
import { useState, type ComponentProps } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { Icon } from '@/components/core/Icon';
import { LoadFailure } from '@/components/core/LoadFailure';
import { mapLink } from '@/foundation/device/mapLink';
import { TextView } from '@/foundation/primitives';
import { getAppoinmentSlotStatus } from '@/foundation/rules/slots';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { DaySlots, HospitalRecord } from '@/store/hospitals/types';
import { LRVLocationItem } from './LRVLocationItem';
import { NextAvailableButton } from './NextAvailableButton';
import { NoAvailability } from './NoAvailability';
import type { OnTimeSlot } from './slotEntries';
import { SlotPanels, type OpenPanel } from './SlotPanels';
import { SlotsPlaceholder } from './SlotsPlaceholder';

interface LRVHospitalCardProps extends Pick<
  ComponentProps<typeof LRVLocationItem>,
  | 'distance'
  | 'hospitalId'
  | 'hospitalType'
  | 'isLastVisited'
  | 'isLoggedInUser'
  | 'isPreffered'
  | 'locationAddress'
  | 'locationName'
  | 'mapURL'
  | 'phoneNumber'
> {
  hospital: HospitalRecord;
  /** The times by day. Only the first day counts, which is the chosen one. */
  timeSlots?: DaySlots[];
  nextAvailableDate?: string | null;
  /** The next day with a free time is not the chosen one. */
  isLoading?: boolean;
  isSlotLoading?: boolean;
  statusText?: string;
  statusImg?: ImageSourcePropType;
  /**
   * The hospital's place in the list, handed back with the date so that the receiver knows which
   * row was pressed.
   */
  index: number;
  onTimeSlotsClick: OnTimeSlot;
  /** Takes the next day with a free time. */
  onClick?: (date: string, index: number) => void;
  /** Takes the hospital's map link when its name is tapped. */
  mapIconPress?: (link: string) => void;
  handleInfoPress?: () => void;
  onCallMoreHospitalClick?: () => void;
  onSlotsToggle?: () => void;
  /** Loads the times that could not be loaded. */
  onRetry: () => void;
  testID: string;
}

/** A hospital with its free times of the chosen day, or else with a way to others. */
export function LRVHospitalCard({
  hospital,
  timeSlots,
  nextAvailableDate,
  isLoading,
  isSlotLoading,
  statusText,
  statusImg,
  index,
  onTimeSlotsClick,
  onClick,
  mapIconPress,
  handleInfoPress,
  onCallMoreHospitalClick,
  onSlotsToggle,
  onRetry,
  testID,
  ...location
}: LRVHospitalCardProps) {
  // Held here and not in SlotPanels, so the chosen panel is remembered while a placeholder or
  // button takes the place of the times.
  const [open, setOpen] = useState<OpenPanel>('times');
  // Undefined both when the times are absent and when the list is empty; the two cases are treated
  // alike below.
  const day = timeSlots?.[0];

  // LRVLocationItem calls this as a plain function and does not mount it as a component. Being a
  // new function at each drawing therefore does not reset the panels inside it, but it also must
  // not use hooks of its own.
  const slotArea = () => {
    // Comes first, so times that are already there stay visible during a reload. A day that exists
    // but yields nothing here falls through to the next choices.
    if (day && getAppoinmentSlotStatus(day.doctorSlots).length > 0) {
      return (
        <SlotPanels
          day={day}
          hospital={hospital}
          onTimeSlotsClick={onTimeSlotsClick}
          handleInfoPress={handleInfoPress}
          open={open}
          onToggle={(panel) => {
            setOpen(panel);
            onSlotsToggle?.();
          }}
          testID={testID}
        />
      );
    }
    // Needs the date as well as the flag, since the button shows the date and hands it on. It
    // stands before the loading check, so a known next day is offered even while times are
    // loading.
    if (isLoading && nextAvailableDate) {
      return (
        <NextAvailableButton
          date={nextAvailableDate}
          onPress={() => onClick?.(nextAvailableDate, index)}
          testID={testID}
        />
      );
    }
    // Must come before the check for a missing day, or a first load would look like a failure.
    if (isSlotLoading) return <SlotsPlaceholder />;
    // No day and no load under way is taken as a failed load, which is why a retry is offered and
    // not the advice to call.
    if (!day) {
      return (
        <View style={styles.failure}>
          <LoadFailure
            what="times"
            message="We couldn’t load this hospital’s times."
            onRetry={onRetry}
          />
        </View>
      );
    }
    // Reached only with a loaded day that has no times and no next day to go to.
    return (
      <NoAvailability
        locationName={location.locationName}
        phoneNumber={hospital.PhoneNumber}
        onCall={onCallMoreHospitalClick}
        testID={testID}
      />
    );
  };

  // The banner needs both a text and an image; with one of them missing it is left out. The card
  // below is always given an onClick, so it also draws its arrow button, and the arrow and the
  // name both lead to mapIconPress.
  return (
    <View>
      {!!statusText && statusImg && (
        <View style={styles.status}>
          <Icon
            source={statusImg}
            size={20}
            tintColor={Theme.colors.text.white}
            accessibilityLabel="Status Icon"
            accessibilityHint="This is the image fo status icon"
            testID={tID(`${testID}/status/icn`)}
          />
          <TextView
            size={14}
            font={Theme.fonts.PoppinsSemiBold}
            color={Theme.colors.text.white}
            flex-s={1}
            testID={tID(`${testID}hospital/status-txt`)}
          >
            {statusText}
          </TextView>
        </View>
      )}
      <LRVLocationItem
        {...location}
        isShowRedBorder
        showTimeSlots={slotArea}
        onClick={() => mapIconPress?.(mapLink(location.mapURL ?? ''))}
        testID="locationitem"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  failure: { padding: 12 },
  status: {
    minHeight: 40,
    marginBottom: 4,
    paddingHorizontal: 16,
    paddingVertical: 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    borderRadius: 14,
    backgroundColor: Theme.colors.background.deepOrange,
  },
});
