/*
 * Works out from past visits which care a pet needs next, and shapes it into the care report. The
 * species picks a list of advised items, `follow` finds the latest visit with each item and adds
 * its interval, and `dueStatus` turns the resulting date into a status and a colour. Exams and
 * dental care have no such list; they are found by the text of a visit's reason. Nothing is
 * stored, so the result follows the visits and the present day.
 */
import dayjs from 'dayjs';
import type { CareModule, DueItem, PreventiveCare } from '@/store/records/types';
import type { Pet } from './data/pets';
import type { Visit } from './data/visits';
import { addMonths, now, type WallClock, write } from './dates';

/** A vaccine or a parasite control that a species should have. */
export interface CareItem {
  name: string;
  category: string;
  /**
   * Both dates are missing if no visit shows the item.
   */
  given?: WallClock;
  due?: WallClock;
  doNotGive: boolean;
}

interface Advice {
  name: string;
  category: string;
  /**
   * Months from one dose to the next.
   */
  months: number;
  doNotGive?: boolean;
}

const vaccines: Record<string, Advice[]> = {
  Canine: [
    vaccine('Rabies'),
    vaccine('Distemper/Parvo combination'),
    vaccine('Leptospirosis'),
    vaccine('Bordetella'),
    vaccine('Canine influenza'),
    vaccine('Lyme disease'),
  ],
  Feline: [vaccine('Rabies'), vaccine('Feline distemper combination'), vaccine('Feline leukemia')],
};

const parasiteControls: Record<string, Advice[]> = {
  Canine: [
    { name: 'Heartworm chewable, 12 months', category: 'Heartworm', months: 12 },
    { name: 'Flea and tick chewable, 12 months', category: 'Flea and tick', months: 12 },
    { name: 'Tick collar', category: 'Tick collar', months: 8, doNotGive: true },
  ],
  Feline: [
    { name: 'Flea and worm topical, 3 months', category: 'Flea and intestinal worms', months: 3 },
    { name: 'Heartworm topical', category: 'Heartworm', months: 1 },
  ],
};

function vaccine(name: string): Advice {
  return { name, category: 'Vaccinations', months: 12 };
}

/**
 * The visits must already be those of this pet, as nothing here compares them with it.
 */
export const vaccinesOf = (pet: Pet, visits: Visit[]) =>
  follow(vaccines, pet, visits, (visit) => visit.vaccines);

export const parasiteControlOf = (pet: Pet, visits: Visit[]) =>
  follow(parasiteControls, pet, visits, (visit) => visit.medications.map(({ name }) => name));

/** When each advised item was given last, and when it is due again. */
function follow(
  advice: Record<string, Advice[]>,
  pet: Pet,
  visits: Visit[],
  itemsOf: (visit: Visit) => string[],
): CareItem[] {
  // A species without a list gets no items rather than an error.
  const advised = advice[pet.PetInformation.Species ?? ''] ?? [];
  return advised.map(({ name, category, months, doNotGive = false }) => {
    // Names are compared whole, so the advice must be spelled exactly as in the visits; renaming
    // an item here would make it look never given.
    const given = latest(visits.filter((visit) => itemsOf(visit).includes(name)));
    // Something given on 10 March with an interval of 12 months is due on 10 March of the next
    // year.
    return { name, category, given, due: given && addMonths(months, given), doNotGive };
  });
}

/**
 * The times sort correctly as text, because year, month and day come first. `map` makes a new
 * array, so sorting leaves the visits as they were, and an empty list gives undefined.
 */
const latest = (visits: Visit[]): WallClock | undefined =>
  visits
    .map(({ start }) => start)
    .sort()
    .at(-1);

export function dueStatus(due: WallClock | undefined) {
  if (!due) return { Status: 'Nothing on file', StatusColor: 'gray' };
  // Counted from the start of today, so that something due today isn't overdue yet. From 0 to 30
  // days it is due soon; at 31 the status becomes "Next due".
  const days = dayjs(due).diff(dayjs(now()).startOf('day'), 'day');
  if (days < 0) return { Status: 'Overdue', StatusColor: 'red' };
  if (days <= 30) return { Status: 'Due soon', StatusColor: 'yellow' };
  return { Status: 'Next due', StatusColor: 'green' };
}

