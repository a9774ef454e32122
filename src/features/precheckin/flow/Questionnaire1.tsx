import { CheckInStep } from './CheckInStep';
import { OptionList } from './OptionList';
import { useCheckInStep } from './useCheckInStep';
import { useChoices } from './useChoices';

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
