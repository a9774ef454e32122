/** What is drawn of a column, from `first` up to but without `end`, and the room kept free above. */
export interface Drawn {
  first: number;
  end: number;
  above: number;
}

/** What of a column lies in the window or less than one window away; `top` is where it begins. */
export function inView(heights: readonly number[], top: number, windowHeight: number): Drawn {
  let first = 0;
  let above = 0;
  while (first < heights.length && top + above + heights[first] < -windowHeight) {
    above += heights[first++];
  }
  let end = first;
  for (let bottom = top + above; end < heights.length && bottom < 2 * windowHeight; end++) {
    bottom += heights[end];
  }
  return { first, end, above };
}
