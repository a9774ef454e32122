import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState, type RefObject } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { IconAssets, ImageAssets } from '@/components/assets';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView } from '@/foundation/primitives';
import { VISIT_ROOM_TEXTS } from '@/foundation/tables/texts/VISIT_ROOM_TEXTS';
import { Theme } from '@/foundation/theme/Theme';
import { goTo } from '@/navigation';
import { ask } from '@/platform/alert';
import { OwnVideo, type Room } from '@/platform/visit';
import { useAppSelector } from '@/store';
import type { Associate } from '@/store/virtual-visit/types';
import { CallButton, CameraButton, MicButton } from './CallButtons';
import { selectOwnLabel } from './ownLabel';
import { ParticipantView } from './ParticipantView';
import { forgetVisit } from './provider';
import { useConversation } from './useConversation';
import { VideoOff, VideoTile } from './VideoTile';

interface VideoCallProps {
  room: RefObject<Room | null>;
  /** The room's, which also opens the visit's conversation. */
  token: string;
  localAudioEnable: boolean;
  onMikeToggle: (isOn: boolean) => void;
  /** The client has ended the call. */
  onDisconnect: () => void;
}

/** A virtual visit: the provider, the client with their pet, and what can be done meanwhile. */
export function VideoCall({
  room,
  token,
  localAudioEnable,
  onMikeToggle,
  onDisconnect,
}: VideoCallProps) {
  const provider = useAppSelector((state) => state.CLIENT_CONSENT_REDUCER.MeetingDetails.Associate);
  const isConnected = useAppSelector((state) => state.VISIT_ROOM_REDUCER.providerConnected);
  const isPaused = useAppSelector((state) => state.VISIT_ROOM_REDUCER.providerDisabledVideo);
  const ownLabel = useAppSelector(selectOwnLabel);
  const [isCameraOn, setIsCameraOn] = useState(true);

  const begin = useEffectEvent(() => {
    fireAnalyticEvent('VirtualVisit_VirtualCareRoom');
    room.current?.setVideo(isCameraOn);
    onMikeToggle(localAudioEnable);
  });
  useEffect(() => {
    begin();
    return forgetVisit;
  }, []);
  useConversation(token);

  const toggleCamera = () => {
    setIsCameraOn(!isCameraOn);
    room.current?.setVideo(!isCameraOn);
  };

  const askToEnd = () =>
    ask({
      title: 'End call',
      message: 'Are you sure you want to end this call?',
      buttons: [
        { text: 'Yes', onPress: onDisconnect },
        { text: 'No', style: 'cancel' },
      ],
    });
  // The phone's own ways back don't end a call unasked.
  usePreventRemove(true, askToEnd);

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
          isOn={localAudioEnable}
          testID="virtualVisit/mike"
          onPress={() => onMikeToggle(!localAudioEnable)}
        />
        <CameraButton isOn={isCameraOn} testID="virtualVisit/video" onPress={toggleCamera} />
        <CallButton
          icon={IconAssets.camera_flip}
          needsDisc
          label="Switch camera"
          testID="virtualVisit/campera_flip"
          onPress={() => room.current?.flipCamera()}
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

function providerLabel({ FirstName, LastName, Type }: Associate) {
  const name = [FirstName, LastName].filter(Boolean).join(' ');
  if (!name) return 'Your provider';
  return Type === 'DR' ? `Dr. ${name}` : `${name}, CVT`;
}

const Waiting = () => (
  <View style={styles.waiting} testID="virtualVisit/NoProvider_TestId">
    <View style={styles.strip}>
      <TextView size={14} align="center" color={Theme.colors.text.secondary}>
        {VISIT_ROOM_TEXTS.PROVIDER_WILL_BE_HERE}
      </TextView>
    </View>
    <Image
      source={ImageAssets.waiting_image}
      resizeMode="cover"
      accessible={false}
      style={styles.picture}
    />
  </View>
);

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
  // Of the picture's own sky, which it continues.
  waiting: {
    flex: 1,
    justifyContent: 'space-between',
    backgroundColor: Theme.colors.common.shadowBlue,
  },
  picture: { flexShrink: 1, width: '100%', height: undefined, aspectRatio: 1.56 },
  strip: {
    minHeight: 36,
    justifyContent: 'center',
    paddingHorizontal: 16,
    backgroundColor: Theme.colors.background.veryLightBlue,
  },
});
