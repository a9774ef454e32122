/*
 * Builds the side menu of a pet's pages and gathers the words those pages show. Each menu entry
 * ties a title and an icon to a route and an analytics tag, and the entries that list records also
 * name a record category. The table is not exported by itself: readers reach it through
 * `MY_PET_TEXTS.PET_DETAILS_SECTIONS`. Web addresses are taken from the settings when the module
 * loads. The icon, tag and route types are imported as types only, so they vanish at run time and
 * this table does not load the navigation or menu modules.
 */
import type { MenuIcon } from '@/components/menu/menuIcons';
import { settings } from '@/foundation/settings';
import { RecordCategoryId } from '@/foundation/tables/recordCategories';
import type { AnalyticsTag } from '@/foundation/tables/tags';
import type { PetRouteName } from '@/navigation';

/** One of a pet's pages, as its side menu lists them. */
export interface PetPage {
  /**
   * The words to display, free to change without touching navigation, since route, icon and
   * category are each given separately in the same entry.
   */
  title: string;
  /**
   * Picked by key and not derived from the title, so read both before changing one: "Medication
   * history" uses `medical_history`, while `medical` belongs to "Medical summary reports".
   */
  type: MenuIcon;
  /**
   * Typed against the route names, so a route that is renamed or removed there breaks the build
   * here and not a tap in the menu. The name can't be worked out from the title: "Overview" leads
   * to `PetDetailsScreen` and "Pet profile" to `MyPetUpdatePetImage`.
   */
  link: PetRouteName;
  /** Of a page that lists records. */
  id?: RecordCategoryId;
  /**
   * Required, so a new page can't be added without a tag, and the type accepts only known ones.
   * The tags follow no single pattern (`Pet_Record_Visit_History` but `Pet_Record_VisitSummary`),
   * so each is written out and can't be built from the title.
   */
  fireAnalyticEventTag: AnalyticsTag;
  /**
   * Required even where there is nothing to add. Only "Plan & billing" has words here, to tell
   * that it opens in a new browser.
   */
  hint: string;

  // Nothing reads the field below.
  /** The list of the record center that the page shows. */
  recordType?: string;
}

/**
 * Sections and entries are kept in arrays, so their order here is the order a reader walks them
 * in. The category in `id` is what tells the record pages apart: "Visit history", "Medical summary
 * reports", "Visit summaries", "Exam & outpatient therapy reports" and "Invoices" all share the
 * record type `VisitDetails`. Pages without records, such as "Weight", leave out both fields. The
 * annotation checks each entry against `PetPage` and makes the arrays read-only to the compiler,
 * but the fields of an entry stay writable and nothing is frozen at run time, so treat the shared
 * table as constant.
 */
