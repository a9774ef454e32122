import { whenGone } from './whenGone';

/** How many modals are open or closing. */
let present = 0;
const waiting: (() => void)[] = [];

/**
 * One modal at a time: calls `open` once no other modal is open or closing. Gives what to call when this
 * modal closes, or isn't wanted any more. A modal that lies `above` the others doesn't wait for them.
 */
export function queueModal(open: () => void, above = false) {
  let isOpen = false;
  const begin = () => {
    isOpen = true;
    present += 1;
    open();
  };
  const end = () => {
    present -= 1;
    if (present === 0) waiting.shift()?.();
  };

  if (above || present === 0) begin();
  else waiting.push(begin);

  return () => {
    if (isOpen) whenGone(end);
    else waiting.splice(waiting.indexOf(begin), 1);
  };
}
