import { useLayoutEffect, useState, type ComponentType } from 'react';

/**
 * A component that is loaded when it is first drawn, or ahead with `load`. React's own `lazy` leaves
 * its place blank for 300 ms however soon the component is there, and never tries again after a failure.
 */
export function lazyView<Props extends object>(
  importIt: () => Promise<{ default: ComponentType<Props> }>,
) {
  let Loaded: ComponentType<Props> | undefined;
  const load = async () => {
    Loaded ??= (await importIt()).default;
  };

  function LazyView(props: Props) {
    const [View, setView] = useState(() => Loaded);
    const [failure, setFailure] = useState<Error>();

    useLayoutEffect(() => {
      if (!View) load().then(() => setView(() => Loaded), setFailure);
    }, [View]);

    if (failure) throw failure;
    return View && <View {...props} />;
  }

  return Object.assign(LazyView, { load });
}
