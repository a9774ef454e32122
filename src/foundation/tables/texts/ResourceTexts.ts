/**
 * Holds the words for choosing a pet's records and for the petcare resources beside them. The
 * numbered descriptions have no titles here, so a change of order must be matched wherever they
 * are read.
 */
export const ResourceTexts = {
  RESOURCE_TITLE: 'Care history & records',
  RESOURCE_DESCRIPTION: 'Select a pet to view their records.',
  RESOURCE_TITLE_2: 'Petcare resources',
  RESOURCE_IMAGE_DESCRIPTION_1: 'View videos that prep you for common vet procedures.',
  RESOURCE_IMAGE_DESCRIPTION_2: 'Browse helpful documents on diagnoses, preventive care, and more.',
  RESOURCE_IMAGE_DESCRIPTION_3:
    'Visit our website for info to help your pet live their happiest, healthiest life.',
  RESOURCE_IMAGE_DESCRIPTION_4: 'Explore blog posts on all things pet wellness.',

  // Nothing reads the texts below.
  ARCHIEVED: 'Archived',
} as const;
