/**
 * Every test, and the services that it asks, begin on this working day in the morning and run on from
 * there: they pass on any day, at any hour. Who needs another day sets it.
 */
const TODAY = Date.parse('2026-12-15T10:10:00-08:00');

// Far from UTC, so that a day mistaken for an instant shows.
process.env.TZ = 'America/Los_Angeles';

const ahead = TODAY - Date.now();
const readClock = Date.now;
Date.now = () => readClock() + ahead;

globalThis.Date = new Proxy(Date, {
  construct: (date, parts, made) =>
    Reflect.construct(date, parts.length ? parts : [date.now()], made),
});

export {};
