import type { RecordFilterFacet } from '@/store/records/types';

/** How many values are chosen in the first of a category's facets that has any. */
export function getSelectedFiltersLength(facets: RecordFilterFacet[] | null) {
  return facets?.slice(0, 4).find((facet) => facet.selected.length > 0)?.selected.length ?? 0;
}

/** Is the list narrowed by names only? They are the first facet of the searchable categories. */
export function isOnlySearchTypeFilterSelected(facets: RecordFilterFacet[] | null) {
  const [first, ...others] = facets?.slice(0, 3) ?? [];
  return (
    first?.selected.length > 0 &&
    others.length === 2 &&
    others.every((facet) => facet.selected.length === 0)
  );
}

/** The record carousel with the item at the index chosen. */
export function getUpdatedRecordCarouselData<Item extends object>(
  items: readonly Item[],
  selected: number,
) {
  return items.map((item, index) => ({ ...item, isSelected: index === selected }));
}
