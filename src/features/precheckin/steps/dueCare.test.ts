/*
 * Checks how due items are grouped for display and how the chosen ones are turned into what gets
 * saved. The groups are built once from four items and shared by both tests, which don't change
 * them.
 */
import type { DueItem } from '@/store/appointments/checkinTypes';
import { careAnswer, preventiveGroups } from './dueCare';

const due = { status: 'Overdue', dueDate: '2027-01-10' };
/**
 * Carries a category and id of its own, so the grouping has to replace both.
 */
const rabies: DueItem = { ...due, category: 'Rabies', categoryID: 9, vaccinationName: 'Rabies' };
const chewable: DueItem = {
  ...due,
  category: 'Heartworm',
  categoryID: 2,
  parasiteControlName: 'Chewable',
  dosage: '1 a month',
};
const bordetella: DueItem = {
  ...due,
  category: 'Vaccinations',
  categoryID: 1,
  vaccinationName: 'Bordetella',
};
const unknown: DueItem = { ...due, category: 'Grooming', categoryID: 3 };
const groups = preventiveGroups([rabies, chewable, bordetella, unknown]);

// Groups stand in the order in which they first appear: rabies opens Vaccinations, and bordetella
// joins it although it comes third.
test('rabies stands among the vaccinations', () => {
  expect(groups).toEqual([
    { category: 'Vaccinations', categoryID: 1, items: [rabies, bordetella] },
    { category: 'Heartworm', categoryID: 2, items: [chewable] },
    { category: 'Grooming', categoryID: 3, items: [unknown] },
  ]);
});

test('only what was chosen is saved, as the service names it', () => {
  // The choice is given in another order than the groups; the result follows the groups. For
  // parasites the category becomes the name and the product becomes medicationName.
  expect(careAnswer(groups, [bordetella, chewable, rabies])).toEqual({
    vaccinations: [
      { vaccinationName: 'Rabies', ...due },
      { vaccinationName: 'Bordetella', ...due },
    ],
    parasiteControl: [
      {
        parasiteControlName: 'Heartworm',
        medicationName: 'Chewable',
        dosage: '1 a month',
        ...due,
      },
    ],
  });
  expect(careAnswer(groups, [rabies])).not.toHaveProperty('parasiteControl');
  // Category 3 is neither of the two saved kinds, so nothing is left to save.
  expect(careAnswer(groups, [unknown])).toBeUndefined();
});
