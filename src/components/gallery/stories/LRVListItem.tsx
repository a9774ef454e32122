/*
 * Shows a single list row in its selected state.
 */
import { LRVListItem } from '@/components/unlinked/LRVListItem';

export const Chosen = () => (
  <LRVListItem text="Preventive care" uniqueID={1} isSelected onClick={() => undefined} />
);
