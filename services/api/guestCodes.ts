import { randomInt, randomUUID } from 'node:crypto';
import { type Endpoints, refuse } from '../endpoint';
import type { State } from '../state';

/** Always right, so that nobody needs to look for the code that was sent. */
export const MASTER_CODE = '123456';

const BY_MAIL = 1;

interface CodeWish {
  SendType: number;
  Email: string;
  PhoneNumber: string;
}

/** One-time codes with which guests show that a phone or mailbox is theirs. */
export function guestCodesApi(state: State): Endpoints {
  return {
    'POST AppointmentsApi/ProcessSendOtp': async (c) => {
      const { SendType, Email, PhoneNumber } = await c.req.json<CodeWish>();
      const to = SendType === BY_MAIL ? Email : PhoneNumber;
      if (!to) return { StatusCode: 'Failure', SecurityCode: null };
      const code = String(randomInt(100_000, 1_000_000));
      const handle = randomUUID();
      state.secrets.set(handle, code);
      state.outbox.push({ to, text: `Your Lorvane code is ${code}.` });
      return { StatusCode: 'Success', SecurityCode: handle };
    },

    'POST AppointmentsApi/VerifySchedulerSecurity': async (c) => {
      const { SecurityCode, AuthCode } = await c.req.json<{
        SecurityCode: string;
        AuthCode: string;
      }>();
      const code = state.secrets.get(SecurityCode);
      // Every 200 counts as verified.
      if (!code || ![code, MASTER_CODE].includes(String(AuthCode)))
        refuse(400, 'The code is wrong.');
      return { IsVerified: true };
    },
  };
}
