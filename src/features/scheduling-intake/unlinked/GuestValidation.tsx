import { ChannelChoice } from './ChannelChoice';

/** Has a guest ask for a code by text message. */
export default function GuestValidation() {
  return <ChannelChoice channel="phone" />;
}
