import { IconAssets } from '@/components/assets';
import type { HeaderAction, HeaderButton } from '@/components/contracts';
import { tID } from '@/foundation/theme/scaling';

export interface StepButtons {
  /** Begins the buttons' ids. */
  testID: string;
  /** Ends the buttons' ids. */
  testIDEnd?: string;
  /** Where the left button leads, when not one screen back. */
  backTo?: HeaderButton['goTo'];
  /** Where the right button leads; without it there is none. */
  closeTo?: HeaderButton['goTo'];
  closeHint?: string;
  /** Ask before closing. */
  exitModal?: boolean;
}

/** The buttons in the header of a wizard's step: back, and out of the wizard. */
export const stepButtons = ({
  testID,
  testIDEnd = '',
  backTo = 'back',
  closeTo,
  closeHint = 'Tap to close the screen',
  exitModal,
}: StepButtons): HeaderAction => ({
  left: {
    icon: IconAssets.ic_blue_back_arrow,
    goTo: backTo,
    testId: tID(`${testID}/left${testIDEnd}`),
    label: 'Back',
    hint: 'Returns to previous step',
  },
  right: closeTo
    ? {
        icon: IconAssets.close,
        goTo: closeTo,
        exitModal,
        testId: tID(`${testID}/right${testIDEnd}`),
        label: 'Close',
        hint: closeHint,
      }
    : undefined,
});
