/*
 * Opens each page of the app by its route name and collects what is wrong with it. The guest walk
 * stays signed out; the client walk signs in and opens a pet first. Both leave the work to
 * `openAll`, which looks for controls that a screen reader misses in all that is drawn, and for
 * unseen texts and controls in the front page. Nothing is thrown for a fault: it is added to the
 * phone's `faults`.
 */
import type { NavigationState } from '@react-navigation/native';
import type { RouteName, Route } from '@/navigation/routes';
import { petIds } from '../../../services/data/pets';
import { handsOn } from '../hands';
import { layOut } from '../layout';
import type { Phone } from '../phone/startPhone';
import { findUnheard } from '../unheard';
import { findUnseen } from '../unseen';
import { LOADING, signIn } from './signIn';

const appointment = {
  appointmentID: 'apt-3001',
  hospitalID: 1201,
  appointmentTime: '2027-01-11T17:00:00Z',
  pet: { name: 'Biscuit', patientID: petIds.biscuit },
};

/** What some screens are never opened without. */
const PARAMS: Partial<Record<RouteName, object>> = {
  Acknowledgement: { key: appointment },
  // The id is enough: the page finds the visit in the list that Home has loaded.
  AppointmentDetails: { appointment: { AppointmentId: 'APT-3001' } },
  AuthorizationToProvideCare: { appointment },
  ClientConsent: { appointmentId: 'APT-3002' },
  ConfirmationScreen: { key: appointment },
  HospitalDetails: { hospital: { HospitalId: 1201, HospitalName: 'Lorvane Midtown' } },
  PetDetails: { petId: petIds.mochi },
  PetDetailsScreen: { petId: petIds.biscuit },
  PetInvoices: { referer: 4 },
  PetLabRecords: { referer: 5 },
  PetMedicationHistory: { referer: 6 },
  PetVaccineHistory: { referer: 7 },
  PetVisitHistory: { referer: 9 },
  Questionnaire1: { key: appointment },
  Records: { referer: 1 },
  VisitDetails: { petId: petIds.biscuit, invoiceId: 'INV-70401' },
  Summary: { appointmentId: appointment.appointmentID },
};

export async function openGuestRoutes(phone: Phone) {
  await handsOn(phone).see('Log in to your account');
  const { GUEST_ROUTES } = phone.app.routes;
  await openAll(
    phone,
    GUEST_ROUTES.filter((route) => !route.only),
  );
}

export async function openClientRoutes(phone: Phone) {
  await signIn(phone);
  // Many screens show the pet that was opened last.
  await handsOn(phone).tap('Biscuit');
  await openAll(phone, Object.values(phone.app.routes.TAB_STACKS).flat());
}

async function openAll(
  { app, faults, window, pass, root, inFront }: Phone,
  routes: readonly Route[],
) {
  const known = new Set<string>();
  // A page that several tabs share is opened once.
  for (const name of new Set(routes.map((route) => route.name))) {
    const before = faults.length;
    app.goTo(name as 'Home', PARAMS[name as 'Home']);
    await pass(LOADING);
    if (!isInFront(app.navigationRef.getRootState(), name)) faults.push('It does not open.');
    // Views come in the order in which they are drawn, so the last one with a `screenId` is the
    // innermost page in front. Without one, the first view that a finger reaches is laid out.
    const front = inFront().findLast(({ props }) => props.screenId) ?? inFront()[0];
    // Faults of the pages that still lie below have been reported before.
    const found = [...findUnheard(root()), ...findUnseen(await layOut(front, window))];
    faults.push(...found.filter((fault) => !known.has(fault)));
    for (const fault of found) known.add(fault);
    // Errors that the phone added to the same array while the page opened get its name too. For
    // `Records`, "It does not open." becomes "Records: It does not open."
    for (let index = before; index < faults.length; index++) {
      faults[index] = `${name}: ${faults[index]}`;
    }
  }
}

/**
 * Follows the active route down through the nested navigators, and a match at any level counts. A
 * route without a state of its own ends the search with false.
 */
function isInFront(state: NavigationState | undefined, name: string): boolean {
  const route = state?.routes[state.index];
  return !!route && (route.name === name || isInFront(route.state as NavigationState, name));
}
