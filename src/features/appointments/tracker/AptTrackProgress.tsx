/*
 * Shows the visit that the store holds in `getManagementVisitHome` and keeps asking for its status
 * while the page has focus. The field has three kinds of value: a status, undefined when nothing
 * is known, and null, which is told as a failure. What is drawn comes from `useLastKnown`, whereas
 * leaving and the toast follow the raw field. `VisitStatus` never navigates itself: the page
 * leaves when a closed status arrives in the store.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets, ImageAssets } from '@/components/assets';
import { SafeAreaContainerView } from '@/components/containers/SafeAreaContainerView';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { useLowerEdge } from '@/components/containers/useLowerEdge';
import { useFresh } from '@/components/core/useFresh';
import { showToast } from '@/components/overlays/showToast';
import { ImageView, TextView } from '@/foundation/primitives';
import { constants } from '@/foundation/tables/messages';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { leaveToSchedule, useHeaderAction } from '@/navigation';
import { useTrace } from '@/platform/performance';
import { useAppDispatch, useAppSelector } from '@/store';
import { initGetVisitManagementStatus } from '@/store/appointments/requests';
import type { VisitManagementStatus } from '@/store/appointments/types';
import { setGetManagementVisitHome } from '@/store/home/slice';
import { VisitStatus } from './VisitStatus';

const CLOSED = 4;

/** Between two looks at a visit whose page stays open, in milliseconds. */
const PAUSE = 60_000;

/** Where the pet is during its visit. A push message opens the page. */
export default function AptTrackProgress() {
  const dispatch = useAppDispatch();
  const status = useAppSelector((state) => state.HOME_REDUCER.getManagementVisitHome);
  const visit = useLastKnown(status);
  const paddingBottom = useLowerEdge();
  useTrace('AptTrackProgress');

  useHeaderAction({
    left: {
      icon: IconAssets.ic_blue_back_arrow,
      testId: tID('VisitTracker/AptTrackProgress/header/left'),
      label: 'Go back',
      hint: 'Tap to see your appointments',
      goTo() {
        // Forgets the visit first, so that it isn't taken for the current one later. The page
        // doesn't go blank while it leaves, since `useLastKnown` passes over undefined.
        dispatch(setGetManagementVisitHome(undefined));
        leaveToSchedule();
      },
    },
  });

  // A string compares by value, so `look` stays the same function while one visit moves from
  // status 1 to 2, and the timer below isn't restarted by each answer. Without a visit it is
  // undefined and `look` does nothing.
  const appointmentId = visit && String(visit.appointmentID);
  const look = useCallback(() => {
    if (appointmentId) {
      dispatch(initGetVisitManagementStatus({ appointmentId, followsShown: true }));
    }
  }, [dispatch, appointmentId]);
  useFresh(look, !useIsNews(status));
  useFocusEffect(
    useCallback(() => {
      // Runs only while the page has focus; the cleanup stops it on leaving and when another visit
      // gives a new `look`.
      const timer = setInterval(look, PAUSE);
      return () => clearInterval(timer);
    }, [look]),
  );

  useFocusEffect(
    useCallback(() => {
      // Reads `status` and not `visit`, because `useLastKnown` lets neither a closed visit nor
      // null through. As a focus effect it waits while another page is on top: a visit closed
      // meanwhile takes the owner to the schedule only on return.
      if (status?.visualManagementStatusCode === CLOSED) leaveToSchedule();
      if (status === null) failureToast();
    }, [status]),
  );

  // The key mounts `VisitStatus` anew for another appointment, so no waiting button or sent event
  // carries over from one pet to the next.
  return (
    <SafeAreaContainerView flex={1} edges={[]} bg={Theme.colors.background.secondary}>
      <ScrollContainerView>
        <View style={[styles.page, { paddingBottom }]}>
          {visit ? (
            <VisitStatus key={visit.appointmentID} visit={visit} onFailed={failureToast} />
          ) : (
            <>
              <ImageView
                source={ImageAssets.sad_puppy}
                resizeMode="contain"
                accessible={false}
                style={styles.picture}
              />
              <TextView size={15} align="center" color={Theme.colors.text.secondary}>
                We don’t know yet how far your pet’s visit is.
              </TextView>
            </>
          )}
        </View>
      </ScrollContainerView>
    </SafeAreaContainerView>
  );
}

/** The status to show: the last one stays while no other is known, and while the page slides out. */
function useLastKnown(status: VisitManagementStatus | null | undefined) {
  const [last, setLast] = useState<VisitManagementStatus>();
  const isNews = status?.appointmentID && status.visualManagementStatusCode !== CLOSED;
  // Setting state during render makes React render again at once, before the old status is drawn.
  // The comparison with `last` ends the loop.
  if (isNews && status !== last) setLast(status);
  return last;
}

/** Whether a message has brought the state since the page was left: then the page needn't ask for it, too. */
function useIsNews(status: VisitManagementStatus | null | undefined) {
  const [seen, setSeen] = useState<typeof status>();
  // The cleanup runs on leaving and stores the status shown then. Say the page is left with A: if
  // A still stands on return, it is no news; if a message has brought B, it is. On first opening
  // `seen` is undefined, so a status already in the store counts as news.
  useFocusEffect(useCallback(() => () => setSeen(status), [status]));
  return status !== seen;
}

const failureToast = () => showToast(constants.TOAST_MESSAGE, { showsFor: 5000 });

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 24, padding: 20 },
  picture: { width: 200, height: 150, flexGrow: 0 },
});
