import { CommonActions, useNavigation, usePreventRemove, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useUnfinished } from '@/navigation/unfinished';

interface Options {
  /** Going back leads to another page of the same form. */
  mayGoBack?: boolean;
}

/**
 * Keeps a page that somebody has begun to fill in, whatever would take it away: the way back, a tab that
 * starts over, a message. The page comes to the front, and `ask` opens its question. Who is sure is let
 * go by the function that this returns.
 */
export function useAskToLeave(isBegun: boolean, ask: () => void, { mayGoBack }: Options = {}) {
  const navigation = useNavigation();
  const { name } = useRoute();
  const [isGivenUp, setIsGivenUp] = useState(false);
  const isUnfinished = isBegun && !isGivenUp;
  useUnfinished(isUnfinished);

  usePreventRemove(isUnfinished, ({ data: { action } }) => {
    if (mayGoBack && ['GO_BACK', 'POP'].includes(action.type)) return navigation.dispatch(action);
    // Another tab may be in front: asked behind it, the tab bar would seem dead.
    if (!navigation.isFocused()) {
      navigation.dispatch(CommonActions.navigate({ name, merge: true, pop: true }));
    }
    ask();
  });

  return () => setIsGivenUp(true);
}
