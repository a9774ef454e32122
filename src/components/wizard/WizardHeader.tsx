import { useState } from 'react';
import { IconAssets } from '@/components/assets';
import type { HeaderTarget } from '@/components/contracts';
import { ExitModal } from '@/components/core/ExitModal';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { wizardProgress } from '@/foundation/tables/wizardProgress';
import { tID } from '@/foundation/theme/scaling';
import { leaveWizard, useHeaderAction } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/store';
import { setSelectedReasonsForVisit } from '@/store/scheduling/slice';

interface WizardHeaderProps {
  /** Of the wizard's eight. */
  step: number;
  /** Begins the buttons' ids. */
  testID: string;
  /** Ends them. */
  testIDEnd?: string;
  /** Where the left button leads, when not one screen back. */
  backTo?: string;
  closeHint?: string;
  /** Where a client lands who closes the wizard, when not where it was opened. */
  closeTo?: () => HeaderTarget;
}

/** A step's buttons and progress in the header, and the question before a guest leaves. */
export function WizardHeader({
  step,
  testID,
  testIDEnd = '',
  backTo = 'back',
  closeHint = 'Tap to close the screen',
  closeTo,
}: WizardHeaderProps) {
  const dispatch = useAppDispatch();
  const isClient = useAppSelector((state) => state.PERSIST_REDUCER.IS_AUTHORIZED);
  const screenOnClose = useAppSelector((state) => state.SCHEDULE_REDUCER.SCREEN_ON_CLOSE);
  const [isAsking, setIsAsking] = useState(false);

  // As the question says, nothing is kept: the next booking may be for another pet.
  const forgetAnswers = () => dispatch(setSelectedReasonsForVisit(null));

  useHeaderAction(
    {
      left: {
        icon: IconAssets.ic_blue_back_arrow,
        goTo: backTo,
        testId: tID(`${testID}/left${testIDEnd}`),
        label: 'Back',
        hint: 'Returns to previous step',
      },
      right: {
        icon: IconAssets.close,
        // The header asks clients itself.
        exitModal: isClient,
        goTo: () => {
          if (!isClient) return setIsAsking(true);
          forgetAnswers();
          return closeTo ? closeTo() : screenOnClose;
        },
        testId: tID(`${testID}/right${testIDEnd}`),
        label: 'Close',
        hint: closeHint,
      },
    },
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
