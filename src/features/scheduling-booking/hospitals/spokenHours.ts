/** What a screen reader says for a day's hours; the hint stays unheard for many. */
export const spokenHours = (day: string, hours: string) => `${day}, ${hours}`;
