/*
 * Shows the provider and the client in two tiles, with a row of buttons for the running call. The
 * connection itself is held elsewhere: this page reads the joined visit and the provider's state
 * from the store, and the microphone and camera buttons only write the wished flags there, from
 * where RunningVisit passes them on to the room. The page can therefore close and open again
 * without touching the call. Only ending the call forgets the visit, and both the red way out and
 * going back ask first.
 */
import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { IconAssets, ImageAssets } from '@/components/assets';
import { useAnnouncement } from '@/components/core/useAnnouncement';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView } from '@/foundation/primitives';
import { VISIT_ROOM_TEXTS } from '@/foundation/tables/texts/VISIT_ROOM_TEXTS';
import { Theme } from '@/foundation/theme/Theme';
import { closePages, goTo, leaveToSchedule } from '@/navigation';
import { ask } from '@/platform/alert';
import { OwnVideo } from '@/platform/visit';
import { useAppDispatch, useAppSelector } from '@/store';
import { changeJoinedVisit } from '@/store/virtual-visit/roomSlice';
import type { Associate } from '@/store/virtual-visit/types';
import { CallButton, CameraButton, MicButton } from './CallButtons';
import { forgetVisit } from './forgetVisit';
import { selectOwnLabel } from './ownLabel';
import { ParticipantView } from './ParticipantView';
import { flipCamera } from './RunningVisit';
import { VideoOff, VideoTile } from './VideoTile';

/** A virtual visit: the provider, the client with their pet, and what can be done meanwhile. */
export function VideoCall() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const provider = useAppSelector((state) => state.CLIENT_CONSENT_REDUCER.MeetingDetails.Associate);
  const isConnected = useAppSelector((state) => state.VISIT_ROOM_REDUCER.providerConnected);
  const isPaused = useAppSelector((state) => state.VISIT_ROOM_REDUCER.providerDisabledVideo);
  const visit = useAppSelector((state) => state.VISIT_ROOM_REDUCER.JoinedVisit);
  const ownLabel = useAppSelector(selectOwnLabel);
  // Without a joined visit both flags count as off, so the page can still be drawn in the moment
  // after the visit was forgotten.
  const isMicOn = !!visit?.isMicOn;
  const isCameraOn = !!visit?.isCameraOn;

  // React would take a returned value for a clean-up function, so void drops it.
  useEffect(() => void fireAnalyticEvent('VirtualVisit_VirtualCareRoom'), []);
  useAnnouncement(
    isConnected ? `${providerLabel(provider)} is here` : VISIT_ROOM_TEXTS.PROVIDER_WILL_BE_HERE,
  );

  const endCall = () => {
    fireAnalyticEvent('VirtualVisit_EndCall');
    // Leave first, while this page is in front: else a booking that lies below would be left.
    leaveToSchedule();
    // These pages belong to the visit and would make no sense in the stack once it is over.
    closePages('ClientConsent', 'VirtualVisitLandingScreen', 'VirtualVisitChat');
    // With the joined visit gone, RunningVisit no longer draws the call, which ends the
    // connection.
    forgetVisit();
  };

  // Asks only; the call goes on unless "Yes" is pressed. The button for ending and the way back
  // share this question.
  const askToEnd = () =>
    ask({
      title: 'End call',
      message: 'Are you sure you want to end this call?',
      buttons: [
        { text: 'Yes', onPress: endCall },
        { text: 'No', style: 'cancel' },
      ],
    });
  // Going back would end the call, so the client is asked. Opening another page leaves the call running.
  usePreventRemove(true, ({ data: { action } }) => {
    // Every removal of the page is stopped first and then sorted by its action. A back press asks;
    // another action is dispatched again as it is, and the navigation lets it pass this time,
    // since the action remembers that this page was already asked.
    if (['GO_BACK', 'POP'].includes(action.type)) askToEnd();
    else navigation.dispatch(action);
  });

  // The provider's tile has three cases: the video while connected, the camera-off sign while
  // connected but paused, and the waiting picture otherwise. A pause thus counts only while the
  // provider is there.
  return (
    <View style={styles.room} testID="VISIT_ROOM_CONTAINER_TEST_ID">
      <VideoTile label={providerLabel(provider)}>
        {isConnected && !isPaused && <ParticipantView />}
        {isConnected && isPaused && <VideoOff testID="virtualVisit/NoProvider_TestId" />}
        {!isConnected && <Waiting />}
      </VideoTile>
      <VideoTile label={ownLabel}>
        {isCameraOn ? <OwnVideo style={styles.ownVideo} /> : <VideoOff />}
      </VideoTile>
      <View style={styles.buttons}>
        <CallButton
          icon={IconAssets.chat}
          label="Open chat"
          testID="virtualVisit/chat"
          onPress={() => goTo('VirtualVisitChat')}
        />
        <MicButton
          isOn={isMicOn}
          testID="virtualVisit/mike"
          onPress={() => dispatch(changeJoinedVisit({ isMicOn: !isMicOn }))}
        />
        <CameraButton
          isOn={isCameraOn}
          testID="virtualVisit/video"
          onPress={() => dispatch(changeJoinedVisit({ isCameraOn: !isCameraOn }))}
        />
        <CallButton
          icon={IconAssets.camera_flip}
          needsDisc
          label="Switch camera"
          testID="virtualVisit/campera_flip"
          onPress={flipCamera}
        />
        <CallButton
          icon={IconAssets.call_end}
          label="End call"
          testID="virtualVisit/call_end"
          onPress={askToEnd}
        />
      </View>
    </View>
  );
}

/**
 * Leaves out a missing part of the name, so no stray space remains: only the first name "Ann" with
 * type "DR" gives "Dr. Ann". Every type other than "DR" gets the ending instead, as in "Ann Lee,
 * CVT".
 */
function providerLabel({ FirstName, LastName, Type }: Associate) {
  const name = [FirstName, LastName].filter(Boolean).join(' ');
  if (!name) return 'Your provider';
  return Type === 'DR' ? `Dr. ${name}` : `${name}, CVT`;
}

/**
 * Shares its test ID with the sign for a paused video; the two never show together, as one needs a
 * connected provider and the other none.
 */
const Waiting = () => (
  <View style={styles.waiting} testID="virtualVisit/NoProvider_TestId">
    <Image source={ImageAssets.waiting_image} accessible={false} style={styles.picture} />
    <View style={styles.strip}>
      <TextView size={14} align="center" color={Theme.colors.text.secondary}>
        {VISIT_ROOM_TEXTS.PROVIDER_WILL_BE_HERE}
      </TextView>
    </View>
  </View>
);

/**
 * At its full width of 310 the button row holds five buttons of 50, which leaves 60, or 15 for
 * each of the four gaps.
 */
const styles = StyleSheet.create({
  room: { flexGrow: 1, gap: 16 },
  ownVideo: { flex: 1 },
  buttons: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignSelf: 'center',
    width: '100%',
    maxWidth: 310,
  },
  // Has the colour of the sky in the picture, which the area continues.
  waiting: { flex: 1, backgroundColor: Theme.colors.common.shadowBlue },
  // Lies behind everything else and takes no room, which the call's buttons need on a small phone.
  picture: { position: 'absolute', bottom: 0, width: '100%', height: 'auto', aspectRatio: 1.56 },
  strip: {
    minHeight: 36,
    justifyContent: 'center',
    paddingHorizontal: 16,
    backgroundColor: Theme.colors.background.veryLightBlue,
  },
});
