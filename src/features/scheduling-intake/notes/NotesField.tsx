import { useRef } from 'react';
import { Pressable, StyleSheet, View, type TextInput } from 'react-native';
import { LRVTextInput } from '@/components/inputs/LRVTextInput';
import { TextView } from '@/foundation/primitives';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { useAppDispatch, useAppSelector } from '@/store';
import { setSelectedReasonsForVisit } from '@/store/scheduling/slice';

const { secondary, txtGray } = Theme.colors.text;

interface NotesFieldProps {
  maxLength: number;
  height?: number;
  /** A line below the heading. */
  hasRule?: boolean;
  testID: string;
}

/** What the owner has to say to the vet. */
export function NotesField({ maxLength, height = 166, hasRule, testID }: NotesFieldProps) {
  const dispatch = useAppDispatch();
  const reason = useAppSelector((state) => state.SCHEDULE_REDUCER.REASONS.SELECTED_REASON);
  const field = useRef<TextInput>(null);

  // Stored with every letter: neither going back nor the review's own field can lose or overwrite it.
  const setNotes = (notes: string) => dispatch(setSelectedReasonsForVisit({ ...reason, notes }));

  return (
    <>
      <View style={[styles.label, hasRule && styles.rule]}>
        <TextView
          size={15}
          font={Theme.fonts.PoppinsSemiBold}
          color={secondary}
          testID={tID('schedule/whatsgoingOn/screen/notes-title-txt')}
        >
          {CommonTexts.NOTES_FOR_THE_VEST}
        </TextView>
        <TextView
          size={13}
          color={txtGray}
          testID={tID('schedule/whatsgoingOn/screen/notes-optoonal-txt')}
        >
          {CommonTexts.OPTIONAL}
        </TextView>
      </View>
      <Pressable
        role="none"
        // An iPhone would read the frame in place of the field and what is in it.
        accessible={false}
        tabIndex={-1}
        accessibilityLabel="Edit field"
        accessibilityHint={CommonTexts.VET_PLACEHOLDER}
        testID={`${testID}/button`}
        onPress={() => field.current?.focus()}
      >
        <LRVTextInput
          inputRef={field}
          value={reason?.notes}
          onChangetext={setNotes}
          placeholder={CommonTexts.VET_PLACEHOLDER}
          isTextArea
          applyInputBorder
          inputFieldHeight={height}
          maxLength={maxLength}
          returnKeyType="done"
          textAlignVertical="top"
          font-size={15}
          border-radius={8}
          accessibilityLbl="Edit field"
          testID={testID}
        />
      </Pressable>
    </>
  );
}

const styles = StyleSheet.create({
  label: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'baseline' },
  rule: {
    paddingBottom: 8,
    borderBottomWidth: 1,
    borderColor: Theme.colors.common.horizontalGray,
  },
});
