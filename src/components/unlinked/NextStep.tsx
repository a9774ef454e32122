/*
 * Puts the step dots above a continue button. It holds no state, so the parent moves the step on
 * in `onPress`.
 */
import { ContinueButton } from '@/components/wizard/ContinueButton';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { tID } from '@/foundation/theme/scaling';
import { LRVDotController } from './LRVDotController';

interface NextStepProps {
  /** The current step, and how many there are. */
  step: [active: number, length: number];
  title?: string;
  /**
   * Also picks the button's accessibility hint.
   */
  enabled: boolean;
  /**
   * Reaches `ContinueButton` through the rest props, as `onPress` does. A prop added here goes
   * there too unless it is taken out first.
   */
  isWaiting?: boolean;
  onPress?: () => void;
  testID: string;
}

/** The steps as dots, and the way on. */
export const NextStep = ({
  step: [active, length],
  title = CommonTexts.NEXT,
  enabled,
  testID,
  ...button
}: NextStepProps) => (
  <>
    <LRVDotController length={length} active={active} />
    <ContinueButton
      {...button}
      title={title}
      enabled={enabled}
      accessibilityHint={enabled ? 'Proceed to next step' : 'disabled'}
      testID={tID(testID)}
    />
  </>
);
