import { ImageAssets } from '@/components/assets';
import { LRVIcons } from '@/components/core/LRVIcons';

interface PlanBadgeProps {
  petName: string;
  /** The access plan in place of the wellness plan. */
  isAccess?: boolean;
  size: number;
  testID?: string;
}

/** Says that a pet has a plan. */
export const PlanBadge = ({ petName, isAccess, size, testID }: PlanBadgeProps) => (
  <LRVIcons
    iconName={isAccess ? ImageAssets.access_plan_small_img : ImageAssets.vwp_img}
    w={size}
    h={size}
    testID={testID}
    accessibilityLabel={`${petName} ${isAccess ? 'Access plan' : 'VWP'} Badge Icon`}
    accessibilityHint={`This is the ${isAccess ? 'access plan' : 'VWP'} Badge Icon of the ${petName}`}
  />
);
