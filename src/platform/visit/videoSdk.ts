import type { ComponentType, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

type Styled<P> = ComponentType<P & { style?: StyleProp<ViewStyle> }>;
type Participant = { participant: { sid: string } };

/** The part of the video vendor's components that the app uses. */
export interface VideoSdk {
  TwilioVideo: ComponentType<{
    ref?: Ref<SdkRoom>;
    onRoomDidFailToConnect: () => void;
    /** With an error unless the app itself has left. */
    onRoomDidDisconnect: (event: { error?: string | null }) => void;
    onParticipantAddedVideoTrack: (
      event: Participant & { track: { trackSid: string; enabled: boolean } },
    ) => void;
    onParticipantRemovedVideoTrack: (event: { track: { trackSid: string } }) => void;
    onParticipantDisabledVideoTrack: () => void;
    onParticipantEnabledVideoTrack: () => void;
  }>;
  TwilioVideoLocalView: Styled<{ enabled: boolean }>;
  TwilioVideoParticipantView: Styled<{
    trackIdentifier: { participantSid: string; videoTrackSid: string };
  }>;
}

export interface SdkRoom {
  connect: (options: { roomName: string; accessToken: string }) => void;
  disconnect: () => void;
  setLocalVideoEnabled: (on: boolean) => Promise<boolean>;
  setLocalAudioEnabled: (on: boolean) => Promise<boolean>;
  flipCamera: () => void;
}

/** The vendor's components do not run in a browser. */
export const videoSdk: VideoSdk | null = null as VideoSdk | null;