const PET_DETAILS_SECTIONS: readonly { header: string; data: readonly PetPage[] }[] = [
  {
    header: 'About',
    data: [
      {
        title: 'Overview',
        type: 'overview',
        link: 'PetDetailsScreen',
        fireAnalyticEventTag: 'Profile_Pet_Profile_Screen',
        hint: '',
      },
      {
        title: 'Visit history',
        type: 'visit_history',
        link: 'PetVisitHistory',
        recordType: 'VisitDetails',
        id: RecordCategoryId.VisitHistory,
        fireAnalyticEventTag: 'Pet_Record_Visit_History',
        hint: '',
      },
      {
        title: 'Pet profile',
        type: 'pet_profile',
        link: 'MyPetUpdatePetImage',
        fireAnalyticEventTag: 'Pet_Overview_View',
        hint: '',
      },
      {
        title: 'Weight',
        type: 'weight',
        link: 'WeightTracker',
        fireAnalyticEventTag: 'Pet_Expand_Weight_Tracker',
        hint: '',
      },
    ],
  },
  {
    header: 'Records',
    data: [
      {
        title: 'Medical summary reports',
        type: 'medical',
        link: 'PetMedicalSummaryReports',
        recordType: 'VisitDetails',
        id: RecordCategoryId.MedicalSummaries,
        fireAnalyticEventTag: 'Pet_Record_MSR',
        hint: '',
      },
      {
        title: 'Visit summaries',
        type: 'visit_summaries',
        link: 'PetVisitSummaries',
        recordType: 'VisitDetails',
        id: RecordCategoryId.VisitSummaries,
        fireAnalyticEventTag: 'Pet_Record_VisitSummary',
        hint: '',
      },
      {
        title: 'Exam & outpatient therapy reports',
        type: 'exam_reports',
        link: 'PetExamTherapyReports',
        recordType: 'VisitDetails',
        id: RecordCategoryId.TherapyReports,
        fireAnalyticEventTag: 'Pet_Record_OTR',
        hint: '',
      },
      {
        title: 'Lab records',
        type: 'lab_record',
        link: 'PetLabRecords',
        recordType: 'ModifiedListLabResults',
        id: RecordCategoryId.LabRecords,
        fireAnalyticEventTag: 'Pet_Record_Labs',
        hint: '',
      },
      {
        title: 'Medication history',
        type: 'medical_history',
        link: 'PetMedicationHistory',
        recordType: 'ModifiedMedications',
        id: RecordCategoryId.Medications,
        fireAnalyticEventTag: 'Pet_Record_Medications',
        hint: '',
      },
      {
        title: 'Vaccine history',
        type: 'vaccine',
        link: 'PetVaccineHistory',
        recordType: 'ModifiedVaccines',
        id: RecordCategoryId.Vaccines,
        fireAnalyticEventTag: 'Pet_Record_Vaccines',
        hint: '',
      },
      {
        title: 'Boarder & groomer health info',
        type: 'groomer',
        link: 'PetBoarderHealthInfo',
        recordType: 'ModifiedBoarderGroomers',
        id: RecordCategoryId.BoarderAndGroomer,
        fireAnalyticEventTag: 'Pet_Record_Boarder_Groomer',
        hint: '',
      },
    ],
  },
  {
    header: 'Payments',
    data: [
      {
        title: 'Plan & billing',
        type: 'billing',
        link: 'PaymentDetails',
        fireAnalyticEventTag: 'Pet_Record_Plan_And_Billing',
        hint: 'Opens in a new browser.',
      },
      {
        title: 'Invoices',
        type: 'invoices',
        link: 'PetInvoices',
        recordType: 'VisitDetails',
        id: RecordCategoryId.Invoices,
        fireAnalyticEventTag: 'Pet_Record_Invoice',
        hint: '',
      },
    ],
  },
];

