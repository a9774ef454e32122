/*
 * Checks the rules for birthday order, plan lists, visit kinds, genders, ages, pictures and
 * evaluation looks, mostly on small pets built by one helper. Rules that depend on the day read
 * the system clock, so their tests set a fake time first, and a hook restores the real clock after
 * each test.
 */
import { IconAssets, ImageAssets } from '@/components/assets';
import type { PetItem } from '@/store/home/types';
import { getAgeByBirthDate, getAgeByMonths } from './ages';
import { getGender, getGenderCode, getPetTypeForPostApointments } from './petKinds';
import { getPetListByType, getPetsOfMeridorHospital, sortByBirthDay } from './petLists';
import { getImage, getPetImageUrl } from './petPictures';
import { getProfileImage } from './scheduledPet';
import { getEvaluationIcon, getEvaluationTextColor } from './statusLooks';

/**
 * Without overrides this is a living, visible dog with no plan, no visit and no photo.
 */
const pet = (Name: string, more: Partial<PetItem> = {}): PetItem => ({
  PatientGuid: Name,
  Name,
  SpeciesKey: 'Canine',
  ...more,
});
const names = (pets: PetItem[]) => pets.map(({ Name }) => Name);

afterEach(() => jest.useRealTimers());
const today = (text: string) => jest.useFakeTimers({ now: new Date(text) });

describe('birthday order', () => {
  test("starts with today's, the coming week's and the past week's birthdays", () => {
    today('2027-03-10T15:00:00');
    const pets = [
      pet('Zoe', { Birthday: '09/01/2020' }),
      pet('ben', { Birthday: null }),
      pet('Behind', { Birthday: '03/08/2020' }),
      pet('Ahead', { Birthday: '03/13/2020' }),
      pet('Far ahead', { Birthday: '03/17/2020' }),
      pet('Too far', { Birthday: '03/18/2020' }),
      pet('Today', { Birthday: '03/10/2022' }),
      pet('Last week', { Birthday: '03/03/2020' }),
      pet('Puppy', { Birthday: '03/12/2027' }),
      pet('Nearly one', { Birthday: '03/15/2026' }),
      pet('Gone', { Birthday: '03/10/2010', DeceasedPet: true }),
      pet('Hidden', { Birthday: '03/10/2010', HidePet: true }),
    ];
    // The frozen array would make an in-place sort throw, so this also shows that the caller's
    // list keeps its order.
    const sorted = sortByBirthDay(Object.freeze(pets) as PetItem[], true);
    // The window is seven days on either side: March 17 is in, March 18 is out. Within a group the
    // earlier date leads, so March 3 comes before March 8. Puppy, born this year, has no
    // anniversary yet and Gone is deceased, so both fall among the rest, sorted by name whatever
    // the capitals.
    expect(sorted.map(({ Name, order }) => `${Name} ${order}`)).toEqual([
      'Today 1',
      'Ahead 2',
      'Nearly one 2',
      'Far ahead 2',
      'Last week 3',
      'Behind 3',
      'ben 0',
      'Gone 0',
      'Puppy 0',
      'Too far 0',
      'Zoe 0',
    ]);
    // Hidden and Today share the date and the rank, so the name decides.
    expect(names(sortByBirthDay(pets, false)).slice(0, 2)).toEqual(['Hidden', 'Today']);
  });

  // On January 2, 2027 the birthday of December 30, 2026 lies three days back and gets 3. On
  // December 30 the coming January 2 belongs to 2028, a year that isn't tried, so the result is 0.
  test.each([
    ['2027-01-02T08:00:00', '12/30/2020', 3],
    ['2027-12-30T08:00:00', '01/02/2020', 0],
  ])('at the turn of the year, on %s', (now, Birthday, order) => {
    today(now);
    expect(sortByBirthDay([pet('Max', { Birthday })], true)[0].order).toBe(order);
  });
});

test('pets are listed by plan and archive', () => {
  const pets = [
    pet('plan', { IsVWP: true }),
    pet('none'),
    pet('archived plan', { IsVWP: true, HidePet: true }),
    pet('gone', { DeceasedPet: true, HidePet: true }),
  ];
  // The plan lists look at death, not at hiding, so a hidden pet still appears here.
  expect(names(getPetListByType(pets, 'VWP'))).toEqual(['plan', 'archived plan']);
  expect(names(getPetListByType(pets, 'NWP'))).toEqual(['none']);
  expect(names(getPetListByType(pets, 'ARCHIVED_NWP'))).toEqual(['gone']);
  expect(getPetListByType(null, 'VWP')).toEqual([]);
});

