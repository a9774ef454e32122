/**
 * Holds words for listing pets; without `as const`, they are typed as plain strings.
 */
export const PetListTexts = {
  POCKET_PET: 'mice, gerbils, hamsters…',
  LAST_SEEN: 'Last seen',
  NO_VIST_DATA: 'No visit data on record',
};
