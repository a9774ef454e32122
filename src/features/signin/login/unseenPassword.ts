const DOT = '•';

/** Stands in the form for the kept password, which itself nobody gets to see there. */
export const UNSEEN_PASSWORD = DOT.repeat(10);

/** The first change to a kept password takes its dots away, and leaves what was typed beside them. */
export const withoutDots = (typed: string) => typed.replaceAll(DOT, '');
