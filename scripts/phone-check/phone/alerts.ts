interface Alert {
  /** Each by its place, as the callback names it. */
  buttons: Record<string, string>[];
}

/** An iPhone's alerts. Their window lies above all others. */
export function makeAlerts() {
  let press: ((button: string) => boolean) | undefined;

  function alertWithArgs({ buttons }: Alert, answer: (place: number, value: string) => void) {
    press = (name) => {
      const place = buttons.findIndex((button) => Object.values(button).includes(name));
      const isThere = place >= 0 || (!buttons.length && name === 'OK');
      if (!isThere) return false;
      press = undefined;
      answer(place, '');
      return true;
    };
  }

  return {
    module: { alertWithArgs },
    isShown: () => !!press,
    /** Whether an alert is shown that has this button. */
    press: (button: string) => !!press?.(button),
  };
}
