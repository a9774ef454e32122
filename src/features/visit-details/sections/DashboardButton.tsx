import { LRVButton } from '@/components/core/LRVButton';

interface DashboardButtonProps {
  testID: string;
  onPress: () => void;
}

/** From a visit to the pet. */
export const DashboardButton = (props: DashboardButtonProps) => (
  <LRVButton
    type="borderedFilledOrange"
    title="View pet dashboard"
    height={48}
    accessibilityHint="Tap to navigate pet dashboard"
    {...props}
  />
);
