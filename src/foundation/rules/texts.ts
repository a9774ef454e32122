import { formatDate } from './dates';

/** "HELLO. how ARE you?" becomes "Hello. How are you?" */
export function convertToSentenceCase(text: string | null | undefined) {
  return (text ?? '')
    .toLowerCase()
    .replace(/(^\s*|[.!?]\s*)([\p{L}\p{N}])/gu, (found) => found.toUpperCase());
}

/** "Examination/Consultation" may break after its slash, not within a word. */
export const breakable = (text: string | null | undefined) => text?.replaceAll('/', '/\u200B');

/** For `sort`. On phones each `localeCompare` would make a new collator. */
export const byAlphabet = new Intl.Collator().compare;

/** Any value but an absent one, an empty text, 0 and false. */
export function isNotEmpty<Value>(value: Value): value is NonNullable<Value> {
  return Boolean(value);
}

/** A line for the log: "04-03-2027 9:05:00:123 [tag] message". */
export function generateLog(message: string, tag?: string) {
  const time = formatDate(new Date(), 'logTime');
  return tag ? `${time} [${tag}] ${message}` : `${time}${message}`;
}
