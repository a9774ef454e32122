import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { IconAssets } from '@/components/assets';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { readDate } from '@/foundation/rules/dates';
import { RecordCategoryId } from '@/foundation/tables/recordCategories';
import { MY_PET_TEXTS as texts } from '@/foundation/tables/texts/MY_PET_TEXTS';
import { Theme } from '@/foundation/theme/Theme';
import { useNavigationHistory } from '@/navigation/NavigationHistory';
import { store, useAppDispatch, useAppSelector } from '@/store';
import { THERAPEUTIC_DIET } from '@/store/records/filters/generateFilterData';
import { initFilterAction } from '@/store/records/requests';
import { setTempFiltersData } from '@/store/records/slice';
import type { MedicationRecord, RecordFilterFacet } from '@/store/records/types';
import { OfferCard } from './OfferCard';
import { Section } from './Section';

const id = RecordCategoryId.Medications;

/** The way to the pet's diets, while one of them can be bought with its DietPass. */
export function TherapeuticDiets() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { navigateTo } = useNavigationHistory();
  const medications = useAppSelector(
    (state) => state.MY_PET_REDUCER.PET_RECORD_CENTER_DETAILS?.MedicationsList,
  );
  if (!medications?.some(hasDietPass)) return null;

  const showDiets = () => {
    fireAnalyticEvent('Pet_Overview_Therapeutic_Card');
    const { FILTERS } = store.getState().MY_PET_REDUCER;
    const facets = FILTERS[id];
    if (!facets) return;
    const filters = { ...FILTERS, [id]: facets.map(chooseDiets) };
    dispatch(setTempFiltersData(filters));
    dispatch(
      initFilterAction({
        action: 'apply',
        id,
        FILTERS: filters,
        onSuccess: () => navigateTo('PetMedicationHistory', navigation),
      }),
    );
  };

  return (
    <Section>
      <OfferCard
        picture={IconAssets.THERAPEUTIC}
        title={texts.THERAPEUTIC_DIETS}
        text={texts.THERAPEUTIC}
        button="View DietPasses"
        color={Theme.colors.background.stongGreen}
        accessibilityLabel={`${texts.THERAPEUTIC_DIETS}. ${texts.THERAPEUTIC}. View DietPasses`}
        accessibilityHint="Tap to navigate to Dietpasses"
        testID="petDetails/touch-top"
        onPress={showDiets}
      />
    </Section>
  );
}

function hasDietPass({ IsDPxeligible, DPxExpiryDate }: MedicationRecord) {
  const end = readDate(DPxExpiryDate);
  return IsDPxeligible && end !== undefined && end > new Date();
}

/** A second tap must not take the choice back. */
const chooseDiets = (facet: RecordFilterFacet): RecordFilterFacet =>
  facet.key === 'Type'
    ? { ...facet, selected: facet.options.filter((option) => option.label === THERAPEUTIC_DIET) }
    : facet;
