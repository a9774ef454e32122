/*
 * Runs the second step with the choices from `useChoices`, and writes out short names of days in
 * the question before showing it.
 */
import { CheckInStep } from '../shared/CheckInStep';
import { OptionList } from '../shared/OptionList';
import { useCheckInStep } from '../shared/useCheckInStep';
import { useChoices } from '../shared/useChoices';

/** Asks what has changed since the last visit. */
export default function Questionnaire2() {
  const { question, goOn } = useCheckInStep(2);
  const choices = useChoices(question, 'no changes');

  return (
    <CheckInStep
      step={2}
      question={question && writeOutDays(question.question)}
      isReady={choices.isReady}
      onNext={() => goOn('Questionnaire3', choices.answers)}
    >
      <OptionList {...choices} />
    </CheckInStep>
  );
}

/**
 * The keys are in lower case because each word is lowered before the lookup. Only a whole word
 * between spaces or commas matches, so "month" and "Mon." stay as they are.
 */
const DAYS = new Map([
  ['mon', 'Monday'],
  ['tue', 'Tuesday'],
  ['wed', 'Wednesday'],
  ['thu', 'Thursday'],
  ['fri', 'Friday'],
  ['sat', 'Saturday'],
  ['sun', 'Sunday'],
]);

/** "Open Mon, Wed" → "Open Monday, Wednesday" */
const writeOutDays = (text: string) =>
  text.replace(/[^ ,]+/g, (word) => DAYS.get(word.toLowerCase()) ?? word);
