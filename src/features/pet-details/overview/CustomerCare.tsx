/*
 * Offers a live chat in a section of its own, where the whole card opens the chat screen.
 */
import { IconAssets } from '@/components/assets';
import { Section } from '@/components/core/Section';
import { MY_PET_TEXTS } from '@/foundation/tables/texts/MY_PET_TEXTS';
import { goTo } from '@/navigation';
import { OfferCard } from '../shared/OfferCard';

/**
 * The same words are shown on the card and spoken in its label, so the two stay alike.
 */
const text = MY_PET_TEXTS.NEEDHELP_INFO;

/** Somebody to ask about a pet that not every hospital can treat. */
export const CustomerCare = () => (
  <Section>
    <OfferCard
      picture={IconAssets.live_chat}
      title="Need help?"
      text={text}
      button="Chat live now"
      accessibilityLabel={`Need help?.  ${text}. chat live now`}
      accessibilityHint="Tap to navigate to Live chats"
      onPress={() => goTo('Chat')}
    />
  </Section>
);
