/*
 * Shows one question of a saved check-in with its answer below. The ID of the question picks the
 * layout: typed text, contacts, preventive care or the selected options. Missing answers become an
 * empty list, so that each layout deals with that case in its own way.
 */
import { StyleSheet, View } from 'react-native';
import { TextView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { PrecheckinQuestion, SummaryAnswer } from '@/store/appointments/checkinTypes';
import { AnswerView4 } from './AnswerView4';
import { NoSelectionView } from './NoSelectionView';
import { SavedCare } from './SavedCare';

/** A question of a saved check-in, and what the client has answered. */
export const QuestionAswerView = ({
  questionID,
  question,
  data,
}: PrecheckinQuestion<SummaryAnswer>) => (
  <View style={styles.question}>
    <TextView
      size={15}
      font={Theme.fonts.PoppinsSemiBold}
      color={Theme.colors.text.secondary}
      testID={tID('summary_question')}
    >
      {question}
    </TextView>
    <Answers questionID={String(questionID)} answers={data?.datatype?.answers ?? []} />
  </View>
);

function Answers({ questionID, answers }: { questionID: string; answers: SummaryAnswer[] }) {
  switch (questionID) {
    case '3': {
      // Only the first answer counts here. No answer at all and an empty text both end in "No
      // answer".
      const text = answers[0]?.clientTypedText;
      return text ? <TypedAnswer text={text} /> : <NoSelectionView text="No answer" />;
    }
    case '4':
      return answers.map((contact, index) => <AnswerView4 key={index} {...contact} />);
    case '5':
      // Copies the list first, because `sort` works in place and would reorder the caller's data.
      // The other cases sort what `filter` returns, which is a new array already.
      return <SavedCare items={[...answers].sort(byOrder)} />;
    case '6': {
      const chosen = answers.filter(({ isSelected }) => isSelected).sort(byOrder);
      return chosen.length ? <Options chosen={chosen} /> : <NoSelectionView text="None selected" />;
    }
    default:
      return <Options chosen={answers.filter(({ isSelected }) => isSelected).sort(byText)} />;
  }
}

/**
 * Ascending; an answer without a `sortOrder` counts as 0.
 */
const byOrder = (one: SummaryAnswer, other: SummaryAnswer) =>
  (one.sortOrder ?? 0) - (other.sortOrder ?? 0);

function byText({ answer: one = '' }: SummaryAnswer, { answer: other = '' }: SummaryAnswer) {
  // Compares by character code, so capitals come before small letters. For "Zebras" against
  // "apples" this gives 0 - 1 = -1, which puts "Zebras" first; equal texts give 0.
  return Number(one > other) - Number(one < other);
}

const Options = ({ chosen }: { chosen: SummaryAnswer[] }) =>
  chosen.map(({ id, answer, clientTypedText }) => (
    <View key={id}>
      <TextView size={15} color={Theme.colors.text.newBlue} testID={tID('summary_answer')}>
        {answer}
      </TextView>
      {!!clientTypedText && <TypedAnswer text={clientTypedText} />}
    </View>
  ));

/** What the client has written, in a bubble. */
const TypedAnswer = ({ text }: { text: string }) => (
  <View style={styles.bubble}>
    <View testID="summary/quest-traingle" style={styles.tip} />
    <TextView size={14} color={Theme.colors.text.secondary} testID={tID('summary_textview')}>
      {text}
    </TextView>
  </View>
);

/**
 * Shared by the bubble and its tip. The tip is a square turned by 45 degrees that stands out over
 * the bubble's upper edge, and it looks like a part of the bubble only while both have the same
 * colour.
 */
const ground = Theme.colors.background.primary;

const styles = StyleSheet.create({
  question: { gap: 8 },
  bubble: { marginTop: 8, padding: 12, borderRadius: 10, backgroundColor: ground },
  tip: {
    position: 'absolute',
    top: -5,
    left: 18,
    width: 12,
    height: 12,
    transform: [{ rotate: '45deg' }],
    backgroundColor: ground,
  },
});
