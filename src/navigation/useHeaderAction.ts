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
  const { name, age, petImage } = action;
  useEffect(() => {
    let isOpen = true;
    const write = () => {
      const { left, right, ...rest } = latest.current;
      // React Navigation wants plain values as parameters, and overlooks functions in members that aren't listed.
      const action = Object.defineProperties({ ...rest } as HeaderAction, {
        left: { value: left && callingLatest(left, () => latest.current.left) },
        right: { value: right && callingLatest(right, () => latest.current.right) },
      });
      if (isOpen) navigation.setParams({ ...others, action } as never);
    };
    // A navigator that is just being made knows its routes only after their screens' effects.
    queueMicrotask(write);
    return () => {
      isOpen = false;
    };
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [isMissing, name, age, petImage, ...looksOf(action.left), ...looksOf(action.right)]);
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
