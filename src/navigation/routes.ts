/*
 * Holds the navigation tables as plain data and derives the route types from them. `routes` keeps
 * each name as a literal type, so `RouteName` is read off the tables, and `Params`, `RouteParams`,
 * `PetRouteName` and `Opening` are computed from it together with `ScreenParams`. At run time
 * `stacks.ts` searches `TAB_STACKS` to find the tab that can show a page, while `unfinished.ts`
 * searches `STEPS` to learn which pages must stay open. The booking and log tables are constants
 * that other tables spread, so they have to be declared above them.
 */
import type { HeaderParams } from '@/components/contracts';
import type { NewPet } from '@/components/pet-form/petFacts';
import type { AnalyticsTag } from '@/foundation/tables/tags';
import type { PrecheckinAnswers } from '@/store/appointments/checkinTypes';
import type {
  PastAppointment,
  SvxAppointment,
  UpcomingAppointment,
} from '@/store/appointments/types';
import type { BookedVisit } from '@/store/booking/types';
import type { HospitalRecord } from '@/store/hospitals/types';
import type { DateGroup, LabResult } from '@/store/records/types';

/** One route of a stack. Without `component` the screen is named like the route. */
export interface Route<Name extends string = string> {
  /**
   * `Name` is inferred from the literals, so a table with 'Shop' and 'Developer' has the type
   * `'Shop' | 'Developer'`. Widened to `string`, it would make `RouteName` accept any text.
   */
  name: Name;
  /**
   * This is a plain string, so the compiler doesn't notice a misspelled one. It needn't resemble
   * the route's name: the route `CareTalk` loads `Chat`, while the route `Chat` loads
   * `ChatLanding`.
   */
  component?: string;
  /** An absent title shows the route's name, an empty one nothing. */
  title?: string;
  /** Shows the stack's header. */
  header?: boolean;
  /**
   * With 'transparentModal' the page below stays visible behind this one. In the tables `swipe`
   * stands only beside 'modal'.
   */
  presentation?: 'modal' | 'transparentModal';
  /** Closes with a swipe. */
  swipe?: boolean;
  /**
   * React Navigation merges these below the parameters of the call that opens the route, so a
   * `referer` given there wins. The same route can start differently in each stack:
   * `FindNearByLocation` gets 'Home' among the pets, 'UpcomingAppointments' in the schedule and
   * nothing for guests.
   */
  initialParams?: { referer: string };
  /** Part of the guest stack only while the splash or the onboarding is due. */
  only?: 'splash' | 'onboarding';
}

/** A table keeps its routes' names: `RouteName` is what the tables hold. */
const routes = <const Name extends string>(table: readonly Route<Name>[]) => table;

/**
 * What the screens take, beside the header's own parameters. What a page is about stands here: the pet, the
 * visit, the hospital, by names that `subjectOf` knows. By the time that somebody comes back to the page, the
 * store may hold another pet.
 */
