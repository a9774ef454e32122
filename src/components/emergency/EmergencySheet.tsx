/*
 * Puts EmergencyMedical into a bottom sheet and gives its choices their targets: a hospital's
 * page, the phone's settings or the hospital finder. The host owns `visible`, so each choice first
 * calls `onClose` and then goes on. What the finder is told depends on the host, through a table
 * that also defines which hosts are allowed: a new one needs an entry there.
 */
import { openHospital } from '@/components/hospitals/openHospital';
import { LRVBottomSheet } from '@/components/overlays/LRVBottomSheet';
import { openPhoneSetting } from '@/foundation/device/locationPermission';
import { HomeTexts } from '@/foundation/tables/texts/HomeTexts';
import { goTo, type RouteParams } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/store';
import { setScreenForAddNewPetClose } from '@/store/scheduling/slice';
import { EmergencyMedical } from './EmergencyMedical';

interface EmergencySheetProps {
  visible: boolean;
  onClose: () => void;
  /** The screen that the sheet lies over. */
  host: keyof typeof finderParams;
}

/** Help for a pet that can't wait. */
export function EmergencySheet({ visible, onClose, host }: EmergencySheetProps) {
  const dispatch = useAppDispatch();
  // Both are needed: with the location off the card stands in place of the list, whatever an
  // earlier search has left in the store.
  const isListScrollable = useAppSelector(
    ({ PERSIST_REDUCER, SCHEDULE_REDUCER }) =>
      PERSIST_REDUCER.IS_LOCATION_ENABLED && SCHEDULE_REDUCER.NEAREST_HOSPITALS.length > 0,
  );

  return (
    <LRVBottomSheet
      visible={visible}
      backDrop={onClose}
      isShowHomeIndicator
      // A swipe scrolls the hospitals.
      onSwipeDownStatus={isListScrollable}
      openDropSheetCallout={HomeTexts.IS_THIS_EMERGENCY}
      closeBtnAccessibilityLabel="Close button"
      closeBtnAccessibilityHint="Closes the emergency Dropsheet."
    >
      <EmergencyMedical
        locationListViewItemOnClick={(hospital) => {
          onClose();
          openHospital(hospital);
        }}
        onEnableLocation={() => {
          onClose();
          openPhoneSetting();
        }}
        locationsNearYouOnClick={() => {
          onClose();
          // Set before the finder opens; coming from WhyAreYouComingIn, the value in the store
          // stays as it is.
          if (host !== 'WhyAreYouComingIn') dispatch(setScreenForAddNewPetClose('Home'));
          goTo('FindNearByLocation', finderParams[host]);
        }}
      />
    </LRVBottomSheet>
  );
}

/** What the hospital finder is told by each screen; the chat's first page counts as home. */
const finderParams = {
  HaveWeMet: { referer: 'loggedInUser', navigateTo: 'Home' },
  WhyAreYouComingIn: { referer: 'loggedInUser', navigateTo: 'WhyAreyouComingIn' },
  Home: { referer: 'loggedInUser', navigateTo: 'Home', from: 'Home' },
} satisfies Record<string, RouteParams['FindNearByLocation']>;
