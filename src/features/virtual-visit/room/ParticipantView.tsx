import { StyleSheet } from 'react-native';
import { ParticipantVideo } from '@/platform/visit';
import { useAppSelector } from '@/store';

/** The provider's video; it fills the box around it. */
export function ParticipantView() {
  const tracks = useAppSelector((state) => state.VISIT_ROOM_REDUCER.ParticipantVideoTrack);
  return [...tracks].map(([trackSid, track]) => (
    <ParticipantVideo key={trackSid} {...track} style={StyleSheet.absoluteFill} />
  ));
}
