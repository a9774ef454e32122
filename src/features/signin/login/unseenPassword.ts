const DOT = '•';

/** Stands in the form for the kept password, which itself nobody gets to see there. */
export const UNSEEN_PASSWORD = DOT.repeat(10);

/** So the first change to a kept password empties its field, and what is typed beside it stays. */
export const withoutDots = (typed: string) => typed.replaceAll(DOT, '');
