import { useFocusEffect, useIsFocused, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LRVButton } from '@/components/core/LRVButton';
import { useFresh } from '@/components/core/useFresh';
import { useOnline } from '@/components/core/useOnline';
import { useSendInPassing } from '@/components/core/useSend';
import { useSheet } from '@/components/overlays/useSheet';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { tID } from '@/foundation/theme/scaling';
import { CameraPreview } from '@/platform/CameraPreview';
import { useAppDispatch, useAppSelector } from '@/store';
import { initGetTwilioRoomDetails } from '@/store/virtual-visit/requests';
import { setJoinedVisit, setSelectedAppointmentID } from '@/store/virtual-visit/roomSlice';
import { isRoomDeserted, leaveClosedRoom } from '../closedRoom';
import { showVisitFailure } from '../showVisitFailure';
import { CameraButton, MicButton } from './CallButtons';
import { askForDevices, mayUseDevices } from './devices';
import { DevicesNotice } from './DevicesNotice';
import { forgetVisit } from './forgetVisit';
import { selectOwnLabel } from './ownLabel';
import { VideoOff, VideoTile } from './VideoTile';

/** How the client will be seen and heard, and the way into the visit's room. */
export function Preview() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { isOnline } = useOnline();
  /** Offline this page is never in front: the offline page covers the whole app. */
  const isInFront = useIsFocused() && isOnline;
  const tokens = useAppSelector((state) => state.VISIT_ROOM_REDUCER.VisitRoomDetailsTokenList);
  const meeting = useAppSelector((state) => state.CLIENT_CONSENT_REDUCER.MeetingDetails);
  const { AppointmentID } = meeting;
  const ownLabel = useAppSelector(selectOwnLabel);
  /** This visit, when the client has lost the connection to it: microphone and camera stay as they were. */
  const lost = useAppSelector(({ VISIT_ROOM_REDUCER: { JoinedVisit } }) =>
    JoinedVisit?.AppointmentID === AppointmentID ? JoinedVisit : null,
  );
  const [isMicOn, setIsMicOn] = useState(lost?.isMicOn ?? false);
  const [isCameraOn, setIsCameraOn] = useState(lost?.isCameraOn ?? false);
  /** The token that opens the room, once the client has pressed "Join". */
  const [key, setKey] = useState<{ token: string }>();
  const { sheet, openSheet, closeSheet } = useSheet<'devices'>();

  const getToken = (on: { onSuccess?: (token: string) => void; onFailed: () => void }) =>
    dispatch(initGetTwilioRoomDetails({ ...meeting, ...on }));

  const getReady = useEffectEvent(async () => {
    fireAnalyticEvent('VirtualVisit_LandingPage');
    if ((await mayUseDevices()) || (await askForDevices()))
      getToken({ onFailed: showVisitFailure });
    else openSheet('devices');
  });
  // Whenever one of these changes, a token is asked for again: an earlier try may have failed.
  useEffect(() => void getReady(), [isMicOn, tokens, meeting]);

  // Chooses this visit again: the client may have looked at the consent to another one.
  useFocusEffect(
    useCallback(() => {
      if (AppointmentID) dispatch(setSelectedAppointmentID({ appointmentID: AppointmentID }));
    }, [dispatch, AppointmentID]),
  );

  useFresh(leaveIfDeserted);

  const withDevices = async (goOn: () => void) => {
    if (isRoomDeserted()) return leaveClosedRoom();
    if (await mayUseDevices()) goOn();
    else openSheet('devices');
  };

  const enter = useEffectEvent((token: string) => {
    // A client who has gone elsewhere meanwhile isn't filmed.
    if (!navigation.isFocused()) return;
    if (!lost) forgetVisit();
    dispatch(
      setJoinedVisit({
        AppointmentID,
        token,
        isMicOn,
        isCameraOn: lost ? isCameraOn : true,
      }),
    );
  });
  // Enters after the page was drawn, for the client may have switched the microphone while waiting.
  useEffect(() => {
    if (key) enter(key.token);
  }, [key]);

  const [isJoining, join] = useSendInPassing((end) =>
    getToken({
      onSuccess: (token) => end(() => setKey({ token })),
      onFailed: () => end(showVisitFailure),
    }),
  );

  return (
    <>
      <VideoTile label={ownLabel}>
        {isCameraOn ? (
          <View style={styles.camera} testID={tID('virtualVisitLandingScreen/video_enabled')}>
            {isInFront && <CameraPreview style={styles.camera} />}
          </View>
        ) : (
          <VideoOff testID="virtualVisitLandingScreen/video_disabled" />
        )}
      </VideoTile>
      <View style={styles.buttons}>
        <MicButton
          isOn={isMicOn}
          testID="virtualVisitLandingScreen/mike"
          onPress={() => withDevices(() => setIsMicOn((isOn) => !isOn))}
        />
        <CameraButton
          isOn={isCameraOn}
          testID="virtualVisitLandingScreen/video"
          onPress={() => withDevices(() => setIsCameraOn((isOn) => !isOn))}
        />
      </View>
      <LRVButton
        type="borderedFilledOrange"
        title="Join now"
        height={48}
        isWaiting={isJoining}
        accessibilityHint="Tap here to enter the room"
        testID={tID('virtualVisitLandingScreen/joinNow-btn')}
        onPress={() => withDevices(join)}
      />
      <DevicesNotice visible={sheet === 'devices'} onClose={closeSheet} />
    </>
  );
}

function leaveIfDeserted() {
  if (isRoomDeserted()) leaveClosedRoom();
}

const styles = StyleSheet.create({
  camera: { flex: 1 },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 24 },
});
