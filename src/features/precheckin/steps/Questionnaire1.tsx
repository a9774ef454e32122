/*
 * Runs the first step of the check-in: `useChoices` supplies the state and handlers that
 * `OptionList` draws from, tells the step whether it is ready, and yields the answers handed on to
 * the second step.
 */
import { CheckInStep } from '../shared/CheckInStep';
import { OptionList } from '../shared/OptionList';
import { useCheckInStep } from '../shared/useCheckInStep';
import { useChoices } from '../shared/useChoices';

/** Asks what worries the client. */
export default function Questionnaire1() {
  const { question, goOn } = useCheckInStep(1);
  const choices = useChoices(question, 'no concerns');

  return (
    <CheckInStep
      step={1}
      question={question?.question}
      isReady={choices.isReady}
      onNext={() => goOn('Questionnaire2', choices.answers)}
    >
      <OptionList {...choices} />
    </CheckInStep>
  );
}
