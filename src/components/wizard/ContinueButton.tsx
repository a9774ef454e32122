import { LRVButton } from '@/components/core/LRVButton';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';

interface ContinueButtonProps {
  title?: string;
  /** The form is valid. */
  enabled?: boolean;
  /** Sending: see `LRVButton`. */
  isWaiting?: boolean;
  /** A spinner turns, and nothing can be pressed. */
  showLoader?: boolean;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  onPress?: () => void;
  testID?: string;
}

/** On to the next step, once the form on the page is valid. */
export const ContinueButton = ({
  title = CommonTexts.CONTINUE,
  enabled = true,
  showLoader,
  testID = 'schedule/whyareyoucomingin/next',
  ...others
}: ContinueButtonProps) => (
  <LRVButton
    {...others}
    type={enabled ? 'borderedFilledOrange' : 'disabledWithFilled'}
    title={title}
    height={48}
    disabled={!enabled || showLoader}
    showLoader={showLoader}
    testID={testID}
  />
);