export function preventiveCare(pet: Pet, visits: Visit[]): PreventiveCare {
  // Holds all advised vaccines, also those never given. Below, the ones with a due date go into
  // `DueDates` and the others into the "Never Given" group.
  const given = vaccinesOf(pet, visits);
  // The next exam is due six months after the last visit with "exam" in its reason. The same date
  // serves both the exam and the checkup module.
  const exam = nextAfter(visits, /exam/i, 6);
  const { bodyScore, weights } = pet;
  // Where `careModule` is spread it must come first: the fields after it replace its empty
  // `DueDates` and, for weight, its "Nothing on file" status.
  return {
    Name: pet.Name,
    IsExotic: !['Canine', 'Feline'].includes(pet.PetInformation.Species ?? ''),
    PreventiveCareModule: {
      IsVwp: pet.IsVWP,
      ComprehensiveExams: careModule(2, [exam]),
      PreventivecareCheckup: careModule(3, [exam]),
      Vaccinations: {
        ...careModule(
          4,
          given.map(({ due }) => due),
        ),
        DueDates: given.filter(({ due }) => due).map(dueItem),
        GroupedList: {
          'Never Given': given.filter(({ due }) => !due).map(({ name }) => ({ Name: name })),
        },
      },
      Dental: careModule(5, [nextAfter(visits, /dental/i, 12)]),
      ParasiteControl: {
        ...careModule(
          6,
          parasiteControlOf(pet, visits).map(({ due }) => due),
        ),
        DueDates: parasiteControlOf(pet, visits).map(dueItem),
      },
      WeightBodyCondition: {
        ...careModule(7, []),
        ...weightStatus(bodyScore),
        Score: bodyScore,
        DataPoints: weights.map(({ date, pounds }) => ({
          RecordedDate: write(date, 'MM/DD/YYYY'),
          Weight: pounds,
        })),
      },
    },
  };
}

function nextAfter(visits: Visit[], reason: RegExp, months: number) {
  // The patterns must stay without the `g` flag, since `test` would then remember its position
  // from one visit to the next.
  const last = latest(visits.filter((visit) => reason.test(visit.reason)));
  return last && addMonths(months, last);
}

/** A care area is as urgent as its most urgent item. */
function careModule(ModuleId: number, dues: (WallClock | undefined)[]): CareModule {
  // Sorted, the earliest date comes first and sets the status. Items without a date are left out,
  // so one due ten days ago, one due in twenty and one never given make the area overdue with a
  // count of 1.
  const known = dues.filter((due) => due !== undefined).sort();
  return {
    ModuleId,
    ...dueStatus(known[0]),
    DueDate: known[0] ? write(known[0], 'MMM D, YYYY') : '',
    DueDates: [],
    OverDueCount: known.filter((due) => dueStatus(due).Status === 'Overdue').length,
  };
}

/**
 * Parasite controls arrive here even if never given, hence the texts for missing dates; vaccines
 * without a due date have been filtered out before.
 */
function dueItem({ name, category, given, due, doNotGive }: CareItem): DueItem {
  return {
    Name: name,
    Category: category,
    ...dueStatus(due),
    ReceivedDate: given ? write(given, 'MMM D, YYYY') : 'Never',
    DueDate: due ? write(due, 'MMM D, YYYY') : 'N/A',
    IsDoNotGive: doNotGive,
  };
}

function weightStatus(bodyScore: number) {
  // Zero stands for no score and must be tested first, or it would count as underweight. Scores of
  // 4 and 5 are healthy.
  if (bodyScore === 0) return { Status: 'Nothing on file', StatusColor: 'gray' };
  if (bodyScore > 5) return { Status: 'Overweight', StatusColor: 'yellow' };
  if (bodyScore < 4) return { Status: 'Underweight', StatusColor: 'yellow' };
  return { Status: 'Healthy weight', StatusColor: 'green' };
}
