import { memo, useState } from 'react';
import { Pressable, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { IconAssets } from '@/components/assets';
import { LRVButton } from '@/components/core/LRVButton';
import { DateDialog } from '@/components/inputs/DateDialog';
import { LRVTextInput } from '@/components/inputs/LRVTextInput';
import { TextView } from '@/foundation/primitives';
import { addDays, daysBetween, formatDate } from '@/foundation/rules/dates';
import { bookingDays } from '@/foundation/rules/slots';
import { AddPetTexts } from '@/foundation/tables/texts/AddPetTexts';
import { pxToPercent, tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

interface LRVDatePickerProps {
  /** A birth date later than now stands for "not chosen yet". */
  date?: Date;
  onSelect: (date: Date) => void;
  onCancel?: () => void;
  /** A field for a birth date; otherwise a line with the day of the slots. */
  type?: 'textinput';
  placeholder?: string;
  errorMessage?: string;
  showErrorImage?: boolean;
  /** At the field's end. */
  iconSrc?: ImageSourcePropType;
  fieldTestID?: string;
  isLoggedInUser?: boolean;
  testID?: string;
}

/** Shows a date and opens a dialog to choose another. */
export const LRVDatePicker = memo(function LRVDatePicker(props: LRVDatePickerProps) {
  const { date = new Date(), onSelect, onCancel, type, testID } = props;
  const [isOpen, setIsOpen] = useState(false);
  const open = () => setIsOpen(true);

  const now = new Date();
  const isBirthday = type === 'textinput';
  const isChosen = !isBirthday || date <= now;
  const bounds = isBirthday
    ? { earliest: new Date('1700-01-01'), latest: now }
    : {
        earliest: new Date(now.getFullYear(), now.getMonth(), now.getDate()),
        latest: new Date(formatDate(addDays(now, bookingDays), 'isoDay')),
      };

  return (
    <View testID={testID}>
      {isBirthday ? (
        <BirthdayField {...props} text={isChosen ? formatDate(date, 'plainDay') : ''} open={open} />
      ) : (
        <SlotDate date={date} isLoggedInUser={props.isLoggedInUser} open={open} />
      )}
      {isOpen && (
        <DateDialog
          date={isChosen ? date : now}
          {...bounds}
          onConfirm={(chosen) => {
            setIsOpen(false);
            onSelect(chosen);
          }}
          onCancel={() => {
            setIsOpen(false);
            onCancel?.();
          }}
        />
      )}
    </View>
  );
}, areEqual);

/** The day of the slots is drawn anew for another day only. */
function areEqual(last: LRVDatePickerProps, next: LRVDatePickerProps) {
  return (
    next.type !== 'textinput' && formatDate(last.date, 'isoDay') === formatDate(next.date, 'isoDay')
  );
}

interface BirthdayFieldProps extends LRVDatePickerProps {
  text: string;
  open: () => void;
}

/** The field is there to be read; the button over it opens the dialog. */
const BirthdayField = ({
  text,
  placeholder = AddPetTexts.ENTER_PET_BIRTHDAY,
  errorMessage,
  showErrorImage,
  iconSrc,
  fieldTestID = 'Calendar/TextInput/DobInput',
  open,
}: BirthdayFieldProps) => (
  <View testID={tID('calendar-input')}>
    <LRVTextInput
      editable={false}
      value={text}
      onChangetext={open}
      placeholder={placeholder}
      placeholderTextColor={Theme.colors.text.placeholderTextGray}
      font-size={15}
      errorMessage={errorMessage}
      showErrorImage={showErrorImage}
      isSuffix={iconSrc !== undefined}
      iconSrc={iconSrc}
      testID={tID(fieldTestID)}
    />
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Open calendar"
      accessibilityHint="Tap here to open the calendar"
      testID={tID('calendar-btn')}
      style={styles.cover}
      onPress={open}
    />
  </View>
);

interface SlotDateProps {
  date: Date;
  isLoggedInUser?: boolean;
  open: () => void;
}

function SlotDate({ date, isLoggedInUser, open }: SlotDateProps) {
  const weekday = formatDate(date, isLoggedInUser ? 'weekday' : 'shortWeekday');
  const isToday = daysBetween(new Date(), date) === 0;
  return (
    <View style={styles.line}>
      <TextView
        size={15}
        font={Theme.fonts.PoppinsMedium}
        color={Theme.colors.text.secondary}
        flex-s={1}
        testID={tID('SlotAvailability/LRVDatepicker/date-txt')}
      >
        {`${isToday ? 'Today' : weekday}, ${formatDate(date, 'shortDay')}`}
      </TextView>
      <View style={styles.button}>
        <LRVButton
          type="noBorderOrange"
          title="See calendar"
          iconSrc={IconAssets.calendar}
          iconPosition="left"
          testID={tID('SlotAvailability/LRVDatepicker/SeeCalendar/btn')}
          onPress={open}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { position: 'absolute', top: 0, left: 0, right: 0, height: pxToPercent(55) },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  button: { width: '40%' },
});
