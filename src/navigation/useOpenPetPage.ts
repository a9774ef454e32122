import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import { useNavigationHistory } from './NavigationHistory';
import type { RouteName, RouteParams } from './routes';

/**
 * Opens another page of the pet whose page this is, from which going back leads here. One that was chosen in a sheet
 * waits until that is gone:
 *
 *     closeSheet();
 *     afterSheet(() => openPetPage('PetVisitHistory'));
 */
export function useOpenPetPage() {
  const { navigateTo } = useNavigationHistory();
  const page = useContext(NavigationContext);

  return <Name extends RouteName>(name: Name, params?: Partial<RouteParams[Name]>) => {
    // A second quick tap, or a late answer, comes from a page that was left.
    if (page?.isFocused() !== false) navigateTo(name, params);
  };
}
