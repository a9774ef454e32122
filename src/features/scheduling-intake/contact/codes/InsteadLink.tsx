/*
 * Renders a link row whose text and spoken hint are looked up under the channel in use, so each
 * channel's entry has to describe the other one.
 */
import { channels, type Channel } from '@/components/codes/channels';
import { LinkRow } from '@/components/wizard/LinkRow';
import { tID } from '@/foundation/theme/scaling';

/** Offers the other way to get a code. */
export function InsteadLink({ channel, onPress }: { channel: Channel; onPress: () => void }) {
  const { instead, insteadHint } = channels[channel];
  return (
    <LinkRow
      text={instead}
      arrowTestID={tID('/contain-icon')}
      accessibilityLabel={`${instead} ${insteadHint}`}
      onPress={onPress}
      testID={tID('/Other-species')}
    />
  );
}
