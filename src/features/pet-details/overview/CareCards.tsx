/*
 * Turns the care modules in the store into a wrapping grid of cards, closed by a card that leads
 * to the records. For a pet that is active and alive, kindsFor picks the kinds and their order,
 * card joins each with its module, and statusOf words its state. Until the modules are there the
 * grid holds placeholders, and after a failed load a notice with a retry. A tap goes through open,
 * which sends the event first and then chooses between the weight page, the parent's sheet and
 * nothing at all.
 */
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { IconAssets } from '@/components/assets';
import { LoadFailure } from '@/components/core/LoadFailure';
import { Placeholder } from '@/components/core/Placeholder';
import type { Progress } from '@/components/core/useLoad';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { getPetType } from '@/foundation/rules/petKinds';
import { PET_TYPE } from '@/foundation/tables/petTypes';
import { StatusText } from '@/foundation/tables/preventiveCare';
import type { AnalyticsTag } from '@/foundation/tables/tags';
import { useOpenPetPage } from '@/navigation';
import { useAppSelector } from '@/store';
import type { PetItem } from '@/store/home/types';
import type { CareArea, CareModule } from '@/store/records/types';
import type { SheetArea } from '../care-sheet/careKinds';
import { CARE_CARD_HEIGHT, CareCard } from './CareCard';

interface CareCardsProps {
  pet: PetItem;
  progress: Progress;
  onRetry: () => void;
  /** Shows one kind of care in detail. */
  onOpen: (area: SheetArea) => void;
  onOpenRecords: () => void;
}

/** What the pet is due for, and the way to its records. */
export function CareCards({ pet, progress, onRetry, onOpen, onOpenRecords }: CareCardsProps) {
  const openPetPage = useOpenPetPage();
  const care = useAppSelector((state) => state.MY_PET_REDUCER.MYPETS_DETAILS);
  const isCaredFor = pet.IsActive && !pet.DeceasedPet;
  // Details already in the store outweigh a failed load: the cards stay and the notice is not
  // shown.
  const hasFailed = !care && progress === 'failed';

  // The event goes out before the grey check, so a tap on a grey card is still counted though it
  // leads nowhere. Weight has a page of its own. Ruling it out first also narrows area to the
  // kinds that onOpen accepts.
  const open = ({ area, tag }: Kind, { Status, StatusColor }: CareModule) => {
    if (tag) fireAnalyticEvent(tag);
    if (StatusColor === 'gray') return;
    if (area === 'WeightBodyCondition') openPetPage('WeightTracker');
    else if (Status !== 'Nothing on file') onOpen(area);
  };

  // Without a module this gives undefined, which React draws as nothing, so the grid closes up.
  // The title serves as the key and must stay unique within one pet's kinds.
  const card = (kind: Kind, module: CareModule | undefined) =>
    module && (
      <View key={kind.title} style={styles.half}>
        <CareCard
          title={kind.title}
          icon={kind.icon}
          care={module}
          status={statusOf(kind, module)}
          accessibilityHint={`${care?.IsExotic ? '' : `status ${module.Status ?? ''} `}${HINT}`}
          onPress={() => open(kind, module)}
        />
      </View>
    );

  // The order of the checks matters: details win over the progress, then comes failure, and what
  // remains counts as loading.
  const kinds = () => {
    if (care) {
      return kindsFor(pet).map((kind) =>
        card(kind, care.PreventiveCareModule?.[kind.area] ?? kind.otherwise),
      );
    }
    if (hasFailed) {
      return (
        <View style={styles.whole}>
          <LoadFailure
            what="care"
            message={`We couldn’t load what ${pet.Name} is due for.`}
            onRetry={onRetry}
          />
        </View>
      );
    }
    // The placeholders come from the same list as the cards and have the same width, so the grid
    // barely moves when the details arrive.
    return kindsFor(pet).map(({ title }) => (
      <View key={title} style={styles.half}>
        <Placeholder height={CARE_CARD_HEIGHT} />
      </View>
    ));
  };

  // Five kinds at half width and the records card fill three rows of two. With no kinds above it,
  // or with the full-width notice, the records card takes a whole row.
  return (
    <View style={styles.cards}>
      {isCaredFor && kinds()}
      <View style={isCaredFor && !hasFailed ? styles.half : styles.whole}>
        <CareCard
          title="View all records"
          icon={IconAssets.ic_viewall}
          accessibilityHint={HINT}
          onPress={() => {
            fireAnalyticEvent('Pet_RecordCenter');
            onOpenRecords();
          }}
        />
      </View>
    </View>
  );
}

const HINT = 'Tap to navigate to details screen';

interface Kind {
  area: CareArea;
  title: string;
  icon: ImageSourcePropType;
  /**
   * A kind without a tag opens as usual but sends no event.
   */
  tag?: AnalyticsTag;
  /** Shown when the services send nothing about this kind of care. Without it, the card is left out then. */
  otherwise?: CareModule;
}

const planExams: Kind = {
  area: 'ComprehensiveExams',
  title: 'Comprehensive exam',
  icon: IconAssets.ic_comprehensive,
  tag: 'Pet_Expand_Comp_Exam',
};
const exams: Kind = {
  area: 'PreventivecareCheckup',
  title: 'Exams',
  icon: IconAssets.ic_comprehensive,
};
/**
 * The exotic variant below spreads this entry, so a change to the area, icon or tag here reaches
 * both.
 */
const weight: Kind = {
  area: 'WeightBodyCondition',
  title: 'Weight & body',
  icon: IconAssets.ic_weight,
  tag: 'Pet_Expand_Weight_Tracker',
};
/** Only dogs and cats have their weight tracked. */
const exoticWeight: Kind = {
  ...weight,
  title: 'Weight',
  otherwise: { Status: 'Nothing on file', StatusColor: 'gray' },
};
const vaccinations: Kind = {
  area: 'Vaccinations',
  title: 'Vaccinations',
  icon: IconAssets.ic_injection,
  tag: 'Pet_Expand_Vaccine_Tracker',
};
const dental: Kind = {
  area: 'Dental',
  title: 'Dental exams',
  icon: IconAssets.ic_dental,
  tag: 'Pet_Expand_Dental',
};
const parasites: Kind = {
  area: 'ParasiteControl',
  title: 'Parasite control',
  icon: IconAssets.ic_parasite,
  tag: 'Pet_Expand_Parasite',
};

/**
 * Both branches give five kinds, in the order they are drawn. Exotic pets get parasite control
 * before weight, other pets the reverse.
 */
const kindsFor = (pet: PetItem) => [
  pet.IsVWP ? planExams : exams,
  vaccinations,
  dental,
  ...(getPetType(pet) === PET_TYPE.EXOTIC ? [parasites, exoticWeight] : [weight, parasites]),
];

/** "2 overdue", "Up to date". For the weight the services send a word of their own. */
function statusOf({ area }: Kind, { Status, StatusColor, OverDueCount }: CareModule) {
  // A missing or unknown colour gives an empty word instead of "undefined" on the card.
  const word =
    area === 'WeightBodyCondition' ? (Status ?? '') : (StatusText[StatusColor ?? ''] ?? '');
  // With a count of 2 and the word "Overdue" this gives "2 overdue", as the first capital O is
  // lowered after a number. A count of 0 or none leaves the word as it is.
  return OverDueCount ? `${OverDueCount} ${word.replace('O', 'o')}` : word;
}

/**
 * Two cards of 48% leave 4% of the row, which space-between puts in the middle as the gap.
 */
const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 12 },
  half: { width: '48%' },
  whole: { width: '100%' },
});
