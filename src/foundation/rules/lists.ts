/** Takes the item out of the list, or adds it when it isn't there. */
export function selectAndDeSelectItem<Item>(item: Item, list: readonly Item[]): Item[] {
  return list.includes(item) ? list.filter((each) => each !== item) : [...list, item];
}

/** The list, or what the function finds when it is empty. */
export function getDataOrFilteredArray<Item>(list: Item[], findOthers: () => Item[]): Item[] {
  return list.length > 0 ? list : findOthers();
}

/** One page of a list; pages count from 1. */
export function getPaginatedItems<Item>(items: readonly Item[], page = 1, pageSize = 100) {
  const current = Math.max(1, page);
  const start = (current - 1) * pageSize;
  return {
    page: current,
    pageSize,
    total: items.length,
    total_pages: Math.ceil(items.length / pageSize),
    data: items.slice(start, start + pageSize),
  };
}

/** A sorted copy; entries with equal keys keep their order. */
export const sortBy = <Item>(
  list: readonly Item[] | null | undefined,
  keyOf: (item: Item) => string | number,
) =>
  [...(list ?? [])].sort((one, other) => {
    const [first, second] = [keyOf(one), keyOf(other)];
    return first < second ? -1 : Number(first > second);
  });

/** The entries by a name of theirs; capitals come before small letters, entries without one last. */
export const byName = <Item>(
  list: readonly Item[] | null | undefined,
  nameOf: (item: Item) => string | null | undefined,
) => sortBy(list, (item) => nameOf(item) || '\uffff');
