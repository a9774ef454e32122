type Source = { uri: string; width: number; height: number };

/** The web bundler names the small file of a picture; the large one is sharp on any screen. */
export const pictures = (table: Record<string, Source>) =>
  Object.fromEntries(
    Object.entries(table).map(([key, { uri, width, height }]) => [
      key,
      { uri: uri.replace(/\.png$/, '@3x.png'), width, height },
    ]),
  );
