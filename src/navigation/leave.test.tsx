/*
 * Walks whole roads through the navigation functions and checks where each one ends. The steps of
 * a road run in turn on newly opened tabs; then the tab in front and the names of the pages above
 * the first one in the pets' and the visits' tabs are compared. The small functions at the top are
 * steps that several roads share.
 */
import { act } from '@testing-library/react-native';
import { openPages, openTabs } from '@/testing/openTabs';
import { beginSteps, goTo, leavePetPage, leaveTo, leaveToSchedule, openAlone } from '.';
import type { TabName } from './routes';
import { tabInFront } from './stacks';

const petId = 'biscuit';
const toSchedule = () => goTo('ScheduleStack', { screen: 'AppointmentStack' });
/**
 * `leaveTo` closes the page in front with the other steps of its task, but an unfinished booking
 * above `Home` stays and is shown.
 */
const toPets = () => leaveTo('Home');
const book = () => beginSteps('WhoAreWeScheduling', {});
const addPet = () => {
  goTo('AddPet');
  goTo('ReviewPet', { petId, isPetDetails: true });
};

interface Road {
  steps: (() => void)[];
  /** What lies above the first page of each tab. */
  pets?: string[];
  visits?: string[];
  /**
   * The tab that is in front after the last step.
   */
  front: TabName;
}

/**
 * A step need not start in the tab where its task is: in the road on with a booking,
 * `ChoseLocations` is asked for from the visits' tab and opens above `EverythingLooksOk` in the
 * pets' tab.
 */
const roads: Record<string, Road> = {
  'nowhere by a link to a page for guests': {
    steps: [() => beginSteps('SignUpForMyLorvane', { clientID: 'LRV7Q2X' })],
    front: 'PetStack',
  },
  'out of a booking for a pet that was added in an earlier one': {
    steps: [toSchedule, book, addPet, () => beginSteps('WhyAreYouComingIn', {}), toPets],
    front: 'PetStack',
  },
  'home from a pet that was added for a visit, which goes on': {
    steps: [toSchedule, book, addPet, toPets],
    visits: ['WhoAreWeScheduling'],
    front: 'PetStack',
  },
  'on with a booking from another tab': {
    steps: [book, () => goTo('EverythingLooksOk'), toSchedule, () => goTo('ChoseLocations', {})],
    pets: ['WhoAreWeScheduling', 'EverythingLooksOk', 'ChoseLocations'],
    front: 'PetStack',
  },
  'back to the account from one of its pages': {
    steps: [() => goTo('YourProfile'), () => goTo('Settings'), () => leaveTo('YourProfile')],
    pets: ['YourProfile'],
    front: 'PetStack',
  },
  'home from a pet that was opened there': {
    steps: [() => openAlone('PetStack', 'PetDetailsScreen', { petId }), leavePetPage],
    front: 'PetStack',
  },
  'back to the records from a pet that was opened there': {
    steps: [
      () => openAlone('PetStack', 'PetDetailsScreen', { petId, routeName: 'Resource' }),
      leavePetPage,
    ],
    front: 'ChatStack',
  },
  'to the visits from a pet’s page': {
    steps: [() => goTo('PetVisitHistory', { petId }), leaveToSchedule],
    visits: ['MySchedule'],
    front: 'ScheduleStack',
  },
  'home, with a booking left open in its tab': {
    steps: [book, toSchedule, toPets],
    pets: ['WhoAreWeScheduling'],
    front: 'PetStack',
  },
};

// A road that leaves out `pets` or `visits` expects nothing above the first page of that tab.
test.each(Object.entries(roads))('%s', async (_, { steps, pets = [], visits = [], front }) => {
  await openTabs();
  const [home] = openPages('PetStack');
  // Each step has an `act` of its own, so that the next one reads the stacks as this one left
  // them.
  for (const step of steps) await act(async () => step());
  const above = (tab: TabName) =>
    openPages(tab)
      .slice(1)
      .map(({ name }) => name);
  expect([tabInFront(), above('PetStack'), above('ScheduleStack')]).toEqual([front, pets, visits]);
  // As it was left, not a new one.
  expect(openPages('PetStack')[0].key).toBe(home.key);
});
