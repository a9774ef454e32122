/*
 * Draws one visit with its picture, headline, steps and links, and lets the owner answer once the
 * pet is ready. The answer goes out as an update, followed by a request for the new status, and
 * `end` finishes the sending. Nothing here navigates: a closed status is left in the store for the
 * page to act on. The visit shown comes in as a prop, and the store is read directly only after
 * the update has come through.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets, ImageAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { LRVButton } from '@/components/core/LRVButton';
import { Title } from '@/components/core/Title';
import { useSendInPassing } from '@/components/core/useSend';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { openDirections } from '@/foundation/device/openDirections';
import { ImageView, TextView, TouchableView } from '@/foundation/primitives';
import { formatPhoneNumber } from '@/foundation/rules/phone';
import { VisitTrackerTexts } from '@/foundation/tables/texts/VisitTrackerTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { openLink } from '@/platform/links';
import { store, useAppDispatch } from '@/store';
import {
  initGetVisitManagementStatus,
  initUpdateVisitManagement,
} from '@/store/appointments/requests';
import type { VisitManagementStatus } from '@/store/appointments/types';
import { setGetManagementVisitHome } from '@/store/home/slice';
import { VisitSteps } from './VisitSteps';

/**
 * Codes of `visualManagementStatusCode`. The same value for a closed visit is written down in the
 * page, and the two must agree, or the page won't leave after "Got it".
 */
const IN_CARE = 1;
const READY = 2;
const CLOSED = 4;

interface VisitStatusProps {
  visit: VisitManagementStatus;
  /**
   * Called when the owner's answer didn't get through or brought no status back.
   */
  onFailed: () => void;
}

/** How far one pet's visit is, and what its owner does next. */
export function VisitStatus({ visit, onFailed }: VisitStatusProps) {
  const { petName, hospitalPhoneNumber: phone, googleMapUrl } = visit;
  // Only code 1 counts as in care; every other code gets the pickup texts. Code 2 also enables the
  // button, so with code 3, say, the page would read "ready for pickup" above a disabled "Got it".
  const isInCare = visit.visualManagementStatusCode === IN_CARE;
  const isReady = visit.visualManagementStatusCode === READY;

  // Sent once per mount, for the state in which the visit was first shown. If the same visit goes
  // from 1 to 2 later, this event isn't repeated; the effect below reports that change.
  useEffect(() => {
    fireAnalyticEvent(
      isInCare ? 'Gettingcare_appointment_status_screen' : 'Pickup_appointment_status_screen',
    );
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);
  // Also fires on mounting if the visit is ready by then, so a page opened with code 2 sends both
  // events.
  useEffect(() => {
    if (isReady) fireAnalyticEvent('Pickup_notification');
  }, [isReady]);

  // In care there is neither a button nor a way to the hospital, but the call link is there in
  // both states, provided the visit has a phone number.
  return (
    <>
      <ImageView
        source={isInCare ? ImageAssets.female_veterinarian : ImageAssets.materian_screen}
        resizeMode="contain"
        accessible={false}
        testID={tID('AptTrackProgress/male-vaterian')}
        style={styles.picture}
      />
      <Title align="center" testID={tID('AptTrackProgress/ready-for-pickup-txt')}>
        {`${petName} is ${isInCare ? 'getting care' : 'ready for pickup'}`}
      </Title>
      <VisitSteps isInCare={isInCare} />
      {!isInCare && <GotIt visit={visit} isReady={isReady} onFailed={onFailed} />}
      <View style={styles.links}>
        {!isInCare && googleMapUrl && (
          <TouchableView
            accessibilityRole="button"
            accessibilityLabel="direction"
            accessibilityHint="Tap here to get direction"
            testID={tID('AptTrackProgressWithCTA/direction')}
            style={styles.link}
            onPress={() => openDirections(googleMapUrl)}
          >
            <LinkText testID="AptTrackProgressdirection-txt">
              {VisitTrackerTexts.GET_DIRECTION}
            </LinkText>
          </TouchableView>
        )}
        {phone && (
          <TouchableView
            accessibilityRole="button"
            accessibilityLabel="make call"
            accessibilityHint="Tap here to make call"
            testID={tID('AptTrackProgress/call_action')}
            style={styles.link}
            onPress={() => openLink(`tel:${formatPhoneNumber(phone)}`)}
          >
            <Icon
              source={IconAssets.ic_call}
              size={20}
              accessible={false}
              testID={tID('AptTrackProgress/ic_call')}
            />
            <LinkText testID="AptTrackProgress/call_now">{VisitTrackerTexts.CALL_NOW}</LinkText>
          </TouchableView>
        )}
      </View>
    </>
  );
}

/** Tells the hospital that the owner is on the way. */
function GotIt({ visit, isReady, onFailed }: VisitStatusProps & { isReady: boolean }) {
  const dispatch = useAppDispatch();
  // The requests take the id as a string; the comparison further down uses the id as the visit has
  // it.
  const appointmentId = String(visit.appointmentID);

  // Each callback below that finishes the sending calls `end` once: without an argument if the
  // hospital has been told, with `onFailed` if the owner should hear of a failure. A new branch
  // must do the same, or the sending has no end.
  const [isTelling, tell] = useSendInPassing((end) => {
    fireAnalyticEvent('Pickup_Got_it_CTA');
    dispatch(
      initUpdateVisitManagement({
        appointmentId,
        onSuccess() {
          // A message about another pet may have come meanwhile.
          const shown = store.getState().HOME_REDUCER.getManagementVisitHome;
          // If APT-3001 was answered and the store now shows APT-3003, the work ends here, because
          // asking about the first would concern a visit no longer shown. With undefined or null
          // in the store it goes on, so the page still learns that the visit is closed.
          if (shown && shown.appointmentID !== visit.appointmentID) return end();
          dispatch(
            initGetVisitManagementStatus({
              appointmentId,
              followsShown: true,
              // A request that succeeds without a status counts as a failure, as the page would
              // have nothing to go by.
              onSuccess: (status) => end(status ? undefined : onFailed),
              onFailed() {
                // The hospital knows that the owner comes, which closes the visit.
                const closed = { ...visit, visualManagementStatusCode: CLOSED };
                // Puts a copy with code 4 into the store, and the page leaves for the schedule as
                // if the service had said so. `end` gets no `onFailed`, since the answer did
                // arrive and pressing again would only repeat it.
                dispatch(setGetManagementVisitHome(closed));
                end();
              },
            }),
          );
        },
        // The hospital hasn't been told; the button is released and can be pressed again.
        onUploadFailure: () => end(onFailed),
      }),
    );
  });

  return (
    <View style={styles.button}>
      <LRVButton
        type={isReady ? 'atpcBorderedMiniLightVisit' : 'secondaryGrayVisit'}
        title={VisitTrackerTexts.GOT}
        disabled={!isReady}
        isWaiting={isTelling}
        testID={tID('AptTrackProgressWithCTA/got-it-btn')}
        onPress={tell}
      />
    </View>
  );
}

/**
 * Applies `tID` itself, so callers pass the bare id, unlike with the other elements here.
 */
const LinkText = ({ testID, children }: { testID: string; children: string }) => (
  <TextView
    size={15}
    font={Theme.fonts.PoppinsSemiBold}
    color={Theme.colors.text.newBlue}
    text-dl="underline"
    testID={tID(testID)}
  >
    {children}
  </TextView>
);

const styles = StyleSheet.create({
  picture: { width: 200, height: 150, flexGrow: 0 },
  button: { width: 232 },
  links: { alignItems: 'center' },
  link: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
});
