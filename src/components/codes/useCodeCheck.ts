import { useEffect, useRef, useState } from 'react';
import { useSend } from '@/components/core/useSend';
import { showToast } from '@/components/overlays/showToast';
import { constants } from '@/foundation/tables/messages';
import { store, useAppDispatch, useAppSelector } from '@/store';
import { isRefusal } from '@/store/api';
import { initGuestVerification } from '@/store/appointments/requests';
import { setOTPValidationStatus } from '@/store/scheduling/slice';
import type { OtpInput } from './OtpInputView';

/** Has the code checked that a guest types into the cells. The last one may have come although it `isNotSent`. */
export function useCodeCheck(isNotSent: boolean) {
  const dispatch = useAppDispatch();
  const SecurityCode = useAppSelector((state) => state.SCHEDULE_REDUCER.securityCode);
  const [code, setCode] = useState('');
  const [check, setCheck] = useState<'failed' | 'passed'>();
  const cells = useRef<OtpInput>(null);

  const [isChecking, verify] = useSend((end) => {
    setCheck(undefined);
    dispatch(
      initGuestVerification({
        AuthCode: code,
        SecurityCode,
        onSuccess() {
          setCheck('passed');
          // A right code counts also when the guest has left the page, unless the contact has changed since.
          if (store.getState().SCHEDULE_REDUCER.securityCode === SecurityCode) {
            dispatch(setOTPValidationStatus(true));
          }
          end();
        },
        onFailed(failure) {
          // Without an answer nobody knows whether the code is right, nor without what it is checked with: that
          // comes with the answer to its sending.
          if (isRefusal(failure) && !isNotSent) setCheck('failed');
          else showToast(constants.TOAST_MESSAGE, { position: 'top' });
          end();
        },
      }),
    );
  });

  useEffect(() => {
    // The code stands in the cells again, also in cells that were drawn anew meanwhile.
    if (!isChecking) cells.current?.setValue(code);
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [isChecking]);

  const clear = () => {
    setCode('');
    setCheck(undefined);
    cells.current?.clear();
  };

  const type = (typed: string) => {
    setCode(typed);
    setCheck(undefined);
  };

  return {
    /** What the cells need to be wired; spread it on `OtpInputView`. */
    field: { ref: cells, handleTextChange: type, isLocked: isChecking },
    code,
    check,
    isChecking,
    verify,
    clear,
  };
}
