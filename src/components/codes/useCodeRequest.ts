import { useState } from 'react';
import { useSend } from '@/components/core/useSend';
import { showToast } from '@/components/overlays/showToast';
import { useAppDispatch, useAppSelector } from '@/store';
import { initProcessSendOTP } from '@/store/appointments/requests';
import { setProcessSendOTP } from '@/store/scheduling/slice';
import { channels, type Channel } from './channels';

interface CodeRequest {
  channel: Channel;
  /** The guest's e-mail address; left out for a first text message. */
  Email: string;
  onSent?: () => void;
}

/** Has codes sent to the contact that a guest left, and knows whether the last one went out. */
export function useCodeRequest() {
  const dispatch = useAppDispatch();
  const contact = useAppSelector((state) => state.SCHEDULE_REDUCER.CONTACT_INFO);
  const petName = useAppSelector((state) => state.SCHEDULE_REDUCER.PetItem?.Name);
  const [hasFailed, setHasFailed] = useState(false);

  const [isSending, sendCode] = useSend((end, { channel, Email, onSent }: CodeRequest) => {
    setHasFailed(false);
    dispatch(
      initProcessSendOTP({
        SendType: channels[channel].SendType,
        Email,
        PhoneNumber: contact.phone,
        ClientFirstName: contact.firstName,
        ClientLastName: contact.lastName,
        PatientName: petName,
        onSuccess(SecurityCode) {
          dispatch(setProcessSendOTP(SecurityCode));
          end(onSent);
        },
        onFail() {
          setHasFailed(true);
          end(() => showToast(CODE_NOT_SENT, { position: 'top', showsFor: 5000 }));
        },
      }),
    );
  });

  return { isSending, sendCode, hasFailed };
}

export const CODE_NOT_SENT = 'Something went wrong';