interface ScreenParams {
  Acknowledgement: CheckInParams;
  /**
   * `appointment` is required, so `Opening` demands parameters for this route. `subjectOf` takes
   * the visit's `AppointmentId` from it: with the id 42 the subject is ",,,42,,", and the details
   * of two different visits may therefore lie on each other.
   */
  AppointmentDetails: { appointment: UpcomingAppointment };
  /**
   * A string here and in `MySchedule`, whereas `key` in `CheckInParams` is a whole appointment.
   * Parameters can't be handed from one kind of page to the other.
   */
  AptTrackProgress: { key?: string };
  AuthorizationToProvideCare: { appointment?: SvxAppointment };
  Breeds: { fromScreen?: string };
  /** Only from "contactInfo" the page has a header. */
  CanWeReachOut: { from?: string };
  CareTalk: { chatType?: 'CareTalk' };
  /** With the flag the page shows the day that is already selected, not today. */
  ChoseLocations: { shouldTrackFocus?: boolean };
  /**
   * `subjectOf` puts this id in the same place as the `AppointmentId` of an `appointment` or a
   * `historyItem`, and prefers this one if both are given.
   */
  ClientConsent: { appointmentId: string };
  /**
   * Takes the parameters of the check-in steps without being listed in `STEPS.checkIn`, so
   * `isUnfinished` holds for it only if its screen registers a reason through `useUnfinished`.
   */
  ConfirmationScreen: CheckInParams;
  Developer: { env?: string };
  FindNearByLocation: { referer?: string; navigateTo?: string; from?: string };
  /** With a referer the page leads to an account, not to a visit. */
  HaveWeMet: { referer?: string; hospital?: HospitalRecord | null };
  /**
   * The route belongs to `BOOKING_ROUTES` but not to `STEPS.booking`. An open page of it alone
   * therefore doesn't make `isBookingOpen` in `stacks.ts` true.
   */
  HospitalDetails: { hospital: HospitalRecord; referer?: string; navigateTo?: string };
  /** One day's tests. */
  ListTestLabResult: PetParams & { listLabs: DateGroup<LabResult> };
  Login: { referer?: string };
  /**
   * The component behind this route, `MySchedules`, also serves the tab `UpcomingAppointments`.
   * That name has no entry here, so its type offers just the header's parameters.
   */
  MySchedule: { key?: string; showAppointmentExpiredMessage?: boolean };
  /**
   * Because the type includes `petId`, this route becomes a `PetRouteName`, and `useOpenPetPage`
   * accepts it without the caller naming the pet.
   */
  MyPetUpdatePetImage: PetParams;
  NotesForTheVet: ReasonParams;
  /**
   * Read by `subjectOf` when there is no `appointment`: the two members share one place in the
   * subject, and the route's name keeps the two kinds of page apart.
   */
  PastAppointmentDetails: { historyItem: PastAppointment };
  PaymentDetails: PetParams;
  PetBoarderHealthInfo: RecordsParams;
  /** Where a saved document lies. */
  PdfViewer: { path: string };
  PetDetails: PetParams;
  /**
   * Mind the crossed names in `PET_ROUTES`: this route loads the component `PetDetails`, while the
   * route `PetDetails` loads `PetDetailsStack`.
   */
  PetDetailsScreen: PetParams;
  PetExamTherapyReports: RecordsParams;
  PetInvoices: RecordsParams;
  PetLabRecords: RecordsParams;
  PetMedicalSummaryReports: RecordsParams;
  PetMedicationHistory: RecordsParams;
  PetVaccineHistory: RecordsParams;
  PetVisitHistory: RecordsParams;
  PetVisitSummaries: RecordsParams;
  Questionnaire1: CheckInParams;
  Questionnaire2: CheckInParams;
  Questionnaire3: CheckInParams & { userTyedText?: string };
  Questionnaire4: CheckInParams;
  Questionnaire5: CheckInParams;
  Questionnaire6: CheckInParams;
  /** The referer is a record category (1 to 9), "filters" or "highlights". */
  Records: RecordsParams;
  /**
   * The table's initial parameters supply `referer` but no `petId`, so the pet has to come from
   * whoever opens the page; `useOpenPetPage` copies it from the page on top.
   */
  RecordsFilter: RecordsParams;
  ResetPassword: { token?: string };
  /** The pet that was added, or one that was archived or brought back. */
  ReviewPet: { pet: NewPet; patientID: string } | (PetParams & { isPetDetails: true });
  /** A page of the schedule's tab. */
  ScheduleStack: { screen?: RouteName; params?: object };
  SignUpForMyLorvane: { clientID?: string };
  Summary: { appointmentId?: string };
  VerifyID: { clientId?: string };
  VisitDetails: PetParams & {
    /**
     * Part of the page's subject: for the pet "p1" and the invoice "7" it is ",p1,7,,,", so two
     * invoices of one pet count as different pages in `showPages`. `useOpenPetPage` takes all
     * parameters as optional, so there the compiler doesn't ask for this id and the caller must
     * remember it.
     */
    invoiceId: string;
    isInvoice?: boolean;
    isFromPetRecords?: boolean;
    /** The event that is reported once the visit has loaded. */
    shownTag?: AnalyticsTag;
  };
  VisitSummaryModel: RecordsParams;
  WeightTracker: PetParams;
  /**
   * In `SCHEDULE_ROUTES` this route loads the component `Breeds`, so its parameters have to match
   * those of the route `Breeds`.
   */
  WhatSpeciesIsYourPet: { fromScreen?: string };
  WhatsGoingOn: ReasonParams;
  WhoAreWeScheduling: { apptType?: number };
  /** The reason with the id `apptType` is already ticked. */
  WhyAreYouComingIn: { apptType?: number };
  /**
   * `subjectOf` tells two booked visits apart by `cancelAppointment`. The page is no step in
   * `STEPS.booking`, so once the steps are closed it can stay open without the booking counting as
   * under way.
   */
  YouAreAllSet: { visit: BookedVisit };
}

