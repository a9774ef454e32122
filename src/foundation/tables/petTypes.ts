export const PET_TYPE = {
  /** A dog or cat with a wellness plan. */
  VWP: 'VWP',
  /** A dog or cat without one. */
  NWP: 'NWP',
  /** Any other species. */
  EXOTIC: 'Exotic',
  /** In scheduling: a guest's pet, or a client's that has neither a plan nor a last visit. */
  NEW: 'NEW',
} as const;

export type PetType = (typeof PET_TYPE)[keyof typeof PET_TYPE];

/** Orders of CareTalkNow, for one pet or for several. */
export const CARE_TALK_PLAN = { SINGLE: 'single', MULTI: 'family' } as const;

export type CareTalkPlan = (typeof CARE_TALK_PLAN)[keyof typeof CARE_TALK_PLAN];
