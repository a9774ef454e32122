/** A page's content: as wide as a phone, and on a tablet no wider than one likes to read. */
export const column = { width: '100%', maxWidth: 640, alignSelf: 'center' } as const;
