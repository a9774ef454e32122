import { LRVButton } from '@/components/core/LRVButton';

interface DashboardButtonProps {
  testID: string;
  onPress: () => void;
}

/** Leads from a visit to the page of its pet. */
export const DashboardButton = (props: DashboardButtonProps) => (
  <LRVButton
    type="borderedFilledOrange"
    title="View pet dashboard"
    height={48}
    accessibilityHint="Tap to navigate pet dashboard"
    {...props}
  />
);
