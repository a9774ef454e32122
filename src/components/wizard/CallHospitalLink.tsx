import { openDialPad } from '@/foundation/device/contact';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { goTo } from '@/navigation';
import { useAppSelector } from '@/store';
import { LinkRow } from './LinkRow';

interface CallHospitalLinkProps {
  preferredText?: string;
  lastVisitedText?: string;
  testID: string;
}

/** Calls the hospital that a client knows; guests look for one first. */
export function CallHospitalLink({
  preferredText = CommonTexts.CALL_YOUR_PREFERED_HOSPITAL,
  lastVisitedText = CommonTexts.CALL_YOUR_LAST_VISITED_HOSPITAL,
  testID,
}: CallHospitalLinkProps) {
  const isClient = useAppSelector((state) => state.PERSIST_REDUCER.IS_AUTHORIZED);
  const preferred = useAppSelector((state) => state.HOME_REDUCER.PreferredHospital?.PhoneNumber);
  const lastVisited = useAppSelector((state) => state.HOME_REDUCER.LastVistedHospital?.PhoneNumber);

  if (!isClient) {
    return (
      <LinkRow
        text={CommonTexts.CALL_TEXT}
        onPress={() => goTo('FindNearByLocation', { navigateTo: 'WhatsGoingOn' })}
        testID={testID}
      />
    );
  }
  return (
    <LinkRow
      text={preferred ? preferredText : lastVisitedText}
      onPress={() => openDialPad(preferred || lastVisited || '')}
      testID={testID}
    />
  );
}
