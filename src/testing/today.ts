/**
 * Every test begins on this working day in the morning, and time runs on from there: so it passes on any
 * day, at any hour. Who needs another day sets it.
 */
export const TODAY = Date.parse('2026-12-15T10:10:00-08:00');

// Far from UTC, so that a day mistaken for an instant shows.
process.env.TZ = 'America/Los_Angeles';
