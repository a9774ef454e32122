import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { HeaderAction, HeaderButton, HeaderParams } from '@/components/contracts';

/**
 * Puts a screen's buttons into its header: on mount, when their looks change, and whenever they are
 * lost, since the parameters of a later navigation replace the old ones. A press always calls what
 * the screen drew last.
 */
export function useHeaderAction(action: HeaderAction, others?: Omit<HeaderParams, 'action'>) {
  const navigation = useNavigation();
  const { params } = useRoute() as { params?: HeaderParams };
  const latest = useRef(action);

  useEffect(() => {
    latest.current = action;
  });

  const isMissing = !params?.action;
  useEffect(() => {
    const { left, right, ...rest } = latest.current;
    navigation.setParams({
      ...others,
      action: {
        ...rest,
        left: left && callingLatest(left, () => latest.current.left),
        right: right && callingLatest(right, () => latest.current.right),
      },
    } as never);
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [isMissing, ...looksOf(action.left), ...looksOf(action.right)]);
}

function callingLatest(button: HeaderButton, latest: () => HeaderButton | undefined): HeaderButton {
  if (typeof button.goTo !== 'function') return button;
  return {
    ...button,
    goTo() {
      const goTo = latest()?.goTo;
      return typeof goTo === 'function' ? goTo() : goTo;
    },
  };
}

function looksOf({ icon, label, hint, testId, exitModal }: HeaderButton = {}) {
  return [icon, label, hint, testId, exitModal];
}
