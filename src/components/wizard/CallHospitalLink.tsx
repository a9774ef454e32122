import type { ComponentProps } from 'react';
import { IconAssets } from '@/components/assets';
import { openDialPad } from '@/foundation/device/contact';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { tID } from '@/foundation/theme/scaling';
import { goTo, type RouteName } from '@/navigation';
import { useAppSelector } from '@/store';
import { LinkRow } from './LinkRow';

interface CallHospitalLinkProps extends Pick<
  ComponentProps<typeof LinkRow>,
  'accessibilityHint' | 'accessibilityLabel' | 'testID'
> {
  preferredText?: string;
  lastVisitedText?: string;
  /** Of a dialler, which stands in the arrow's place and only where a number is dialled. */
  diallerTestID?: string;
  /** Where guests return to with a hospital. */
  navigateTo?: RouteName;
}

/** Calls the hospital that a client knows; guests look for one first. */
export function CallHospitalLink({
  preferredText = CommonTexts.CALL_YOUR_PREFERED_HOSPITAL,
  lastVisitedText = CommonTexts.CALL_YOUR_LAST_VISITED_HOSPITAL,
  diallerTestID,
  navigateTo = 'WhatsGoingOn',
  ...link
}: CallHospitalLinkProps) {
  const isClient = useAppSelector((state) => state.PERSIST_REDUCER.IS_AUTHORIZED);
  const preferred = useAppSelector((state) => state.HOME_REDUCER.PreferredHospital?.PhoneNumber);
  const lastVisited = useAppSelector((state) => state.HOME_REDUCER.LastVistedHospital?.PhoneNumber);

  if (!isClient) {
    return (
      <LinkRow
        {...link}
        role={diallerTestID ? 'button' : 'link'}
        text={CommonTexts.CALL_TEXT}
        onPress={() => goTo('FindNearByLocation', { navigateTo })}
      />
    );
  }
  return (
    <LinkRow
      {...link}
      {...(diallerTestID && { arrow: IconAssets.ic_dialor, arrowTestID: tID(diallerTestID) })}
      text={preferred ? preferredText : lastVisitedText}
      onPress={() => openDialPad(preferred || lastVisited || '')}
    />
  );
}