test('pets of the in-house practice system are found by either hospital', () => {
  const meridor = { IsMeridorHospital: true };
  const pets = [
    pet('owning', { PetInformation: { OwningHospital: meridor } }),
    pet('home', { PetInformation: { HomeHospital: meridor } }),
    pet('hidden', { HidePet: true, PetInformation: { HomeHospital: meridor } }),
    pet('other', { PetInformation: null }),
  ];
  expect(names(getPetsOfMeridorHospital(pets))).toEqual(['owning', 'home']);
});

// An empty LastVisit counts as no visit, but a plan makes up for that. The species is looked at
// before the plan, so a bird with a plan is Exotic. Signed out, even a pet with a plan is NEW.
test.each([
  [pet('Max', { LastVisit: '' }), true, 'NEW'],
  [pet('Max', { LastVisit: '03/1/2026' }), true, 'NWP'],
  [pet('Max', { IsVWP: true, LastVisit: '' }), true, 'VWP'],
  [pet('Max', { IsVWP: true, SpeciesKey: 'Avian', LastVisit: '03/1/2026' }), true, 'Exotic'],
  [pet('Max', { IsVWP: true }), false, 'NEW'],
  [null, true, 'NEW'],
])('times are asked for the kind of the pet: case %#', (which, isSignedIn, kind) =>
  expect(getPetTypeForPostApointments(which, isSignedIn)).toBe(kind),
);

// An answer other than Yes counts as not neutered, and an unsure gender gets UN and no mark even
// with Yes.
test.each([
  ['Male', 'Yes', 'MN', 'Male (N)'],
  ['Male', 'No', 'M', 'Male'],
  ['Female', 'Yes', 'FS', 'Female (S)'],
  ['Female', 'Unsure', 'F', 'Female'],
  ['Unsure', 'Yes', 'UN', 'Unsure'],
])('%s, neutered: %s', (gender, isSpayed, code, label) => {
  expect(getGenderCode({ gender, isSpayed })).toBe(code);
  expect(getGender({ TELL_US_ABOUT_PET: { MORE: { gender, isSpayed } } })).toBe(label);
});

// April 11, 2026 is one day short of eleven months and March 11, 2020 one day short of seven
// years, so both round down. A birthday ten days ahead still reads as 0 months, one three months
// ahead as no text.
test.each([
  ['03/10/2027', '0 months old', 0],
  ['02/10/2027', '1 month old', 0],
  ['04/11/2026', '10 months old', 0],
  ['03/10/2026', '1 year old', 1],
  ['02/10/2025', '2 years old', 2],
  ['03/11/2020', '6 years old', 6],
  ['03/20/2027', '0 months old', 0],
  ['06/20/2027', '', 0],
  ['unknown', '0 months old', 0],
])('the age of a pet born on %s', (birthday, text, years) => {
  today('2027-03-10T00:30:00');
  expect(getAgeByMonths(birthday)).toBe(text);
  expect(getAgeByBirthDate(birthday)).toBe(years);
});

test('a pet without a photo of its own gets the picture of its species', () => {
  const photo = pet('Max', { ProfileImageUrl: 'https://pets.example/my dog.png' });
  const generic = pet('Tom', { SpeciesKey: 'Feline', ProfileImageUrl: '/Generic-pets/cat 1.png' });
  expect(getPetImageUrl(photo)).toEqual({ uri: 'https://pets.example/my%20dog.png' });
  expect(getPetImageUrl(generic)).toBe(ImageAssets.cat);
  expect(getImage('', 'guinea pig', true)).toBe(ImageAssets.add_pet.guineapig);
  expect(getImage(null, 'dragon', false)).toBe(IconAssets.dogIcon);

  const client = { USER_INFO: { UserEmail: 'ann@lorvane.example' } };
  const guestPet = { SPECIES: { Description: 'Dog' } };
  const schedule = (PetItem: PetItem | null) => ({ PetItem, ABOUT_PET: guestPet }) as never;
  // The same generic address yields the species picture for VisitType, but stays an address, with
  // its blank encoded, for EverythingLooksOk.
  expect(getProfileImage(client, schedule(generic), 'VisitType')).toBe(ImageAssets.cat);
  expect(getProfileImage(client, schedule(generic), 'EverythingLooksOk')).toEqual({
    uri: '/Generic-pets/cat%201.png',
  });
  expect(getProfileImage({ USER_INFO: null }, schedule(null), 'VisitType', true)).toBe(
    ImageAssets.dogCircular,
  );
});

test('an evaluation is recognised whatever its case and blanks', () => {
  expect(getEvaluationIcon('  Above NORMAL ')).toBe(IconAssets.lab_results.above_below_normal);
  // Blank text and an unknown word get different icons.
  expect(getEvaluationIcon('   ')).toBe(IconAssets.lab_results.grey_close);
  expect(getEvaluationIcon('pending')).toBe(IconAssets.lab_results.grey);
  expect(getEvaluationTextColor('Negative')).toBe('#006C93');
});
