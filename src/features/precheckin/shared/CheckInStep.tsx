import { useEffect, type ReactNode } from 'react';
import { Title } from '@/components/core/Title';
import { ContinueButton } from '@/components/wizard/ContinueButton';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { PrecheckinTexts } from '@/foundation/tables/texts/PrecheckinTexts';
import { tID } from '@/foundation/theme/scaling';
import { useTrace } from '@/platform/performance';
import type { PrecheckinAnswers } from '@/store/appointments/checkinTypes';
import { CheckInPage } from './CheckInPage';
import { ProgressCircles } from './ProgressCircles';

interface CheckInStepProps {
  /** Which question, from 1. */
  step: keyof PrecheckinAnswers;
  question?: string;
  /** The controls with which the client answers. */
  children: ReactNode;
  /** The words of the button. */
  title?: string;
  /** The question may be left. */
  isReady?: boolean;
  isSaving?: boolean;
  onNext: () => void;
}

/** A question of the check-in: how far the client is, what is asked, the answer, and the way on. */
export function CheckInStep({
  step,
  question,
  children,
  title = PrecheckinTexts.NEXT,
  isReady,
  isSaving,
  onNext,
}: CheckInStepProps) {
  const testIDs = step === 4 ? contactTestIDs : testIDsOf(step);
  useTrace(`Questionnaire${step}`);
  useEffect(() => void fireAnalyticEvent(`Pre_check_Questions_Q${step}`), [step]);

  return (
    <CheckInPage
      isBegun={step > 1 || isReady}
      backTestID={step > 1 ? 'questionnaire/header/back' : undefined}
      isSaving={isSaving}
      testID={tID(testIDs.list)}
      foot={
        <ContinueButton
          title={title}
          enabled={isReady}
          isWaiting={isSaving}
          accessibilityHint={isReady === false ? 'disabled' : 'Proceed to next step'}
          testID={tID(testIDs.next)}
          onPress={onNext}
        />
      }
    >
      <ProgressCircles step={step} />
      <Title testID={tID(testIDs.question)}>{question}</Title>
      {children}
    </CheckInPage>
  );
}

const testIDsOf = (step: number) => ({
  question: `questionnaire${step}/question_view`,
  list: `precheckin/step/${step}/questions/scroll-view`,
  next: `questionnaire${step}/next_button_view`,
});

/** The fourth question has test ids of its own. */
const contactTestIDs = {
  question: 'precheckin/step/4/scroll-view',
  list: 'questionnaire4/questions/scroll-view',
  next: 'questionnaire4/nextButton',
};
