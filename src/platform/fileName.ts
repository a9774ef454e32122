/** Names are made of pets and dates, and a "/" in them would be a folder. */
export const toFileName = (name: string) => name.replaceAll('/', '_');
