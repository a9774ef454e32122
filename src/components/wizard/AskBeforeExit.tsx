import {
  useIsFocused,
  useNavigation,
  usePreventRemove,
  useRoute,
  type NavigationAction,
} from '@react-navigation/native';
import { useSheet } from '@/components/overlays/useSheet';
import { STEPS } from '@/navigation/routes';
import { stepsWith } from '@/navigation/unfinished';
import { useAppSelector } from '@/store';
import { hasChoices } from '@/store/booking/hasChoices';
import { ExitQuestion } from './ExitQuestion';

/**
 * For the pages that a booking begins with: whoever has returned there from a later step would lose the
 * booking by going back, and is asked first, as at the cross.
 */
export function AskBeforeExit() {
  const navigation = useNavigation();
  const { key } = useRoute();
  const isFocused = useIsFocused();
  const isBegun = useAppSelector(hasChoices);
  /** The step back that waits for the answer. */
  const { sheet: back, openSheet, closeSheet, afterSheet } = useSheet<NavigationAction>();

  const pages = navigation.getState()?.routes ?? [];
  const below = pages[pages.findIndex((page) => page.key === key) - 1]?.name;
  // On that page a guest begins anew.
  const isFirst = !below || stepsWith(below) !== STEPS.booking || below === 'HaveWeMet';

  usePreventRemove(isFirst && isFocused && isBegun, ({ data: { action } }) => {
    if (['GO_BACK', 'POP'].includes(action.type)) openSheet(action);
    else navigation.dispatch(action);
  });

  return (
    <ExitQuestion
      status={back !== undefined}
      onClose={closeSheet}
      onClickable={() => {
        closeSheet();
        afterSheet(() => back && navigation.dispatch(back));
      }}
    />
  );
}
