import { createRef, useEffect } from 'react';
import { View } from 'react-native';
import { showToast } from '@/components/overlays/showToast';
import { INTERNET_OFFLINE_MESSAGE } from '@/foundation/tables/messages';
import { closePages, goTo } from '@/navigation';
import { onReturnToApp } from '@/platform/appState';
import { useKeepAwake } from '@/platform/keepAwake';
import { onConnectionChange } from '@/platform/networkState';
import { VideoRoom, type Room } from '@/platform/visit';
import { store, useAppDispatch, useAppSelector } from '@/store';
import { changeJoinedVisit, setTwilioRoomDetails } from '@/store/virtual-visit/roomSlice';
import type { JoinedVisit } from '@/store/virtual-visit/types';
import { isRoomDeserted } from '../closedRoom';
import { showVisitFailure } from '../showVisitFailure';
import { forgetVisit } from './forgetVisit';
import { forgetProvider, providerEvents } from './provider';
import { useConversation } from './useConversation';
import { VisitLine } from './VisitLine';

/** The service wants a name, but finds the room by the token. */
const ROOM_NAME = '1';

const room = createRef<Room>();

export const flipCamera = () => room.current?.flipCamera();

/**
 * Holds the room of the visit that the client has joined. It belongs to no page: whatever opens, the
 * visit goes on until the client ends it, and a line says so.
 */
export default function RunningVisit() {
  const visit = useAppSelector((state) => state.VISIT_ROOM_REDUCER.JoinedVisit);
  return visit?.token ? <Call key={visit.token} {...visit} token={visit.token} /> : null;
}

function Call({ token, isMicOn, isCameraOn }: JoinedVisit & { token: string }) {
  const dispatch = useAppDispatch();
  useKeepAwake();
  useConversation(token);

  useEffect(() => {
    room.current?.connect(ROOM_NAME, token);
    return forgetProvider;
  }, [token]);
  useEffect(() => room.current?.setVideo(isCameraOn), [isCameraOn]);
  useEffect(() => room.current?.setAudio(isMicOn), [isMicOn]);

  // The offline page doesn't cover a call, whose service connects again by itself. So a toast tells of the
  // lost connection.
  useEffect(
    () =>
      onConnectionChange((connected) => {
        if (connected === false) showToast(INTERNET_OFFLINE_MESSAGE, { position: 'top' });
      }),
    [],
  );

  // The room's page then shows the preview, which leads to the schedule and says why.
  useEffect(
    () =>
      onReturnToApp(() => {
        if (!isRoomDeserted()) return;
        forgetVisit();
        closePages('VirtualVisitChat');
      }),
    [],
  );

  const returnToPreview = () => {
    showVisitFailure();
    // Drops the token, which the room has refused.
    const tokens = store.getState().VISIT_ROOM_REDUCER.VisitRoomDetailsTokenList;
    const VisitRoomTokenpapload = tokens.filter(({ TwilioToken }) => TwilioToken !== token);
    dispatch(setTwilioRoomDetails({ VisitRoomTokenpapload }));
    dispatch(changeJoinedVisit({ token: null }));
    goTo('VirtualVisitLandingScreen');
  };

  return (
    <>
      <VisitLine />
      <View testID="TWILIO_VIDEO">
        <VideoRoom ref={room} {...providerEvents} onFailedToConnect={returnToPreview} />
      </View>
    </>
  );
}
