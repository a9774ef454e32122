/** The words of the sheet that orders a medical summary report. */
export const MedicalSummaryTexts = {
  SUBMIT_REQUEST: 'Submit request',
  REQUEST_MEDICAL_SUMMARY: 'Request a medical summary report',
  NOTE_TITLE: 'Please note',
  NOTE: 'This report reflects the current info we have on file from your visit. If new info (such as lab results) becomes available, the report will update and need to be requested again.',
  REQUEST_RECEIVED: 'Request received!',
  REPORT_STATUS:
    'Your report should be ready in just a few minutes. Refresh your screen or log back in to download it.',
  /** The language follows. */
  ORDERED_BEFORE: 'Your first request had already arrived, so the report comes in',
  OK: 'OK',
  LANGUAGE_ARRAY: [
    { label: 'English (en)', value: 1 },
    { label: 'Spanish (es)', value: 2 },
  ],
  LANGUAGE: 'Language',
} as const;
