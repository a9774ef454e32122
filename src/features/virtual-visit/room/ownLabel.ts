import type { RootState } from '@/store';

/** Who sits before this phone: "Maya and Mochi". */
export const selectOwnLabel = ({ PERSIST_REDUCER, CLIENT_CONSENT_REDUCER }: RootState) =>
  [PERSIST_REDUCER.USER_PROFILE?.FirstName, CLIENT_CONSENT_REDUCER.MeetingDetails.PetName]
    .filter(Boolean)
    .join(' and ');
