import { useState } from 'react';
import type { HeaderTarget } from '@/components/contracts';
import { ExitModal } from '@/components/overlays/ExitModal';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { wizardProgress } from '@/foundation/tables/wizardProgress';
import { leaveWizard, useHeaderAction } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/store';
import { setSelectedReasonsForVisit } from '@/store/scheduling/slice';
import { stepButtons, type StepButtons } from './stepButtons';

interface WizardHeaderProps extends Omit<StepButtons, 'closeTo' | 'exitModal'> {
  /** Of the wizard's eight. */
  step: number;
  /** Where a client lands who closes the wizard, when not where it was opened. */
  closeTo?: () => HeaderTarget;
}

/** A step's buttons and progress in the header, and the question before a guest leaves. */
export function WizardHeader({ step, closeTo, ...buttons }: WizardHeaderProps) {
  const dispatch = useAppDispatch();
  const isClient = useAppSelector((state) => state.PERSIST_REDUCER.IS_AUTHORIZED);
  const screenOnClose = useAppSelector((state) => state.SCHEDULE_REDUCER.SCREEN_ON_CLOSE);
  const [isAsking, setIsAsking] = useState(false);

  // As the question says, nothing is kept: the next booking may be for another pet.
  const forgetAnswers = () => dispatch(setSelectedReasonsForVisit(null));

  useHeaderAction(
    stepButtons({
      ...buttons,
      // The header asks clients itself.
      exitModal: isClient,
      closeTo: () => {
        if (!isClient) return setIsAsking(true);
        forgetAnswers();
        return closeTo ? closeTo() : screenOnClose;
      },
    }),
    wizardProgress(step),
  );

  const leave = () => {
    setIsAsking(false);
    setTimeout(() => {
      forgetAnswers();
      leaveWizard('Login', { referer: '' });
    }, SHEET_IS_GONE);
  };

  return (
    <ExitModal
      status={isAsking}
      title={CommonTexts.EXITTITLE}
      description={CommonTexts.EXITDECS}
      onClose={() => setIsAsking(false)}
      onClickable={leave}
    />
  );
}

const SHEET_IS_GONE = 500;
