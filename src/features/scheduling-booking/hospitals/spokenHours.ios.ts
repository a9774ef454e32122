/** The hours follow as the hint. */
export const spokenHours = (day: string) => `${day}, `;
