/*
 * Runs the sixth step, which either goes on to the acknowledgement or saves the check-in,
 * depending on the type of the appointment.
 */
import { PrecheckinTexts } from '@/foundation/tables/texts/PrecheckinTexts';
import { CheckInStep } from '../shared/CheckInStep';
import { OptionList } from '../shared/OptionList';
import { useCheckInSave } from '../shared/useCheckInSave';
import { useCheckInStep } from '../shared/useCheckInStep';
import { useChoices } from '../shared/useChoices';

/** Asks what else the client would like. Before a surgery there is more to read, else this is the end. */
export default function Questionnaire6() {
  const { question, appointment, answersWith, goOn } = useCheckInStep(6);
  const choices = useChoices(question);
  const [isSaving, save] = useCheckInSave(appointment);

  // Ignores case, so "Dental Surgery" counts. A missing appointment or description counts as no
  // surgery.
  const isSurgery = !!appointment?.appointmentTypeDescription?.toLowerCase().includes('surgery');
  // An empty choice goes on as undefined, not as an empty list.
  const answers = choices.answers.length > 0 ? choices.answers : undefined;

  // Used only when there is no surgery, hence no consent to one.
  const submit = () =>
    save({
      answers: answersWith(answers),
      hasSurgeryAcknowledgementConsented: false,
      visibilityTime: 2000,
    });

  return (
    <CheckInStep
      step={6}
      question={question?.question}
      title={isSurgery ? PrecheckinTexts.NEXT : 'Submit'}
      isSaving={isSaving}
      onNext={isSurgery ? () => goOn('Acknowledgement', answers) : submit}
    >
      <OptionList {...choices} />
    </CheckInStep>
  );
}
