import { useNavigation, useRoute, type ParamListBase } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { useLowerEdge } from '@/components/containers/useLowerEdge';
import { LRVButton } from '@/components/core/LRVButton';
import { useSheet } from '@/components/overlays/useSheet';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { column } from '@/foundation/theme/column';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { leaveToSchedule, useHeaderAction } from '@/navigation';
import { CameraPreview } from '@/platform/CameraPreview';
import { useKeepAwake } from '@/platform/keepAwake';
import { VideoRoom, type Room } from '@/platform/visit';
import { useAppDispatch, useAppSelector } from '@/store';
import { resetChatHistory } from '@/store/virtual-visit/chatSlice';
import { showVisitFailure } from '../showVisitFailure';
import { CameraButton, MicButton } from './CallButtons';
import { askForDevices, mayUseDevices } from './devices';
import { DevicesNotice } from './DevicesNotice';
import { selectOwnLabel } from './ownLabel';
import { providerEvents } from './provider';
import { useRoomToken } from './useRoomToken';
import { VideoCall } from './VideoCall';
import { VideoOff, VideoTile } from './VideoTile';

/** The room's token decides which room it is. */
const ROOM_NAME = '1';

/** Where a client gets ready for a virtual visit, and what holds its room until it ends. */
export default function VirtualVisitLandingScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>();
  const { name } = useRoute();
  const appointmentId = useAppSelector((state) => state.VISIT_ROOM_REDUCER.SelectedAppointmentID);
  const tokens = useAppSelector((state) => state.VISIT_ROOM_REDUCER.VisitRoomDetailsTokenList);
  const meeting = useAppSelector((state) => state.CLIENT_CONSENT_REDUCER.MeetingDetails);
  const ownLabel = useAppSelector(selectOwnLabel);
  const [isMicOn, setIsMicOn] = useState(false);
  const [isCameraOn, setIsCameraOn] = useState(false);
  const { getToken, dropToken, isLoading } = useRoomToken();
  const room = useRef<Room>(null);
  /** The token of the room that the client is in; a room may fail before the state tells. */
  const [joinedWith, setJoinedWith] = useState<string>();
  const tokenInUse = useRef<string>(undefined);
  const { sheet, openSheet, closeSheet } = useSheet<'devices'>();
  const paddingBottom = useLowerEdge();
  useKeepAwake();

  useHeaderAction({
    left: joinedWith
      ? {}
      : {
          icon: IconAssets.ic_left_arrow_blue,
          goTo: 'back',
          testId: 'virtualVisitLandingScreen_header_left_btn',
          label: 'Back',
          hint: 'Tap here to navigate to the consent',
        },
  });

  const getReady = useEffectEvent(async () => {
    if (tokenInUse.current) return;
    fireAnalyticEvent('VirtualVisit_LandingPage');
    if ((await mayUseDevices()) || (await askForDevices())) getToken();
    else openSheet('devices');
  });
  // Whatever has changed, a token that could not be had before is asked for again.
  useEffect(() => void getReady(), [isMicOn, tokens, appointmentId, meeting]);

  const withDevices = async (goOn: () => void) => {
    if (await mayUseDevices()) goOn();
    else openSheet('devices');
  };

  const join = () => {
    dispatch(resetChatHistory());
    withDevices(() => getToken(enter));
  };

  const enter = (token: string) => {
    // Nobody is filmed who has gone elsewhere meanwhile.
    if (tokenInUse.current || !navigation.isFocused()) return;
    tokenInUse.current = token;
    room.current?.connect(ROOM_NAME, token);
    setJoinedWith(token);
  };

  const returnToPreview = () => {
    showVisitFailure();
    if (tokenInUse.current) dropToken(tokenInUse.current);
    tokenInUse.current = undefined;
    setJoinedWith(undefined);
    // Its chat may lie above.
    navigation.popTo(name, undefined, { merge: true });
  };

  const endCall = () => {
    fireAnalyticEvent('VirtualVisit_EndCall');
    room.current?.disconnect();
    leaveToSchedule();
  };

  return (
    <ScrollContainerView style={styles.screen}>
      <View style={[styles.page, { paddingBottom }]}>
        {joinedWith ? (
          <VideoCall
            room={room}
            token={joinedWith}
            localAudioEnable={isMicOn}
            onMikeToggle={(isOn) => {
              // Whoever was muted still is after a lost connection.
              setIsMicOn(isOn);
              room.current?.setAudio(isOn);
            }}
            onDisconnect={endCall}
          />
        ) : (
          <>
            <VideoTile label={ownLabel}>
              {isCameraOn ? (
                <View style={styles.camera} testID={tID('virtualVisitLandingScreen/video_enabled')}>
                  <CameraPreview style={styles.camera} />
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
              showLoader={isLoading}
              accessibilityHint="Tap here to enter the room"
              testID={tID('virtualVisitLandingScreen/joinNow-btn')}
              onPress={join}
            />
            <DevicesNotice visible={sheet === 'devices'} onClose={closeSheet} />
          </>
        )}
        <View testID="TWILIO_VIDEO">
          <VideoRoom ref={room} {...providerEvents} onFailedToConnect={returnToPreview} />
        </View>
      </View>
    </ScrollContainerView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: Theme.colors.background.secondary },
  page: { ...column, flexGrow: 1, gap: 20, padding: 20, paddingTop: 8 },
  camera: { flex: 1 },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 24 },
});
