import { useNavigation } from '@react-navigation/native';
import {
  useCallback,
  useLayoutEffect,
  useRef,
  useState,
  useSyncExternalStore,
  type PropsWithChildren,
} from 'react';
import { Provider, useStore } from 'react-redux';
import type { Store } from 'redux';
import { useAppSelector, type RootState } from '@/store';
import { choosePet } from './choosePet';
import { useFreshPets } from './useFreshPets';

/**
 * The frame of a page about a pet. The store holds one pet's records at a time, and follows the page in
 * front; a page below goes on showing its own pet, as it was when somebody left, and comes back with that.
 */
export const PetPage = ({ petId, children }: PropsWithChildren<{ petId?: string }>) =>
  // Home is about all pets.
  petId ? <OwnPage petId={petId}>{children}</OwnPage> : children;

function OwnPage({ petId, children }: PropsWithChildren<{ petId: string }>) {
  const store = useStore<RootState>();
  const navigation = useNavigation();
  const [ownView] = useState(() => viewOf(store, petId));
  /** A message may open the page before the client's pets are there. */
  const arePetsKnown = useAppSelector(hasPets);
  const isDrawnWithPets = useRef(false);
  /** Until the store has turned to this pet, there is nothing to show. */
  const isKnown = useSyncExternalStore(ownView.subscribe, () => isAbout(ownView.getState(), petId));

  const follow = useCallback(() => {
    // The store turns to the pet once the page was drawn with the client's pets: before, it asks for nothing.
    if (!isDrawnWithPets.current || isAbout(store.getState(), petId)) return;
    const left = ownView.getState();
    choosePet(petId, left.HOME_REDUCER.InvoicePatientId === petId ? left : undefined);
  }, [store, ownView, petId]);

  // Once and for all: what the page itself does on coming to the front, such as asking for the pet's
  // records, comes after it.
  useLayoutEffect(() => navigation.addListener('focus', follow), [navigation, follow]);

  useLayoutEffect(() => {
    isDrawnWithPets.current = arePetsKnown;
    if (navigation.isFocused()) follow();
  }, [navigation, follow, arePetsKnown]);

  useFreshPets();

  return <Provider store={ownView}>{isKnown && children}</Provider>;
}

const hasPets = ({ HOME_REDUCER }: RootState) => HOME_REDUCER.AllPetList.length > 0;

/** Whether the store is about this pet, or about none yet: the client's pets aren't known. */
const isAbout = (state: RootState, petId: string) =>
  state.HOME_REDUCER.InvoicePatientId === petId || !hasPets(state);

/** The store as it is, or as it was when it was last about this pet. Without pets there was nothing to keep. */
function viewOf(store: Store<RootState>, petId: string): Store<RootState> {
  let own = store.getState();
  return {
    ...store,
    getState() {
      const now = store.getState();
      if (isAbout(now, petId) || !hasPets(own)) own = now;
      return own;
    },
  };
}
