import { ChannelChoice } from './ChannelChoice';

/** Has a guest ask for a code by e-mail. */
export default function GuestValidationEmail() {
  return <ChannelChoice channel="email" />;
}
