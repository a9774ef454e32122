import { IconAssets } from '@/components/assets';
import type { RecordFilterFacet } from '@/store/records/types';

/** The states of a record list's filter button. */
export enum FilterIconMode {
  loading = 1,
  /** There is something to choose, and nothing is chosen. */
  disable,
  /** A choice is applied. */
  enable,
  /** There is nothing to filter. */
  empty,
}

export const filterIcons = {
  [FilterIconMode.loading]: IconAssets.ic_filter_disabled,
  [FilterIconMode.disable]: IconAssets.ic_filter_enabled,
  [FilterIconMode.enable]: IconAssets.ic_filter_applied,
  [FilterIconMode.empty]: IconAssets.ic_filter_disabled,
};

const isInert = (mode: FilterIconMode) =>
  mode === FilterIconMode.loading || mode === FilterIconMode.empty;

export function getFilterIconMode(isEmpty: boolean, choices: RecordFilterFacet[] | null) {
  if (isEmpty) return FilterIconMode.empty;
  const hasChoice = choices?.some(({ selected }) => selected.length > 0);
  return hasChoice ? FilterIconMode.enable : FilterIconMode.disable;
}

export function getFiterIconAccessiblityLable(mode: FilterIconMode, title: string) {
  if (isInert(mode)) return 'Apply filters Disabled. Select filters to enable.';
  return mode === FilterIconMode.enable ? `Filter ${title} Filter applied.` : `Filter  ${title}.`;
}

export const getFiterIconAccessiblityHint = (mode: FilterIconMode) =>
  isInert(mode) ? 'Select filters to enable.' : '';
