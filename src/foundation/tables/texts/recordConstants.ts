import { settings } from '@/foundation/settings';

/** The words of the pages that show a pet's records. */
export const recordConstants = {
  MULTIPETTITLE: 'We’re sorry, but the invoice details for this visit can’t be viewed on screen.',
  MULTIPETDESCRIPTION:
    'You can download the invoice or reach out to your Lorvane hospital if you need more information.',
  NOTHIN_ON_FILE: 'Nothing on file',
  IS_THIS_ERROR: 'Don’t see the records you’re looking for?',
  TEXT_FOR_LAST_VISIT: 'Call your',
  NO_DATA_AVAILABLE_ON_FILTER:
    'There are no results based on your search filters. Please try updating your selections.',
  CONTACT_US: 'Please contact us at',
  CHAT_LIVE_NOW: 'chat live now',
  CHAT_LIVE_NOW_URL: settings.customerWebChat,
  SUPPORT_NUMBER: settings.supportNumber,
  OR: 'or',
  FILETER_HEADER_TITLE: [
    'Filter medical summary reports',
    'Filter visit summaries',
    'Filter exam & outpatient therapy reports',
    'Filter invoices',
    'Filter lab records',
    'Filter medication history',
    'Filter vaccine history',
    'Filter boarder & groomer health info',
    'Filter visit history',
  ],
  FILTER_BY_SUMMARY: 'Filter medical summary reports',
  MEDICATION_NAME: 'Medication name',
  DATE_RANGE: 'Year',
  LOCATION: 'Location',
  TYPE: 'Type',
  VISIT_TYPE: 'Appointment type',
  APPLY_FILTERS: 'Apply filters',
  DATE: 'Date',
  VACCINE_NAME: 'Vaccine name',
  TEST_NAME: 'Test name',
  RESULT: 'Result',
  DO_NOT_GIVE: 'Do not give',
  NOT_APPLICABLE: 'N/A',
  LAST_DATE_GIVEN: 'Last date given',
  NEVER: 'Never',
  DUE_DATE: 'Due date',
  PARASITE_CONTROL: 'Parasite control',
  PARASITE_TESTS: 'Parasite tests',
  REPORT_DOWNLOAD_FAILED: 'Report download failed!',
  NO_DATA_AVAILABLE: 'No data available',
  BOADERANDGROOMER_APPOINT_TITLE: 'Need to see the vet before boarding or grooming?',
  BOADERANDGROOMER_APPOINT_DESC:
    'may have petcare needs typically required for boarding or grooming.',
  SHOP_NOW_INFO:
    'Need a refill? Many common medications are available for purchase in our online pharmacy.',
  SHOP_NOW_TITLE: 'Shop now',

  // Nothing reads the texts below.
  SHAREBOARDERANDGROOMER: "Share your pet's health info with your boarder or groomer",
  SHARE_DESC_BOARDERANDGROOMER:
    'Enter an email address below and we’ll send  a copy of your pet’s report.',
  FILTER_BY: 'Filter by',
  CLEAR_ALL: 'Clear all',
  CANCEL: 'Cancel',
  DATE_LENGTH: '5',
  LOCATION_NAME: 'Portland, OR',
  VACCINE_HISTORY: 'Vaccine history',
  REPORT_DOWNLOAD_SUCCESS: 'Report downloaded successfully!',
} as const;
