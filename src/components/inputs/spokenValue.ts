/**
 * The answer that a control shows and its label leaves out. Phones take the text itself, browsers the
 * id of what shows it.
 */
export const spokenValue = (text: string, id: string) => ({
  accessibilityValue: { text },
  'aria-describedby': id,
});
