/** How long an iPhone fades a closed modal out. Its event comes only while the modal's owner is still there. */
const FADES_FOR = 500;

export function whenGone(next: () => void) {
  const timer = setTimeout(next, FADES_FOR);
  return () => clearTimeout(timer);
}