/** The pet's `PatientGuid`. A page that is opened from another page of the pet takes the id from there. */
export interface PetParams {
  /**
   * Neighbouring pages with the same id form one run in a stack. With Home, PetDetails and
   * PetVisitHistory open for "p1", opening `PetDetails` from the last page leaves Home,
   * PetVisitHistory, PetDetails. If the caller passes a `petId` itself, the whole run gives way to
   * the new page, leaving Home and that page.
   */
  petId: string;
  /** Where the pet was opened, if that is no page below. */
  routeName?: 'Resource';
}

/**
 * All members are optional, so a check-in page can be opened by its name alone. `subjectOf` reads
 * neither of them; two neighbouring pages of one questionnaire both stay in `showPages` because
 * steps count as unfinished.
 */
interface CheckInParams {
  /** The appointment that the client checks in for. */
  key?: SvxAppointment;
  /** What was answered on the pages before. */
  ansRespose?: PrecheckinAnswers;
}

interface ReasonParams {
  isSingleReasonSelected?: boolean;
}

/**
 * Extending `PetParams` makes each route that takes exactly these parameters a `PetRouteName`.
 */
interface RecordsParams extends PetParams {
  /**
   * Not part of a page's subject. If `Records` for one pet with the referer 2 lies directly below
   * the same page with the referer 5, `showPages` keeps just the upper one, unless the lower is
   * unfinished.
   */
  referer?: number | string;
}

/** A visit is booked from the pets and from the schedule, and by guests. */
const BOOKING_ROUTES = routes([
  { name: 'WhoAreWeScheduling', title: 'Schedule an appointment', header: true },
  { name: 'WhyAreYouComingIn', title: '', header: true },
  { name: 'WhatsGoingOn', title: '', header: true },
  { name: 'NotesForTheVet', title: '', header: true },
  { name: 'ChoseLocations', title: '', header: true },
  { name: 'Filter', component: 'LocationFinder', title: '', presentation: 'modal', swipe: true },
  { name: 'CalendarOverlayScreen', title: '', presentation: 'modal', swipe: true },
  { name: 'HospitalDetailOverlayScreen', title: '', presentation: 'modal', swipe: true },
  { name: 'ShowMapOverlayScreen', title: '' },
  { name: 'HospitalDetails', title: 'Location details', header: true },
  { name: 'EverythingLooksOk', title: '', header: true },
  { name: 'YouAreAllSet' },
]);

/**
 * Spread into the guest, pet, maintenance and profile tables. A navigator rejects two screens of
 * one name, so a name added here must be absent from all four. Opened from the schedule's tab,
 * `NetworkLogger` goes to `PetStack`, the first tab whose table has it.
 */
const LOG_ROUTES = routes([
  { name: 'EnvSwitch', title: 'Environment Switch', header: true, presentation: 'modal' },
  { name: 'PNLogger', title: 'Push Notification Logger', header: true, presentation: 'modal' },
  { name: 'NetworkLogger', title: 'Network Logger', header: true, presentation: 'modal' },
]);

/**
 * A guest's booking also passes through `HaveWeMet`, `GuestTellAboutPet`, `ContactInfo` and the
 * two `GuestVerification` pages. They are steps in `STEPS.booking` but stand in this table itself,
 * not in `BOOKING_ROUTES`.
 */