/** The words of a pet's pages. */
export const MY_PET_TEXTS = {
  DASHBOARD: 'Dashboard',
  INFORMATION_PROFILE_TILE: 'Information on file',
  PET_PROFILE: 'Pet profile',
  MAKE_AN_APPOINTMENT: 'Make an appointment',
  PET_PREVIOUS_VISIT: 'Previous visits',
  COMPREHENSIVE: 'Comprehensive exam',
  EXAM: 'Exam',
  VACCINATIONS: 'Vaccinations',
  DENTAL_EXAM: 'Dental exam',
  PARASITE_CONTROL: 'Parasite control',
  ORDER_PARASITE_CONTROL: 'Order parasite control',
  WEIGHT_TRACKER: 'Weight tracker',
  BODY_CONDITON_SCORE: 'Body condition score',
  NEXT_EXAM_DUE: 'Next exam due',
  MED: 'Med',
  VACCINE: 'Vaccine',
  LABS: 'Labs',
  NOTHING_ON_FILE: 'Nothing on file',
  PET_NOTHING_TITLE: 'Nothing on file. Please schedule an appointment to see your pet’s details.',
  NOT_AVAILABLE: 'N/A',
  NEVER: 'Never',
  DO_NOT_GIVE: ' - Do not give',
  PAYMENT_DETAILS: 'Payment details',
  LAST_PAYMENT: 'Last payment',
  AMOUNT_OF_LAST_PAYMENT: 'Amount of last payment',
  PREFERRED_PAYMENT_DAY: 'Preferred payment day',
  AUTO_RENEW: 'Auto-renew',
  CURRENCY: '$',
  MANAGE_PLAN: 'Manage plan',
  TERMS_AND_CONDITIONS: 'Plan terms and conditions:',
  TERMS_AND_CONDITIONS_lable: 'Download plan terms and conditions in',
  EN: 'EN',
  ES: 'ES',
  VWP_TEXT: 'Vantory Wellness Plans®',
  LAP_TEXT: 'Lorvane Access Plan',
  ACTIVE: 'Active',
  VANTORY_WELLNESS: 'Keep your pet happy and healthy with affordable, preventive petcare packages!',
  FOR_PET_YOU_LOVE: 'For the pet you love',
  ENROLL_NOW: 'Enroll now',
  CARE_TALK_TITLE: 'Care Talk',
  CARE_TALK_TITLE_GO: 'CareTalkNow',
  CARE_TALK_TEXT: 'As an VWP member, you have access to petcare advice for 24/7 peace of mind.',
  CHAT_WITH_VET: 'Start chatting',
  NEW: 'New!',
  THERAPEUTIC_DIETS: 'Therapeutic diets',
  THERAPEUTIC: 'Easily access your pet’s DietPass to stay on top of their dietary needs.',
  THERAPEUTIC_DIETS_EASY_ACCESS: 'Easily access ',
  THERAPEUTIC_DIETS_EASY_ACCESS_DIETPASS: '’s DietPass to stay \non top of their dietary needs.',
  ARCHIVED_A_PET: 'Archive my pet',
  UNARCHIVED_A_PET: 'Unarchive my pet',
  ARCHIVED_A_PET_INFO:
    'Archiving your pet makes them less visible by moving them to the end of the pet selector, helping you focus on the pets you actively manage.',
  UNARCHIVED_A_PET_INFO:
    'Unarchiving a pet restores them to a more prominent spot in your pet selector, making them easier to access.',
  USEFULL_INFORMATION_ARCHIVED:
    'This is useful for organizing your pet list, managing inactive or deceased pets, or temporarily deprioritizing a pet while keeping their records accessible.',
  USEFULL_INFORMATION_UNARCHIVED:
    'This is useful if you need to actively manage a pet again after previously archiving them.',
  SHOW_TO_ARCHIVED: 'You can still view and unarchive pets anytime.',
  SHOW_TO_UNRCHIVED: 'You can archive them again anytime if needed.',
  EXOTIC_PETS_HIGHLIGHTS_TEXT:
    'Not all locations can handle exotics. You will need to call the hospital to schedule an appointment.',
  NEEDHELP_INFO: 'Our customer care team is here to answer your questions.',
  EXAM_WITH_NO_UPCOMING:
    'We recommend twice-yearly exams and evaluations for your pet to check out their heart, lungs, ears, eyes, teeth, tummy, tush, and more.',
  VACCINATIONS_NO_UPCOMING: 'Help protect your pet with routinely-recommended vaccinations.',
  PARASITE_CONTROL_NO_UPCOMING:
    'Fleas, ticks, worms, and other parasites are just plain bad for pets. Make sure your pet gets the protection that’s right for them.',
  HEALTHY_WEIGHT:
    'A healthy weight is a big part for pet wellness. Your veterinary team can help with easy diet and exercise advice for the pet you love.',
  ENROLL_NOW_URL: `${settings.shop}/lorvane-wellness-plans/enroll`,
  PET_DETAILS_SECTIONS,

  // Nothing reads the texts below.
  LASTDATE_GIVEN: 'Last date given',
  VACCINATION_LASTDATE_GIVEN: 'Last date given',
  DUEDATE: 'Due date',
  VACCINATION_DUEDATE: 'Due date',
  MANAGE_PLAN_URL: settings.accountPage,
} as const;
