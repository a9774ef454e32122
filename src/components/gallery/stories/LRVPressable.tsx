/*
 * Shows LRVPressable as a pair of time slots, then as plain buttons in four variants, with an icon
 * and with a loader.
 */
import { View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { LRVPressable } from '@/components/inputs/LRVPressable';

/**
 * The const assertion keeps the literal names; as a plain string array the entries wouldn't fit a
 * type prop that takes only certain names.
 */
const variants = [
  'borderedBlueSlotsSelectedLight',
  'borderedBlueSlotsSelected',
  'noBorderedBlueSlotsSelectedLight',
  'noBorderedBlueSlotsSelected',
] as const;

/**
 * The time is also the React key, so no time may appear twice in this list.
 */
export const TimeSlots = () => (
  <View style={{ flexDirection: 'row', gap: 10 }}>
    {['9:00 a.m.', '12:30 p.m.'].map((time) => (
      <LRVPressable
        key={time}
        type="borderedBlueSlotsSelectedLight"
        textType="timeSlotTypeTextSelectedLight"
        title={time}
        slotTypeText="Drop-off"
        isSlotType
        height={46}
      />
    ))}
  </View>
);

/**
 * The busy button sets disabled along with showLoader, as two separate props.
 */
export const Plain = () => (
  <View style={{ gap: 10 }}>
    {variants.map((type) => (
      <LRVPressable key={type} type={type} title="Next day" height={44} />
    ))}
    <LRVPressable
      title="With an icon"
      height={44}
      iconSrc={IconAssets.ic_calendar}
      iconPosition="left"
      iconSize="small"
      paddingLeft={4}
    />
    <LRVPressable title="Busy" showLoader disabled />
  </View>
);