export const GUEST_ROUTES = routes([
  { name: 'Splashscreen', only: 'splash' },
  { name: 'OnBoardingScreen', component: 'OnboardingScreen', only: 'onboarding' },
  { name: 'Login' },
  { name: 'Welcome', component: 'WelcomeScreen' },
  { name: 'MigratedUser', title: 'Welcome to MyLorvane', header: true },
  { name: 'GuestValidation', presentation: 'modal', swipe: true },
  { name: 'GuestValidationEmail', presentation: 'modal', swipe: true },
  { name: 'HaveWeMet', title: '', header: true },
  { name: 'GuestTellAboutPet', title: '', header: true },
  { name: 'ContactInfo', title: '', header: true },
  { name: 'Breeds', title: 'What species is your pet?', header: true },
  { name: 'MoreAbout', title: 'Tell us about your pet', header: true },
  { name: 'VisitType', title: 'Reason for visit?', header: true },
  {
    name: 'CanWeReachOut',
    component: 'CanweReachOutScreen',
    title: 'Can we reach out?',
    header: true,
  },
  { name: 'SlotAvailability', title: 'When and where?', header: true },
  { name: 'SignUpForMyLorvane', title: 'Create account', header: true },
  { name: 'HelpWithClientID', title: 'Help with Client IDs', header: true },
  { name: 'VerifyID', title: 'Sign up for MyLorvane' },
  { name: 'VerifyIDFailed' },
  { name: 'ReceiveNotification' },
  { name: 'LocationServiceEnable' },
  { name: 'CompleteOnlineProfile', title: 'Sign up for MyLorvane' },
  { name: 'Developer', title: 'Developer Menu', header: true },
  { name: 'FindNearByLocation', title: 'Find a location', header: true },
  { name: 'NeedHelp', title: 'Need help with your password?', header: true },
  { name: 'ResetPassword', title: '', header: true },
  { name: 'GuestVerificationMobile', presentation: 'modal', swipe: true },
  { name: 'GuestVerificationEmail', presentation: 'modal', swipe: true },
  { name: 'ShareLocation', component: 'ShareLocationScreen', title: '' },
  ...BOOKING_ROUTES,
  ...LOG_ROUTES,
]);

/**
 * `Home` stands first for a reason: `showPages` restarts an emptied stack with the first of its
 * route names, which follow the order in which the screens are declared.
 */
