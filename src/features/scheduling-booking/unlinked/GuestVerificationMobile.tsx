import { CodeEntry } from './CodeEntry';

/** Takes the code that a guest got by text message. */
export default function GuestVerificationMobile() {
  return <CodeEntry channel="phone" />;
}
