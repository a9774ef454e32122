import type { CareArea, HighlightOrderEntry, PreventiveCareModule } from './types';

const priorities: Partial<Record<string, number>> = { red: 1, orange: 1, yellow: 2, green: 3 };
const NOTHING_TO_TELL = 4;

/** Each area with its own name, as the cards want it. */
export function nameCareAreas(module: PreventiveCareModule): PreventiveCareModule {
  const named: PreventiveCareModule = { ...module };
  for (const name of areasOf(module)) named[name] = { ...module[name], KeyValue: name };

  const { IsVwp, PreventivecareCheckup, Vaccinations } = named;
  // Without a plan the check-up takes the place of the comprehensive exam.
  if (!IsVwp && PreventivecareCheckup) PreventivecareCheckup.ModuleId = 1;
  if (Vaccinations?.GroupedList) {
    Vaccinations.GroupedList = withoutBlanks(Vaccinations.GroupedList);
  }
  return named;
}

/** "Never Given" becomes "NeverGiven", unless a group before it has that name. */
function withoutBlanks<Group>(groups: Record<string, Group>) {
  const named: Record<string, Group> = {};
  for (const [name, group] of Object.entries(groups)) named[name.replace(/\s/g, '')] ??= group;
  return named;
}

/** The order of the highlight cards: what is overdue first. The weight has a place of its own. */
export function orderHighlights(module: PreventiveCareModule): HighlightOrderEntry[] {
  return areasOf(module)
    .filter((title) => title !== 'WeightBodyCondition')
    .filter((title) => title !== 'ComprehensiveExams' || module.IsVwp !== false)
    .map((title) => ({
      title,
      sortOrder: module[title]?.ModuleId ?? 0,
      priority: priorities[module[title]?.StatusColor ?? ''] ?? NOTHING_TO_TELL,
    }))
    .filter(({ sortOrder }) => sortOrder > 0)
    .sort((one, other) => one.priority - other.priority || one.sortOrder - other.sortOrder);
}

/** In the order of the reply. */
function areasOf(module: PreventiveCareModule) {
  return Object.entries(module)
    .filter(([, area]) => typeof area === 'object' && area !== null)
    .map(([name]) => name as CareArea);
}