export const PET_ROUTES = routes([
  { name: 'Home' },
  { name: 'PetDetailsScreen', component: 'PetDetails' },
  { name: 'AppointmentDetails', title: 'Upcoming appointment', header: true },
  { name: 'HaveWeMet', title: 'Have we met?', header: true },
  { name: 'AddPet', title: 'Add a pet', header: true },
  { name: 'AddBreeds', title: 'What species is your pet?', header: true },
  { name: 'PetGender', title: 'Tell us about your pet', header: true },
  { name: 'WhatBreedModal', presentation: 'modal', swipe: true },
  { name: 'WhatBreed', title: 'What breed are they?', header: true },
  {
    name: 'PetDetailsInfo',
    component: 'PetDetailsInfoScreen',
    title: 'Tell us about your pet',
    header: true,
  },
  { name: 'UpdatePetImage', title: 'Let’s add their photo', header: true },
  { name: 'YourPets', component: 'YourPetsScreen', title: 'Your pets', header: true },
  { name: 'DeletedPet', component: 'DeletedPetScreen', title: 'Your pets', header: true },
  { name: 'ReviewPet', title: 'Review your pet info' },
  { name: 'PetDetails', component: 'PetDetailsStack', title: 'Tell us about your pet?' },
  {
    name: 'FindNearByLocation',
    title: 'Find a location',
    header: true,
    initialParams: { referer: 'Home' },
  },
  { name: 'MyPetUpdatePetImage', title: 'Let’s add their photo' },
  { name: 'WeightTracker' },
  { name: 'VisitDetails', title: 'Invoice details', header: true },
  { name: 'Chat', component: 'ChatLanding', header: true },
  { name: 'CareTalk', component: 'Chat', title: 'Chat', header: true },
  { name: 'Invoice', header: true },
  { name: 'PaymentDetails', title: '' },
  { name: 'ShareableRecords', title: 'Boarding and grooming', header: true },
  {
    name: 'RecordsFilter',
    title: 'Filter',
    presentation: 'transparentModal',
    initialParams: { referer: 'filters' },
  },
  {
    name: 'VisitSummaryModel',
    title: 'view Visit',
    presentation: 'modal',
    swipe: true,
    initialParams: { referer: 'filters' },
  },
  { name: 'ViewTimeLine', title: 'Timeline', header: true },
  { name: 'ViewHighlights', title: 'Highlights', header: true },
  { name: 'Records' },
  { name: 'PdfViewer', header: true },
  { name: 'PetBoarderHealthInfo', title: 'PetBoarderHealthInfo' },
  { name: 'PetExamTherapyReports', title: 'PetBoarderHealthInfo' },
  { name: 'PetInvoices', title: 'PetInvoices' },
  { name: 'PetLabRecords', title: 'Lab Records' },
  { name: 'PetMedicalSummaryReports', title: 'PetMedicalSummaryReports' },
  { name: 'PetVisitHistory', title: 'VisitHistory1' },
  { name: 'PetMedicationHistory', title: 'PetMedicationHistory' },
  { name: 'PetVaccineHistory', title: 'PetVaccineHistory' },
  { name: 'PetVisitSummaries', title: 'PetVisitSummaries' },
  { name: 'ListTestLabResult' },
  { name: 'MySchedule', component: 'MySchedules', title: 'My Schedule', header: true },
  { name: 'PastAppointmentDetails', title: 'Past Appointment Details', header: true },
  { name: 'Profile', component: 'ProfileScreen', title: 'Hi, ', header: true },
  { name: 'ChangePassword', title: 'Password & security', header: true },
  { name: 'DeleteAccount', component: 'DeleteAccountConfirmation' },
  { name: 'YourProfile', title: 'Your Account', header: true },
  { name: 'YourPetsSettings', title: 'Your pets', header: true },
  { name: 'ContactInformation', title: 'Contact information', header: true },
  {
    name: 'marketingPreferences',
    component: 'MarketingPreferences',
    title: 'Marketing preferences',
    header: true,
  },
  { name: 'ShippingAddress', title: 'Shipping address', header: true },
  { name: 'AccountDetails', title: 'Account details', header: true },
  { name: 'ContactLorvane', title: 'Contact Lorvane', header: true },
  { name: 'DevicePermissions', title: 'Device permissions', header: true },
  { name: 'LegalStuff', component: 'LegarStuffScreen', title: 'Hi, ', header: true },
  { name: 'Settings', title: 'Settings', header: true },
  { name: 'Licenses', title: 'OSS License Information', header: true },
  { name: 'Developer', title: 'Developer Menu', header: true, presentation: 'modal' },
  ...BOOKING_ROUTES,
  ...LOG_ROUTES,
]);

/**
 * Among the tabs, this is the one table with the steps of `STEPS.checkIn`, so
 * `tabOf('Questionnaire1')` gives `ScheduleStack` even while the pets are in front.
 * `AppointmentStack` holds the tabs of `APPOINTMENT_TABS`: `pageOf` turns 'AppointmentHistory'
 * into this route with that name as `screen`.
 */
