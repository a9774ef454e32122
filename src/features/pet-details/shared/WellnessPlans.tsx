/*
 * Fills an offer card with the wellness plans and opens the link from the settings when it is
 * pressed.
 */
import { IconAssets } from '@/components/assets';
import { settings } from '@/foundation/settings';
import { MY_PET_TEXTS } from '@/foundation/tables/texts/MY_PET_TEXTS';
import { openLink } from '@/platform/links';
import { OfferCard } from './OfferCard';

/**
 * Goes into both the visible text and the accessibility label, so that the two can't drift apart.
 */
const text = MY_PET_TEXTS.VANTORY_WELLNESS;

/** What a plan would do for the pet. */
export const WellnessPlans = () => (
  <OfferCard
    picture={IconAssets.VWP_PROMO}
    title="Vantory Wellness Plans"
    mark="®"
    text={text}
    button="See VWP packages"
    accessibilityLabel={`Vantory Wellness Plans. ${text}. See V W P packages.`}
    accessibilityHint="Tap to navigate to external browser with plan details."
    onPress={() => openLink(settings.wellnessPlans)}
  />
);
