import { readDate } from '@/foundation/rules/dates';
import { RecordCategoryId } from '@/foundation/tables/recordCategories';
import { useOpenPetPage } from '@/navigation';
import { store, useAppDispatch, useAppSelector } from '@/store';
import { THERAPEUTIC_DIET } from '@/store/records/filters/generateFilterData';
import { initFilterAction } from '@/store/records/requests';
import { setTempFiltersData } from '@/store/records/slice';
import type { MedicationRecord, RecordFilterFacet } from '@/store/records/types';

const id = RecordCategoryId.Medications;

/** Whether one of the pet's diets can be bought with its DietPass, and the way to them. */
export function useDietPasses() {
  const dispatch = useAppDispatch();
  const openPetPage = useOpenPetPage();
  const medications = useAppSelector(
    (state) => state.MY_PET_REDUCER.PET_RECORD_CENTER_DETAILS?.MedicationsList,
  );

  const showDiets = () => {
    const showMedications = () => openPetPage('PetMedicationHistory');
    const { FILTERS } = store.getState().MY_PET_REDUCER;
    const facets = FILTERS[id];
    // Without all parts of the records there is no filter to set.
    if (!facets) return showMedications();
    const filters = { ...FILTERS, [id]: facets.map(chooseDiets) };
    dispatch(setTempFiltersData(filters));
    dispatch(
      initFilterAction({
        action: 'apply',
        id,
        FILTERS: filters,
        onSuccess: showMedications,
      }),
    );
  };

  return { hasDietPass: Boolean(medications?.some(isValid)), showDiets };
}

function isValid({ IsDPxeligible, DPxExpiryDate }: MedicationRecord) {
  const end = readDate(DPxExpiryDate);
  return IsDPxeligible && end !== undefined && end > new Date();
}

/** Chooses the diets in the filter, whatever was chosen before: a second tap must not take that back. */
const chooseDiets = (facet: RecordFilterFacet): RecordFilterFacet =>
  facet.key === 'Type'
    ? { ...facet, selected: facet.options.filter((option) => option.label === THERAPEUTIC_DIET) }
    : facet;
