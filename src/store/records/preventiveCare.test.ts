import { nameCareAreas, orderHighlights } from './preventiveCare';
import type { PreventiveCareModule } from './types';

const areas: PreventiveCareModule = {
  ComprehensiveExams: { ModuleId: 1, StatusColor: 'green' },
  PreventivecareCheckup: { ModuleId: 2, StatusColor: 'green' },
  Vaccinations: {
    ModuleId: 3,
    StatusColor: 'orange',
    GroupedList: { 'Never Given': [{ Name: 'Rabies' }], NeverGiven: [] },
  },
  Dental: { ModuleId: 4, StatusColor: 'yellow' },
  ParasiteControl: { ModuleId: 0, StatusColor: 'red' },
  WeightBodyCondition: { ModuleId: 6, StatusColor: 'red' },
};

test.each([
  [true, ['Vaccinations', 'Dental', 'ComprehensiveExams', 'PreventivecareCheckup']],
  [false, ['Vaccinations', 'Dental', 'PreventivecareCheckup']],
])('with a plan: %s, overdue highlights come first', (IsVwp, titles) => {
  const module = nameCareAreas({ IsVwp, ...areas });
  expect(orderHighlights(module).map(({ title }) => title)).toEqual(titles);
  expect(module.PreventivecareCheckup?.ModuleId).toBe(IsVwp ? 2 : 1);
  expect(module.Vaccinations).toMatchObject({
    KeyValue: 'Vaccinations',
    GroupedList: { NeverGiven: [{ Name: 'Rabies' }] },
  });
});
