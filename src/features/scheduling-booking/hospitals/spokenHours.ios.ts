/** VoiceOver reads the hours as the hint. */
export const spokenHours = (day: string) => `${day}, `;
