interface Alert {
  /** Each record holds one button's text under its place, which the callback gets. */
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
    /** Presses a button of the alert that is shown, and tells whether there is such a button. */
    press: (button: string) => !!press?.(button),
  };
}
