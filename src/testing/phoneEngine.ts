/** Takes away what Node has and the phones' engine lacks, so that a check fails where a phone would. */
export function takeAwayWhatPhonesLack({ Array, Intl, Map, Object }: typeof globalThis) {
  const iterators = Object.getPrototypeOf(Object.getPrototypeOf([].values()));
  const missing: [object, string[]][] = [
    [Array, ['fromAsync']],
    [Array.prototype, ['toSorted']],
    [Object, ['groupBy']],
    [Map, ['groupBy']],
    [iterators, ['drop', 'every', 'filter', 'find', 'flatMap', 'forEach']],
    [iterators, ['map', 'reduce', 'some', 'take', 'toArray']],
    [Intl, ['DisplayNames', 'ListFormat', 'Locale']],
    [Intl, ['PluralRules', 'RelativeTimeFormat', 'Segmenter']],
  ];
  for (const [holder, names] of missing) {
    for (const name of names) Reflect.deleteProperty(holder, name);
  }
}
