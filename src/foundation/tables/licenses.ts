import list from './licenses.json';

export interface License {
  /** The package, such as "react". */
  name: string;
  version: string;
  /** Its short name, such as "MIT". */
  license: string;
  /** Empty when the package brings none. */
  text: string;
}

/** The open-source packages in the app, by name; `npm run licenses` lists them anew. */
export const licenses: License[] = list.packages.map((each) => ({
  ...each,
  text: list.texts[each.text],
}));
