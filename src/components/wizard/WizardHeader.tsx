import type { HeaderTarget } from '@/components/contracts';
import { useSheet } from '@/components/overlays/useSheet';
import { wizardProgress, type WizardStep } from '@/foundation/tables/wizardProgress';
import { leaveTo, useHeaderAction } from '@/navigation';
import { useAppSelector } from '@/store';
import { ExitQuestion } from './ExitQuestion';
import { stepButtons, type StepButtons } from './stepButtons';

interface WizardHeaderProps extends Omit<StepButtons, 'closeTo' | 'exitModal'> {
  step: WizardStep;
  /** Where a client lands who closes the wizard, when not where it was opened. */
  closeTo?: () => HeaderTarget;
}

/** A step's buttons and progress in the header, and the question before a guest leaves. */
export function WizardHeader({ step, closeTo, ...buttons }: WizardHeaderProps) {
  const isClient = useAppSelector((state) => state.PERSIST_REDUCER.IS_AUTHORIZED);
  const screenName = useAppSelector((state) => state.SCHEDULE_REDUCER.SCREEN_ON_CLOSE);
  const params = useAppSelector((state) => state.SCHEDULE_REDUCER.PARAMS_ON_CLOSE);
  const { sheet, openSheet, closeSheet, afterSheet } = useSheet<'exit'>();

  useHeaderAction(
    stepButtons({
      ...buttons,
      // The header asks clients itself.
      exitModal: isClient,
      closeTo: () => {
        if (!isClient) return openSheet('exit');
        return closeTo ? closeTo() : { screenName, params };
      },
    }),
    wizardProgress(step),
  );

  const leave = () => {
    closeSheet();
    afterSheet(() => leaveTo('Login', { referer: '' }));
  };

  return <ExitQuestion status={sheet === 'exit'} onClose={closeSheet} onClickable={leave} />;
}
