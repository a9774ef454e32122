/*
 * Shows an offer card that leads to the pet's diets, or nothing without a DietPass. useDietPasses
 * decides both whether there is one and what a tap does, so this component holds just the look,
 * the wording and the event.
 */
import type { ComponentProps } from 'react';
import { IconAssets } from '@/components/assets';
import { Section } from '@/components/core/Section';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { MY_PET_TEXTS as texts } from '@/foundation/tables/texts/MY_PET_TEXTS';
import { Theme } from '@/foundation/theme/Theme';
import { OfferCard } from '../shared/OfferCard';
import { useDietPasses } from '../shared/useDietPasses';

/** The way to the pet's diets, while one of them can be bought with its DietPass. */
export function TherapeuticDiets({ isFirst }: Pick<ComponentProps<typeof Section>, 'isFirst'>) {
  const { hasDietPass, showDiets } = useDietPasses();
  // Returning null drops the whole section, so no empty frame or spacing stays behind.
  if (!hasDietPass) return null;

  return (
    <Section isFirst={isFirst}>
      <OfferCard
        picture={IconAssets.THERAPEUTIC}
        title={texts.THERAPEUTIC_DIETS}
        text={texts.THERAPEUTIC}
        button="View DietPasses"
        color={Theme.colors.background.stongGreen}
        accessibilityLabel={`${texts.THERAPEUTIC_DIETS}. ${texts.THERAPEUTIC}. View DietPasses`}
        accessibilityHint="Tap to navigate to Dietpasses"
        testID="petDetails/touch-top"
        onPress={() => {
          // Sent first, then the hook takes over the navigation.
          fireAnalyticEvent('Pet_Overview_Therapeutic_Card');
          showDiets();
        }}
      />
    </Section>
  );
}
