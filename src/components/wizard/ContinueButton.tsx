import { LRVButton } from '@/components/core/LRVButton';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';

interface ContinueButtonProps {
  enabled?: boolean;
  accessibilityLabel?: string;
  accessibilityHint: string;
  onPress: () => void;
  testID?: string;
}

/** On to the wizard's next step. */
export const ContinueButton = ({
  enabled = true,
  testID = 'schedule/whyareyoucomingin/next',
  ...others
}: ContinueButtonProps) => (
  <LRVButton
    {...others}
    type={enabled ? 'borderedFilledOrange' : 'disabledWithFilled'}
    title={CommonTexts.CONTINUE}
    height={48}
    disabled={!enabled}
    testID={testID}
  />
);
