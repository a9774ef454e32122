import { CodeEntry } from './CodeEntry';

/** Takes the code that a guest got by e-mail. */
export default function GuestVerificationEmail() {
  return <CodeEntry channel="email" />;
}
