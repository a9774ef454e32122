import type { ChosenCare, DueItem } from '@/store/appointments/checkinTypes';

/** What is due of one kind. */
export interface PreventiveGroup {
  category: string;
  /** 1 is a vaccine, 2 a parasite control. */
  categoryID: number;
  items: DueItem[];
}

/** What is due, by its category. Rabies is a vaccination like the others. */
export function preventiveGroups(items: readonly DueItem[] | null | undefined): PreventiveGroup[] {
  const groups = new Map<string, PreventiveGroup>();
  for (const item of items ?? []) {
    const { category, categoryID } =
      item.category === 'Rabies' ? { category: 'Vaccinations', categoryID: 1 } : item;
    const others = groups.get(category)?.items ?? [];
    groups.set(category, { category, categoryID, items: [...others, item] });
  }
  return [...groups.values()];
}

/** The chosen items as they are saved; nothing when there are none. */
export function careAnswer(
  groups: PreventiveGroup[],
  chosen: readonly DueItem[],
): ChosenCare | undefined {
  const chosenOf = (id: number) =>
    groups
      .filter(({ categoryID }) => categoryID === id)
      .flatMap(({ items }) => items.filter((item) => chosen.includes(item)));

  const vaccinations = chosenOf(1).map(({ vaccinationName, status, dueDate }) => ({
    vaccinationName,
    status,
    dueDate,
  }));
  const parasiteControl = chosenOf(2).map(
    ({ category, parasiteControlName, dosage, status, dueDate }) => ({
      parasiteControlName: category,
      medicationName: parasiteControlName,
      dosage,
      status,
      dueDate,
    }),
  );
  if (!vaccinations.length && !parasiteControl.length) return undefined;
  return {
    ...(vaccinations.length > 0 && { vaccinations }),
    ...(parasiteControl.length > 0 && { parasiteControl }),
  };
}
