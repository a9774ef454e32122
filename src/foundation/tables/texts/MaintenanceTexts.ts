/**
 * Holds the words shown in place of a page during maintenance, including the pointer to emergency
 * care.
 */
export const MaintenanceTexts = {
  HEADER: 'Woof!',
  HEADER_MESSAGE: 'The dog ate the page you were looking for.',
  MAINTENANCE_MESSAGE: 'Thank you for your patience, we will be up again soon!',
  REFRESH: 'Refresh',
  BOTTOM_MESSAGE: 'If this is an emergency, please contact your local emergency hospital',
} as const;
