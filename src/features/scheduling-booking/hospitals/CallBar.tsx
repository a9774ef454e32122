import type { ComponentProps } from 'react';
import { IconAssets } from '@/components/assets';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { openDialPad } from '@/foundation/device/contact';
import type { HospitalRecord } from '@/store/hospitals/types';
import { ActionBar } from './ActionBar';

interface CallBarProps extends Pick<
  ComponentProps<typeof ActionBar>,
  'accessibilityLabel' | 'look' | 'title'
> {
  phoneNumber: HospitalRecord['PhoneNumber'];
}

/** Calls the hospital whose details are open. */
export const CallBar = ({ phoneNumber, ...bar }: CallBarProps) => (
  <ActionBar
    {...bar}
    icon={IconAssets.call_icon_noBackground}
    accessibilityHint="Tap to call the hospital"
    iconHint="Tap to call hospital"
    iconTestID="hospitalDetails/callIcon"
    onPress={() => {
      fireAnalyticEvent('Location_Details_Call');
      openDialPad(phoneNumber ?? '');
    }}
  />
);
