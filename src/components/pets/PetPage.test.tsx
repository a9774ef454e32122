import { useFocusEffect } from '@react-navigation/native';
import { act, screen } from '@testing-library/react-native';
import { useCallback, useLayoutEffect } from 'react';
import { Text } from 'react-native';
import { useLoad } from '@/components/core/useLoad';
import { goBack, goTo } from '@/navigation';
import { store, useAppSelector } from '@/store';
import { resetHome, setAllPetList } from '@/store/home/slice';
import { setMyPetInfo } from '@/store/records/slice';
import { openStack } from '@/testing/openStack';

/** The pet that was open whenever the page came to the front. */
const asked: (string | undefined)[] = [];

/**
 * The two reads differ on purpose: the selectors go through the nearest Provider, which may keep
 * an older view, while the focus effect reads the global store itself.
 */
function Page() {
  const name = useAppSelector((state) => state.HOME_REDUCER.PetItem?.Name);
  const isExotic = useAppSelector((state) => state.MY_PET_REDUCER.MYPETS_DETAILS?.IsExotic);
  useFocusEffect(
    useCallback(() => void asked.push(store.getState().HOME_REDUCER.PetItem?.Name), []),
  );
  return <Text>{`${name}, exotic: ${isExotic}`}</Text>;
}

const open = (petId: string) => act(async () => goTo('PetDetails', { petId }));

test('a page shows its own pet, and is about it before it asks for anything', async () => {
  // The page below is hidden while another is in front, so hidden elements have to be included to
  // see both, lowest first.
  const seen = () =>
    screen
      .getAllByText(/exotic/, { includeHiddenElements: true })
      .map(({ props }) => String(props.children));
  await openStack('Home', { screens: { PetDetails: Page }, beyond: ['Home'] });
  // A message comes before the client's pets are there.
  await open('kiwi');
  // The keys are the names in lower case: 'Kiwi' gets 'kiwi', the id that was opened before the
  // list came.
  const pets = ['Kiwi', 'Mochi'].map((Name) => ({ PatientGuid: Name.toLowerCase(), Name }));
  await act(async () => void store.dispatch(setAllPetList({ data: pets })));
  await act(async () => void store.dispatch(setMyPetInfo({ IsExotic: true })));
  expect(seen()).toEqual(['Kiwi, exotic: true']);

  await open('mochi');
  // Kiwi's page keeps its own records, while Mochi starts without any: `undefined` shows that
  // Kiwi's haven't leaked into it.
  expect(seen()).toEqual(['Kiwi, exotic: true', 'Mochi, exotic: undefined']);

  // Emptied in place, because the page's effect pushes to this very array.
  asked.length = 0;
  await act(async () => goBack());
  expect([seen(), asked]).toEqual([['Kiwi, exotic: true'], ['Kiwi']]);
  // The global store has Kiwi's records again, handed over from the view that its page had kept.
  expect(store.getState().MY_PET_REDUCER.MYPETS_DETAILS).toEqual({ IsExotic: true });
});

test('pets that come while their page opens are there before it asks for anything', async () => {
  store.dispatch(resetHome());
  const askedFor: (string | undefined)[] = [];
  function Early() {
    const name = useAppSelector((state) => state.HOME_REDUCER.PetItem?.Name);
    // A layout effect runs right after the first drawing, so the pets arrive when the page is
    // drawn but hasn't settled yet.
    useLayoutEffect(
      () => void store.dispatch(setAllPetList({ data: [{ PatientGuid: 'kiwi', Name: 'Kiwi' }] })),
      [],
    );
    // `name` belongs to a drawing and the condition to the global store: a request made from an
    // outdated drawing would note `undefined` here.
    const [, ask] = useLoad(() => {
      if (store.getState().HOME_REDUCER.PetItem) askedFor.push(name);
    });
    useFocusEffect(ask);
    return null;
  }
  await openStack('Home', { screens: { PetDetails: Early }, beyond: ['Home'] });
  await open('kiwi');
  expect(askedFor).toEqual(['Kiwi']);
});
