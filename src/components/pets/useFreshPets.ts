import { useCallback } from 'react';
import { useFresh } from '@/components/core/useFresh';
import { store } from '@/store';
import { initFetchPetList } from '@/store/home/requests';
import { setShowArchived } from '@/store/home/slice';

/** Keeps the client's pets true on a page that shows them: once the user has been away, they are loaded anew. */
export function useFreshPets() {
  const refresh = useCallback(() => {
    const { HOME_REDUCER, PERSIST_REDUCER } = store.getState();
    const { ClientGuid: clientId, UserMembershipId: userId } = PERSIST_REDUCER.USER_INFO ?? {};
    // A list that is on its way has a page that waits for it: another request would end that one.
    if (clientId && !HOME_REDUCER.petListLoading)
      store.dispatch(initFetchPetList({ clientId, userId, onSuccess: followArchive }));
  }, []);
  useFresh(refresh, false, 'pets');
}

/** Another phone may have archived the open pet, or brought it back. A page that is doing so knows better. */
function followArchive() {
  const { APP_REDUCER, HOME_REDUCER } = store.getState();
  const isArchived = Boolean(HOME_REDUCER.PetItem?.HidePet);
  if (!APP_REDUCER.HELD) store.dispatch(setShowArchived(isArchived));
}
