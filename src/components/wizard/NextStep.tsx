/*
 * Puts the progress dots above a ContinueButton titled "next", and passes the outcome of the
 * page's form on to it.
 */
import { LRVDotController } from '@/components/core/LRVDotController';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { tID } from '@/foundation/theme/scaling';
import { ContinueButton } from './ContinueButton';

interface NextStepProps {
  /** Which of how many. */
  step: [active: number, length: number];
  /**
   * Decides both whether the button can be pressed and which hint is read out, so the two can't
   * disagree.
   */
  enabled: boolean;
  onPress?: () => void;
  testID: string;
}

/** The steps as dots, and the way on. */
export const NextStep = ({ step: [active, length], enabled, onPress, testID }: NextStepProps) => (
  <>
    <LRVDotController length={length} active={active} />
    <ContinueButton
      title={CommonTexts.NEXT}
      enabled={enabled}
      accessibilityHint={enabled ? 'Proceed to next step' : 'disabled'}
      testID={tID(testID)}
      onPress={onPress}
    />
  </>
);
