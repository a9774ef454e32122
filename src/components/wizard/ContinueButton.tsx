import { LRVButton } from '@/components/core/LRVButton';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';

interface ContinueButtonProps {
  title?: string;
  enabled?: boolean;
  accessibilityLabel?: string;
  accessibilityHint: string;
  onPress?: () => void;
  testID?: string;
}

/** On to the wizard's next step. */
export const ContinueButton = ({
  title = CommonTexts.CONTINUE,
  enabled = true,
  testID = 'schedule/whyareyoucomingin/next',
  ...others
}: ContinueButtonProps) => (
  <LRVButton
    {...others}
    type={enabled ? 'borderedFilledOrange' : 'disabledWithFilled'}
    title={title}
    height={48}
    disabled={!enabled}
    testID={testID}
  />
);
