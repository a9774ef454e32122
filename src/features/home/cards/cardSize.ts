/** Of a card in the row of visits, and of what holds its place while the visits load. */
export const cardSize = { width: 184, height: 207 };
