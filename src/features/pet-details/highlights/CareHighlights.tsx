/*
 * Draws a card for each kind of care in the order the store gives, then the weight card at the
 * end. Care details and order both come from the store, while progress only matters as long as
 * there are no details yet. For each area, the kinds table supplies the body, id and analytics
 * tag, careKinds supplies the title and icon, and the loaded module supplies colour and status. A
 * new SheetArea needs an entry in both tables, which their Record types enforce.
 */
import type { ComponentType } from 'react';
import { View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { LoadFailure } from '@/components/core/LoadFailure';
import { Placeholder } from '@/components/core/Placeholder';
import type { Progress } from '@/components/core/useLoad';
import { StatusText } from '@/foundation/tables/preventiveCare';
import type { AnalyticsTag } from '@/foundation/tables/tags';
import { MY_PET_TEXTS } from '@/foundation/tables/texts/MY_PET_TEXTS';
import { Theme } from '@/foundation/theme/Theme';
import { useAppSelector } from '@/store';
import type { PetItem } from '@/store/home/types';
import type { CareModule } from '@/store/records/types';
import { careKinds, type SheetArea } from '../care-sheet/careKinds';
import { Weight } from '../weight/Weight';
import type { CareBodyProps } from './CareBody';
import { Comprehensive } from './Comprehensive';
import { Dental, DENTAL_PLAN } from './Dental';
import { Exam } from './Exam';
import { HighlightCard } from './HighlightCard';
import { ParasiteControl } from './ParasiteControl';
import { Vaccinations } from './Vaccinations';

interface CareHighlightsProps {
  pet: PetItem;
  progress: Progress;
  onRetry: () => void;
}

/** How the pet stands with each kind of care, what is overdue first. A tap shows more. */
export function CareHighlights({ pet, progress, onRetry }: CareHighlightsProps) {
  const care = useAppSelector((state) => state.MY_PET_REDUCER.MYPETS_DETAILS);
  const order = useAppSelector((state) => state.MY_PET_REDUCER.SORTED_ARRAY);

  // Details that are already in the store win over a failed load: they stay on screen, and no
  // error shows.
  if (!care && progress === 'failed') {
    return (
      <LoadFailure
        what="care"
        message={`We couldn’t load what ${pet.Name} is due for.`}
        onRetry={onRetry}
      />
    );
  }
  // Covers all other progress values, so the placeholders stay until details arrive.
  if (!care) return [1, 2, 3, 4].map((row) => <Placeholder key={row} height={60} />);

  // Without modules each area below is skipped, and no card is drawn.
  const modules = care.PreventiveCareModule ?? {};
  const weight = modules.WeightBodyCondition;
  // Only one of the two exam cards shows: pets with IsVWP get the comprehensive exam, the others
  // the preventive checkup.
  const notForPet = pet.IsVWP ? 'PreventivecareCheckup' : 'ComprehensiveExams';

  return (
    <>
      {order.map(({ title: area }) => {
        const module = modules[area];
        // The order may name an area that has no data. Weight is skipped here because it has its
        // own card below, and ruling it out also narrows area to the keys of kinds.
        if (!module || area === notForPet || area === 'WeightBodyCondition') return null;
        // Body is taken out so that only the tag and id are spread into the card.
        const { Body, ...kind } = kinds[area];
        return (
          <HighlightCard
            key={area}
            {...kind}
            {...looksOf(module)}
            heading={careKinds[area].title}
            imgIconSource={careKinds[area].icon}
            indicatorText={StatusText[module.StatusColor ?? '']}
            status={hasMore(area, module, pet) ? 'active' : 'inactive'}
            content={<Body pet={pet} care={module} />}
          />
        );
      })}
      {weight && weight.StatusColor !== 'gray' && (
        <HighlightCard
          id="weight"
          tag="pet_expand_weight_tracker"
          {...looksOf(weight)}
          heading={MY_PET_TEXTS.WEIGHT_TRACKER}
          imgIconSource={IconAssets.weight}
          indicatorText={weight.Status}
          borderColor={Theme.colors.text.white}
          status="active"
          content={
            <View style={{ gap: 20, padding: 14 }}>
              <Weight pet={pet} />
            </View>
          }
        />
      )}
    </>
  );
}

/**
 * The tag is optional: the preventive checkup has none.
 */
interface Kind {
  Body: ComponentType<CareBodyProps>;
  tag?: AnalyticsTag;
  id: string;
}

const kinds: Record<SheetArea, Kind> = {
  ComprehensiveExams: { Body: Comprehensive, tag: 'pet_expand_comp_exam', id: 'comprehensive' },
  PreventivecareCheckup: { Body: Exam, id: 'preventivecareCheckup' },
  Vaccinations: { Body: Vaccinations, tag: 'pet_expand_vaccinations', id: 'vaccinations' },
  Dental: { Body: Dental, tag: 'pet_expand_dental', id: 'dental' },
  ParasiteControl: { Body: ParasiteControl, tag: 'pet_expand_parasite', id: 'parasite' },
};

/** Is there more to say than the card's heading does? Only then the card opens. */
function hasMore(area: SheetArea, { StatusColor }: CareModule, { PlanName }: PetItem) {
  // The checkup opens even when its colour is gray. Dental goes by the plan and not the colour, so
  // a green dental card without that plan stays closed. The rest open unless they are gray.
  if (area === 'PreventivecareCheckup') return true;
  return area === 'Dental' ? PlanName === DENTAL_PLAN : StatusColor !== 'gray';
}

/**
 * Orange and red share one dot. A colour that isn't listed gives undefined, and so no image.
 */
const dots: Partial<Record<string, number>> = {
  green: IconAssets.green_dot,
  yellow: IconAssets.yellow_dot,
  gray: IconAssets.gray_dot,
  orange: IconAssets.red_dot,
  red: IconAssets.red_dot,
};

/**
 * Used for both the care cards and the weight card, so their dots follow the same table.
 */
const looksOf = ({ StatusColor = '' }: CareModule) => ({
  statusColor: StatusColor,
  indicatorImage: dots[StatusColor],
});
