import { useNavigation } from '@react-navigation/native';
import { IconButton } from '@/components/core/IconButton';
import { useSheet } from '@/components/overlays/useSheet';
import { getSelectedFiltersLength } from '@/foundation/rules/recordFilters';
import type { RecordCategoryId } from '@/foundation/tables/recordCategories';
import { tID } from '@/foundation/theme/scaling';
import { useAppSelector } from '@/store';
import { FilterSheet } from '../filter/FilterSheet';
import {
  FilterIconMode,
  filterIcons,
  getFilterIconMode,
  getFiterIconAccessiblityHint,
  getFiterIconAccessiblityLable,
} from './filterIcon';
import { useRecordList } from './useRecordList';

interface FilterButtonProps {
  id: RecordCategoryId;
  /** The title of the list that is filtered. */
  title: string;
}

/** Opens the choices by which a record list can be narrowed. */
export function FilterButton({ id, title }: FilterButtonProps) {
  const navigation = useNavigation();
  const { sheet, openSheet, closeSheet } = useSheet<'filter'>();
  const { records } = useRecordList(id);
  const applied = useAppSelector((state) => state.MY_PET_REDUCER.FILTERS[id]);
  const chosen = useAppSelector((state) => state.MY_PET_REDUCER.TEMP_FILTERS[id]);
  // A list that the filter has emptied can still be filtered otherwise.
  const isEmpty = records.length === 0 && getSelectedFiltersLength(applied) === 0;
  const mode = getFilterIconMode(isEmpty, chosen);

  const openFilter = () => {
    // The hub clears the filter of the category in its route each time that it comes to the front.
    navigation.setParams({ referer: 'filters' } as never);
    openSheet('filter');
  };

  return (
    <>
      <IconButton
        icon={filterIcons[mode]}
        size={50}
        accessibilityLabel={getFiterIconAccessiblityLable(mode, title)}
        accessibilityHint={getFiterIconAccessiblityHint(mode)}
        aria-disabled={mode === FilterIconMode.empty}
        disabled={isEmpty}
        onPress={openFilter}
        testID={tID('home/findlocation-btn')}
      />
      {sheet === 'filter' && <FilterSheet id={id} onClose={closeSheet} />}
    </>
  );
}