export const SCHEDULE_ROUTES = routes([
  { name: 'AppointmentStack', title: 'Appointments', header: true },
  { name: 'AppointmentDetails', title: 'Upcoming appointment', header: true },
  { name: 'PastAppointmentDetails', title: 'Past appointment', header: true },
  { name: 'TellUsAboutYourPet', title: 'Tell us about your pet', header: true },
  { name: 'VisitType', title: 'Reason for visit?', header: true },
  { name: 'AuthorizationToProvideCare', title: 'Appointments', presentation: 'modal' },
  {
    name: 'WhatSpeciesIsYourPet',
    component: 'Breeds',
    title: 'What species is your pet?',
    header: true,
  },
  { name: 'SlotAvailability', title: 'When and where?', header: true },
  {
    name: 'FindNearByLocation',
    title: 'Find a location',
    header: true,
    initialParams: { referer: 'UpcomingAppointments' },
  },
  { name: 'WhatsGoingOnPreventiveCare', title: 'What’s going on?', header: true },
  { name: 'AddPet', title: 'Add a pet', header: true },
  { name: 'PetGender', title: 'Tell us about your pet', header: true },
  {
    name: 'SchedulePetGender',
    component: 'PetGender',
    title: 'Tell us about your pet',
    header: true,
  },
  { name: 'WhatBreedModal', presentation: 'modal', swipe: true },
  {
    name: 'ScheduleWhatBreed',
    component: 'WhatBreed',
    title: 'What breed are they?',
    header: true,
  },
  {
    name: 'SchedulePetDetailsInfo',
    component: 'PetDetailsInfoScreen',
    title: 'Tell us about your pet',
    header: true,
  },
  {
    name: 'ScheduleUpdatePetImage',
    component: 'UpdatePetImage',
    title: 'Let’s add their photo',
    header: true,
  },
  { name: 'ScheduleYourPets', component: 'YourPetsScreen', title: 'Your pets', header: true },
  { name: 'ScheduleDeletedPet', component: 'DeletedPetScreen', title: 'Your pets', header: true },
  { name: 'ReviewPet', title: 'Review your pet info', header: true },
  { name: 'ConfirmationScreen', title: 'Pre-check complete', header: true },
  { name: 'AptTrackProgress', title: 'Appointment status', header: true },
  { name: 'Acknowledgement', title: 'Appointment pre-check', header: true },
  { name: 'PopUpMessage', title: 'Virtual visit', header: true, presentation: 'transparentModal' },
  { name: 'ClientConsent', title: 'Virtual visit', header: true },
  {
    name: 'VisitRoom',
    component: 'VirtualVisitLandingScreen',
    title: 'Virtual care room',
    header: true,
  },
  { name: 'VirtualVisitLandingScreen', title: 'Virtual care room', header: true },
  { name: 'VirtualVisitChat' },
  { name: 'PopUpModel', presentation: 'modal' },
  { name: 'Questionnaire1', title: 'Appointment pre-check', header: true },
  { name: 'Questionnaire2', title: 'Appointment pre-check', header: true },
  { name: 'Questionnaire3', title: 'Appointment pre-check', header: true },
  { name: 'Questionnaire5', title: 'Appointment pre-check', header: true },
  { name: 'Questionnaire4', title: 'Appointment pre-check', header: true },
  { name: 'Questionnaire6', title: 'Appointment pre-check', header: true },
  { name: 'Summary', title: 'Pre check-in questions', header: true },
  { name: 'MoreAbout', title: 'More about your pet', header: true },
  { name: 'ContactInfo', title: 'Contact Information', header: true },
  { name: 'MySchedule', component: 'MySchedules', title: 'My Schedule', header: true },
  { name: 'PdfViewer', header: true },
  ...BOOKING_ROUTES,
]);

/**
 * Stands outside `TAB_STACKS`, so `tabOf` doesn't lead here. Such a table has to be listed in
 * `RouteName` by itself, or its names would be unknown to the types.
 */
export const MAINTENANCE_ROUTES = routes([
  { name: 'Maintenance' },
  { name: 'Developer', title: 'Developer Menu', header: true },
  ...LOG_ROUTES,
]);

export const FORCE_UPGRADE_ROUTES = routes([
  { name: 'ForceUpgrade', component: 'ForceUpgradeScreen' },
]);

/**
 * 'Resource' is also the one value that `PetParams.routeName` allows. The table has no pet pages,
 * so a pet opened from here shows in another tab, and `leavePetPage` uses that value to come back.
 */
export const CHAT_ROUTES = routes([
  { name: 'Resource', component: 'ResourceScreen', title: 'Resource' },
]);

/**
 * `Developer` is in `PET_ROUTES` too. `tabOf` tries the tab in front first, so from here the page
 * opens in this stack.
 */
export const PROFILE_ROUTES = routes([
  { name: 'Shop', component: 'ShopScreen' },
  { name: 'Developer', title: 'Developer Menu', header: true, presentation: 'modal' },
  ...LOG_ROUTES,
]);

