/** The size of a card in the row of visits, and of its placeholder while the visits load. */
export const cardSize = { width: 184, height: 207 };
