import { useState } from 'react';
import { LRVFilterSearch } from '@/components/inputs/LRVFilterSearch';
import { tID } from '@/foundation/theme/scaling';
import type { FilterOption, RecordFilterFacet } from '@/store/records/types';

interface SearchFilterItemProps {
  facet: RecordFilterFacet;
  /** Chooses an option, or takes that back. */
  onSelect: (option: FilterOption) => void;
}

/** Check boxes for the names that occur in the records, which can be searched. */
export function SearchFilterItem({ facet, onSelect }: SearchFilterItemProps) {
  const [query, setQuery] = useState('');
  const wanted = query.toLowerCase();

  return (
    <LRVFilterSearch
      data={facet.options.filter(({ label }) => label.toLowerCase().includes(wanted))}
      selected={facet.selected}
      onSelect={onSelect}
      onTextChange={setQuery}
      testID={tID('filter-search/medication-history')}
    />
  );
}