/** Top tabs of one pet's details. */
export const PET_DETAILS_TABS = routes([
  { name: 'Highlights', component: 'ViewHighlights', title: 'Highlights' },
  { name: 'Timeline', component: 'ViewTimeLine', title: 'Timeline' },
  { name: 'Records', title: 'Records' },
]);

/** The stack behind each bottom tab. */
export const TAB_STACKS = {
  PetStack: PET_ROUTES,
  ScheduleStack: SCHEDULE_ROUTES,
  ChatStack: CHAT_ROUTES,
  ProfileStack: PROFILE_ROUTES,
};

/** The top tabs of `AppointmentStack`. */
export const APPOINTMENT_TABS = routes([
  { name: 'UpcomingAppointments', component: 'MySchedules', title: 'Coming up' },
  { name: 'SuggestedAppointments', title: 'Suggested' },
  { name: 'AppointmentHistory', title: 'History' },
]);

/** Every route of the app. */
export type RouteName =
  | TabName
  | (
      | typeof GUEST_ROUTES
      | (typeof TAB_STACKS)[TabName]
      | typeof MAINTENANCE_ROUTES
      | typeof FORCE_UPGRADE_ROUTES
      | typeof PET_DETAILS_TABS
      | typeof APPOINTMENT_TABS
    )[number]['name'];

/**
 * A new key in `TAB_STACKS` extends this type and `RouteName` at once. The keys must equal the
 * route names of the root's tabs, because `tabInFront` compares them, and their order decides
 * which tab `tabOf` falls back on.
 */
export type TabName = keyof typeof TAB_STACKS;

/** A route's name stands for the same screen in every stack, so one map serves them all. */
type Params = {
  /**
   * A route without an entry in `ScreenParams` gets `HeaderParams & unknown`, which is simply
   * `HeaderParams`. An entry whose key matches no route is ignored without an error, so rename
   * both together.
   */
  [name in RouteName]: HeaderParams &
    (name extends keyof ScreenParams ? ScreenParams[name] : unknown);
};

/** What a screen reads. A route that is opened by its name alone has none. */
export type RouteParams = { [name in RouteName]: Params[name] | undefined };

/** The pages about a pet. */
export type PetRouteName = {
  /**
   * Routes that don't fit turn into `never`, which disappears from the union. Each form of a
   * route's parameters must include `petId`: `ReviewPet` drops out because its first form, with
   * `pet` and `patientID`, has none.
   */
  [name in RouteName]: Params[name] extends PetParams ? name : never;
}[RouteName];

/** What has to be said to open a route. */
export type Opening<Name extends RouteName> = object extends Params[Name]
  ? [name: Name, params?: Params[Name]]
  : [name: Name, params: Params[Name]];

/** Tasks of several steps: until a task is done or given up, no way to another page closes its steps. */
export const STEPS = {
  booking: [
    'HaveWeMet',
    'GuestTellAboutPet',
    'WhoAreWeScheduling',
    'WhyAreYouComingIn',
    'WhatsGoingOn',
    'NotesForTheVet',
    'ChoseLocations',
    'ContactInfo',
    'GuestVerificationEmail',
    'GuestVerificationMobile',
    'EverythingLooksOk',
  ],
  checkIn: [
    'AuthorizationToProvideCare',
    'Questionnaire1',
    'Questionnaire2',
    'Questionnaire3',
    'Questionnaire4',
    'Questionnaire5',
    'Questionnaire6',
    'Acknowledgement',
  ],
  account: [
    'SignUpForMyLorvane',
    'VerifyID',
    'VerifyIDFailed',
    'CompleteOnlineProfile',
    'CanWeReachOut',
    'ShareLocation',
  ],
} as const satisfies Record<string, readonly RouteName[]>;

/**
 * `StepOf<'checkIn'>` is the union of its eight names, since `as const` keeps the literals while
 * `satisfies` checks them against `RouteName`. A name should stand under one task only:
 * `stepsWith` returns the first list that contains it, and `areOneTask` compares those lists by
 * identity.
 */
export type StepOf<Task extends keyof typeof STEPS> = (typeof STEPS)[Task][number];
