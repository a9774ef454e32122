import { useEffect, useRef, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/store';
import { initGuestVerification } from '@/store/appointments/requests';
import type { OtpInput } from './OtpInputView';

/** Has the code checked that a guest types into the cells. */
export function useCodeCheck() {
  const dispatch = useAppDispatch();
  const SecurityCode = useAppSelector((state) => state.SCHEDULE_REDUCER.securityCode);
  const [code, setCode] = useState('');
  const [check, setCheck] = useState<'running' | 'failed' | 'passed'>();
  const cells = useRef<OtpInput>(null);

  useEffect(() => {
    // To be corrected, also where the cells were gone meanwhile.
    if (check === 'failed') cells.current?.setValue(code);
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [check]);

  const clear = () => {
    setCode('');
    setCheck(undefined);
    cells.current?.clear();
  };

  const verify = () => {
    setCheck('running');
    dispatch(
      initGuestVerification({
        AuthCode: code,
        SecurityCode,
        onSuccess: () => setCheck('passed'),
        onFailed: () => {
          setCode(code);
          setCheck('failed');
        },
      }),
    );
  };

  return {
    /** What the cells need to be wired; spread it on `OtpInputView`. */
    field: { ref: cells, handleTextChange: setCode },
    code,
    check,
    setCheck,
    verify,
    clear,
  };
}
